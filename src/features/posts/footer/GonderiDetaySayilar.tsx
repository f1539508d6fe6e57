/*
 * Builds the line of counts for a post: a chip for its likes or for familiar followers, and on the
 * post's own page the further counts after it. At most one chip appears, since the follower chip
 * requires that the like chip is absent. In a screenshot the chips keep their text but get no
 * pictures. The same content is then wrapped in one of two layouts.
 */
import { memo } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkOkurListe } from '../../../links/useLinkOkurListe';
import { useLinkOkurTakipler } from '../../../links/useLinkOkurTakipler';
import type { Sayi } from '../../../records/degerler';
import type { Tanidik } from '../../../records/gonderi';
import type { Okur } from '../../../records/okur';
import { Kap } from '../../../ui/Kap';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { GonderiDetaySayilarEk } from './GonderiDetaySayilarEk';
import { GonderiSayiCipi } from './GonderiSayiCipi';
import { begeniYazisi, takipciYazisi } from './sayiYazilari';

type Props = {
  uxTuru: UxTuru;
  gonderiDetay: boolean;
  gosterimSayisi?: Sayi;
  styles: GonderiStyle;
  okur?: Partial<Okur>;
  /** Leaves out the pictures. */
  ekranGoruntusu: boolean;
  gonderiId: Sayi;
  begenenTanidiklar?: Tanidik[];
  tanidikTakipciler?: { sayi?: Sayi; liste?: Tanidik[] };
  paylasimSayisi: number;
  begeniSayisi: number;
  alintiSayisi: number;
  arti1Sayisi: number;
};

/**
 * Anything but an array, a missing list included, becomes an empty one, so the code below can read
 * length and the first entry without further checks.
 */
const liste = (deger: unknown): Tanidik[] => (Array.isArray(deger) ? deger : []);

function GonderiDetaySayilarHam(p: Props) {
  const { gonderiDetay, gonderiId, begeniSayisi } = p;
  const m = useCeviri('ortak');
  const ek = useEkMetin();
  const okurListesiAc = useLinkOkurListe();
  const takipcilerLinki = useLinkOkurTakipler();
  const dikeyMi = p.uxTuru === 'dikey';
  const color = dikeyMi ? 'beyaz-gunduz' : 'siyah';
  const begenenler = liste(p.begenenTanidiklar);
  const takipciler = liste(p.tanidikTakipciler?.liste);
  const takipciSayisi = nu(p.tanidikTakipciler?.sayi);
  // On the post's page one like is enough; elsewhere at least one familiar reader must be among
  // those who liked. So 12 likes with an empty begenenTanidiklar give a chip on the page and none
  // in a list.
  const begeniCipi = begeniSayisi > 0 && (gonderiDetay || !!begenenler.length);
  // The follower chip only fills the place of a missing like chip outside the post's page. It also
  // needs a name in the first entry, because a positive count alone does not bring it up.
  const takipciCipi = !begeniCipi && !gonderiDetay && takipciSayisi > 0 && !!takipciler[0]?.adi;
  const sayilar = (
    <>
      {begeniCipi && (
        <GonderiSayiCipi
          yazi={begeniYazisi(m, begeniSayisi, begenenler)}
          color={color}
          resimler={p.ekranGoruntusu ? undefined : begenenler}
          gonderiDetay={gonderiDetay}
          onPress={() =>
            okurListesiAc({
              baslik: ek('gonderiyiBegenenler'),
              miniBaslik: ek('okurSayisi')(begeniSayisi),
              id: gonderiId,
              turu: 'gonderiBegenen',
            })
          }
        />
      )}
      {takipciCipi && (
        <GonderiSayiCipi
          yazi={takipciYazisi(m, takipciSayisi, takipciler)}
          color={color}
          resimler={p.ekranGoruntusu ? undefined : takipciler}
          gonderiDetay={false}
          onPress={() => takipcilerLinki({ okur: p.okur, turu: 'takipcileri' }).onPress()}
        />
      )}
      {gonderiDetay && (
        <GonderiDetaySayilarEk
          gonderiId={gonderiId}
          begeniSayisi={begeniSayisi}
          paylasimSayisi={p.paylasimSayisi}
          alintiSayisi={p.alintiSayisi}
          arti1Sayisi={p.arti1Sayisi}
          gosterimSayisi={nu(p.gosterimSayisi)}
          color={color}
        />
      )}
    </>
  );
  const satir = 'flex-row flex-wrap items-center';
  const kenar = `ph-4 mb-${p.styles.ogelerDikeyBoslukYakin}`;
  // The vertical layout gets no edge spacing from here; the others do.
  if (!gonderiDetay) return <Kap className={`${satir} ${dikeyMi ? '' : kenar}`}>{sayilar}</Kap>;
  // The row is pulled left by 3, the width of the box that holds each dot in
  // GonderiDetaySayilarEk. When the row wraps, a dot at the start of a line lands in that strip
  // and is clipped. Changing one of the two values without the other would show part of a dot or
  // cut into a count.
  return (
    <Kap className={kenar}>
      {/* A dot that would begin a line falls outside. */}
      <Kap className="overflow-hidden">
        <Kap className={`${satir} ml-eksi-3`}>{sayilar}</Kap>
      </Kap>
    </Kap>
  );
}

/** Who liked a post, and on its page how often it was shared and seen. */
export const GonderiDetaySayilar = memo(GonderiDetaySayilarHam);
