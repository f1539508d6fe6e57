/*
 * Lays a camera button over the cover and the portrait and makes each a way to upload another.
 * `useProfilResimleri` gives the addresses to show and, through `secici`, the callbacks for each
 * picker, so a newly picked picture comes back in `resimler`. Both uploads go to the same table
 * and `id`; `sayi` tells them apart, 1 for the cover and 0 for the portrait.
 */
import { useEkMetin } from '../../../../lang/useEkMetin';
import { ResimYukleListe } from '../../../../media/pick/ResimYukleListe';
import { varsayilanResimler } from '../../../../media/varsayilanResimler';
import { useIsBpUp } from '../../../../style/useWindowSizes';
import { ButonIkon } from '../../../../ui/button/ButonIkon';
import { IkonKamera } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { OkurResmi } from '../../../../ui/picture/OkurResmi';
import { KapakResim } from '../header/KapakResim';
import type { DuzenlenenOkur } from './duzenlenenOkur';
import { useProfilResimleri } from './useProfilResimleri';

const ortasi = 'absolute left top wh-full flex-center';
/**
 * Handed to the native editor for the cover; the portrait's picker sets no ratio of its own.
 */
const kapakOrani: [number, number] = [6, 4];

/**
 * Takes no press itself, which leaves the touch to the `ResimYukleListe` around it.
 */
const KameraDugmesi = () => <ButonIkon active noPress size="large" Ikon={IkonKamera} />;

/** The member's cover and portrait, each with the way to another. */
export function ProfilDuzenleResim({ okur }: { okur: DuzenlenenOkur }) {
  const ek = useEkMetin();
  const { resimler, secici } = useProfilResimleri(okur);
  const genisMi = useIsBpUp('sm');
  // The portrait's size and the width of the ring around it. On wide windows the whole is 120 + 2
  // × 7 = 134 high and the top margin is -(60 + 7) = -67, exactly half, so the portrait's middle
  // sits on the cover's lower edge. On narrow ones it is 86 and -43.
  const [boy, cerceve] = genisMi ? [120, 7] : [80, 3];
  const { id = '', adi } = okur;
  return (
    <Kap>
      <Kap>
        <KapakResim resim={resimler.kapak} />
        <Kap className={ortasi}>
          <ResimYukleListe
            {...secici('kapak')}
            nativeEdit
            nativeEditAspect={kapakOrani}
            baslik={ek('kapagiDegistir')}
            accessTitle={ek('kapagiDegistir')}
            tablo="uyeler"
            id={id}
            sayi={1}
          >
            <KameraDugmesi />
          </ResimYukleListe>
        </Kap>
      </Kap>
      <Kap
        className="rounded-full bg-ana self-start"
        style2={{ padding: cerceve, marginTop: -(boy / 2 + cerceve), marginLeft: 15 }}
      >
        <OkurResmi r={resimler.profil || varsayilanResimler.profil} w={boy} alt={adi} />
        <Kap className={ortasi} style2={{ left: cerceve, top: cerceve, width: boy, height: boy }}>
          <ResimYukleListe
            {...secici('profil')}
            nativeEdit
            className="wh-full rounded-full flex-center"
            baslik={ek('profilResminiDegistir')}
            accessTitle={ek('profilResminiDegistir')}
            tablo="uyeler"
            id={id}
            sayi={0}
          >
            <KameraDugmesi />
          </ResimYukleListe>
        </Kap>
      </Kap>
    </Kap>
  );
}
