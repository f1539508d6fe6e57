import { memo, useContext } from 'react';
import { PixelRatio } from 'react-native';
import { nu } from '../../../base/nu';
import { sayisi } from '../../../base/sayisi';
import type { Ceviriler } from '../../../lang/ceviriler';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkGonderi } from '../../../links/useLinkGonderi';
import type { Gonderi } from '../../../records/gonderi';
import { useGenislik } from '../../../style/useWindowSizes';
import { IkonMtYorumBos } from '../../../ui/icon/ikonlar';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';
import { GonderiAltButonSade } from './GonderiAltButonSade';
import { YorumYazContext } from './YorumYazContext';

type Props = { gonderi: Gonderi; butonDisable: boolean; uxTuru: UxTuru; styles: GonderiStyle };

// In points: the icons of the row with their spacing, and one letter.
const IKONLAR = 240;
const HARF = 7;

/** How wide the row of buttons is, with a word beside the count of comments. */
function satirGenisligi(
  { yorumSayiLabel, numberToWords }: Ceviriler['ortak'],
  { begeniSayisi, arti1Sayisi, paylasimSayisi, alintiSayisi, ...gonderi }: Gonderi,
) {
  const sayilar = [
    sayisi(begeniSayisi) + sayisi(arti1Sayisi),
    sayisi(paylasimSayisi) + sayisi(alintiSayisi),
    sayisi(gonderi.yorumSayisi),
    nu(gonderi.istatistikButonu) ? sayisi(gonderi.gosterimSayisi) : 0,
  ];
  const yazilar = sayilar.map((sayi) => (sayi > 0 ? numberToWords(sayi) : ''));
  const harf = HARF * PixelRatio.getFontScale();
  return IKONLAR + harf * [...yazilar, ' ', yorumSayiLabel].join('').length;
}

function GonderiAltButonYorumHam({ gonderi, butonDisable, uxTuru, styles }: Props) {
  const m = useCeviri('ortak');
  // Else the row of buttons would break in two.
  const sigarMi = useGenislik() >= satirGenisligi(m, gonderi);
  const gonderiLinki = useLinkGonderi();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  const yorumYaz = useContext(YorumYazContext);
  const { buton, yorumSayisi } = gonderi;
  return (
    <GonderiAltButonSade
      IkonR={IkonMtYorumBos}
      ikonFontSize={styles.altIkonlar.yorum}
      title={m.yorumYapLabel}
      sayi={nu(yorumSayisi)}
      sayiTitle={sigarMi ? m.yorumSayiLabel : undefined}
      oneCikar={!!nu(buton?.yorumOneCikar)}
      disabled={!!nu(buton?.yorumDisable) || butonDisable}
      onPress={() => {
        if (yorumYaz) return yorumYaz();
        gonderiLinki({ gonderi, yorumYaz: false, sade: true }).onPress();
        etkilesimEkle({ gonderi, turu: 'gonderiDetay' });
      }}
      styles={styles}
      uxTuru={uxTuru}
    />
  );
}

/** Leads to the comments of a post, and there to the field for another one. */
export const GonderiAltButonYorum = memo(GonderiAltButonYorumHam);
