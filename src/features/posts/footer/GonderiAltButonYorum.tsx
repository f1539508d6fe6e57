/*
 * Draws the comment button with its count and decides where a press leads. The destination depends
 * on YorumYazContext: with a handler from the surrounding page the press calls it, otherwise it
 * opens the post.
 */
import { memo, useContext } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkGonderi } from '../../../links/useLinkGonderi';
import type { Gonderi } from '../../../records/gonderi';
import { IkonMtYorumBos } from '../../../ui/icon/ikonlar';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';
import { GonderiAltButonSade } from './GonderiAltButonSade';
import { YorumYazContext } from './YorumYazContext';

type Props = { gonderi: Gonderi; butonDisable: boolean; uxTuru: UxTuru; styles: GonderiStyle };

function GonderiAltButonYorumHam({ gonderi, butonDisable, uxTuru, styles }: Props) {
  const m = useCeviri('ortak');
  const ek = useEkMetin();
  const gonderiLinki = useLinkGonderi();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  const yorumYaz = useContext(YorumYazContext);
  const { buton } = gonderi;
  // The word after the count depends on this number: 1 takes the singular text, 2 the general
  // label. With 0 the row button shows neither count nor word.
  const sayi = nu(gonderi.yorumSayisi);
  return (
    <GonderiAltButonSade
      IkonR={IkonMtYorumBos}
      ikonFontSize={styles.altIkonlar.yorum}
      title={m.yorumYapLabel}
      sayi={sayi}
      sayiTitle={sayi === 1 ? ek('tekYorum') : m.yorumSayiLabel}
      oneCikar={!!nu(buton?.yorumOneCikar)}
      disabled={!!nu(buton?.yorumDisable) || butonDisable}
      onPress={() => {
        // The early return matters: where the context gives a handler, the reader is already on
        // the post's page, so no link is followed and no gonderiDetay interaction is added.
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
