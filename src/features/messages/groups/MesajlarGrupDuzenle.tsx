/*
 * Lets the name, description, picture and invitation rule of a group be changed in a sheet. Texts
 * and switch live in a draft kept per group, which the form reads through `useSyncExternalStore`
 * and writes with `taslak.yaz`; a newly picked picture is held by the media hook instead. Saving
 * goes through the draft's `gonder`, hands the returned conversation on to the rest of the app and
 * then closes the sheet.
 */
import { useLayoutEffect, useSyncExternalStore } from 'react';
import { useResimPostV2 } from '../../../api/useDosyaPost';
import { useIstekPost } from '../../../api/useIstekPost';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useIsMounted } from '../../../base/useIsMounted';
import { Input } from '../../../forms/Input';
import { InputSwitchV2 } from '../../../forms/InputSwitchV2';
import { metniBasla } from '../../../forms/metniBasla';
import type { Taslak } from '../../../forms/taslak';
import { useTaslak } from '../../../forms/useTaslak';
import { useCeviri } from '../../../lang/useCeviri';
import { useMediaSelect } from '../../../media/pick/useMediaSelect';
import type { Konusma, KonusmaGrubu } from '../../../records/konusma';
import { useMesajHata } from '../../../state/message/useMesaj';
import { Buton } from '../../../ui/button/Buton';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtDuzenleBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { useSetKonusmaDegisim } from '../core/useMesajDegisim';

type Props = { grup: KonusmaGrubu; onDuzenle: () => void };
type Alanlar = { baslik: string; aciklama: string; herkesDavetEtsin: boolean };
/**
 * Saving with a new picture and saving without one both post to this path.
 */
const yol = 'v2/mesajlar/gruplar/duzenle';

function GrupFormu({ grup, onDuzenle, taslak }: Props & { taslak: Taslak<Alanlar> }) {
  const { mesajlarGrupDuzenle: m } = useCeviri('ortak');
  const istekPost = useIstekPost();
  const resimPost = useResimPostV2();
  const mesajHata = useMesajHata();
  const konusmaDegisti = useSetKonusmaDegisim();
  const { selectedMedia, selectFromGallery } = useMediaSelect({ nativeAllowEditing: true });
  const { degerler, giden } = useSyncExternalStore(taslak.dinle, taslak.oku);
  // The draft may not hold these fields yet; the defaults see to it that the inputs get a text or
  // a boolean and not undefined.
  const { baslik = '', aciklama = '', herkesDavetEtsin = false } = degerler;
  // A layout effect runs before the screen is painted, so the present values of the group can
  // reach the draft before empty inputs would show. It runs again when `grup` is another object.
  useLayoutEffect(() => {
    metniBasla(taslak, 'aciklama', {
      baslik: metni(grup.baslik),
      aciklama: metni(grup.aciklama),
      herkesDavetEtsin: !!nu(grup.herkesDavetEtsin),
    });
  }, [taslak, grup]);
  // Taken from the draft, not from a state of this form: as long as something is on its way, the
  // picture, the inputs and the button are locked.
  const kaydediliyor = !!giden;
  const acikMi = useIsMounted();
  // Undefined until a picture is picked; the sheet then goes on showing the group's own, and
  // `isResim` is sent as '0'.
  const resim = selectedMedia[0]?.uri;

  const kaydet = async () => {
    if (!baslik) return mesajHata(m.baslikBos);
    const veri = {
      grupId: grup.id,
      baslik,
      aciklama,
      isResim: resim ? '1' : '0',
      herkesDavetEtsin: herkesDavetEtsin ? '1' : '0',
    };
    // The values were gathered in `veri` above, so what is sent is what stood in the form at the
    // press. A picked picture needs the upload request, which carries the file beside the same
    // fields.
    const cevap = await taslak.gonder(() =>
      resim ? resimPost(yol, resim, veri) : istekPost(yol, veri),
    );
    // No answer at all leads to the notice to wait. An answer without a conversation stops two
    // lines further on, with the sheet still open and the texts in place.
    if (!cevap) return mesajHata(m.bekleyiniz);
    const konusma = cevap._sonuc?.konusma as Konusma | undefined;
    if (!konusma) return;
    // Passed on even if the sheet was closed in the meantime, since other pages show the group
    // too. Closing, in contrast, makes sense just while this form is still there.
    konusmaDegisti(konusma);
    if (acikMi.current) onDuzenle();
  };
  return (
    <AcilirMenuScroll contentClassName="p-4 gap-3">
      <Dugme
        className="self-center"
        accessTitle={m.duzenle}
        disabled={kaydediliyor}
        onPress={() => void selectFromGallery()}
      >
        <OkurResmi r={resim ?? grup.resim} w={80} />
        <Kap className="absolute top right wh-7 rounded-full bg-gri flex-center">
          <IkonMtDuzenleBos fontSize={16} />
        </Kap>
      </Dugme>
      <Input
        baslik={m.adi}
        value={baslik}
        disabled={kaydediliyor}
        onChangeText={(yeni) => taslak.yaz({ baslik: yeni })}
      />
      <Input
        cokluSatir
        baslik={m.aciklama}
        value={aciklama}
        disabled={kaydediliyor}
        onChangeText={(yeni) => taslak.yaz({ aciklama: yeni })}
      />
      <InputSwitchV2
        baslik={m.herkesDavetEtsin}
        value={herkesDavetEtsin}
        disabled={kaydediliyor}
        onValueChange={(yeni) => taslak.yaz({ herkesDavetEtsin: yeni })}
      />
      <Buton className="self-end" loading={kaydediliyor} onPress={() => void kaydet()}>
        {m.kaydet}
      </Buton>
    </AcilirMenuScroll>
  );
}

/** The name, picture and rules of a group. */
export function MesajlarGrupDuzenle(p: Props) {
  // Group 12 has the draft `grup-12`, so texts begun for one group don't turn up in another.
  const taslak = useTaslak<Alanlar>(`grup-${p.grup.id}`);
  // The form is a component of its own because its hooks need a draft, and hooks can't follow an
  // early return. Without a draft or a group id nothing is drawn.
  return taslak && p.grup.id ? <GrupFormu {...p} taslak={taslak} /> : null;
}
