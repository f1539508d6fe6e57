/*
 * Draws the lower part of a card: counts, a promotion button, the action buttons, an interest box
 * and a comment. `uxTuru` decides which of them appear, from none at all for 'minimal' to a single
 * row for 'ekranGoruntusu'. The ref from the card is passed on to the promotion button and the
 * action buttons, which thereby share one set of actions.
 */
import { nu } from '../../../base/nu';
import type { Gonderi } from '../../../records/gonderi';
import { GonderiYorumAlt } from '../comments/GonderiYorumAlt';
import { GonderiAltButonlar } from '../footer/GonderiAltButonlar';
import { GonderiAltButonlarEkranGoruntusu } from '../footer/GonderiAltButonlarEkranGoruntusu';
import { GonderiDetaySayilar } from '../footer/GonderiDetaySayilar';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { GonderiIlgiKutucugu } from '../hide/GonderiIlgiKutucugu';
import { GonderiReklamButon } from '../stats/GonderiReklamButon';
import type { GonderiIslemRef } from './GonderiIslemRef';

type Props = {
  gonderi: Gonderi;
  uxTuru: UxTuru;
  styles: GonderiStyle;
  gonderiIslemRef: GonderiIslemRef;
};

/**
 * One entry in either list is enough; missing and empty lists count as none.
 */
const tanidikVarMi = ({ begenenTanidiklar, tanidikTakipciler }: Gonderi) =>
  !!begenenTanidiklar?.length || !!tanidikTakipciler?.liste?.length;

/** What readers have done with a post, and what the member can do. */
export function GonderiKartAlti({ gonderi, uxTuru, styles, gonderiIslemRef }: Props) {
  // 'minimal' and 'ekranGoruntusu' return early, so the conditions further down needn't consider
  // them.
  if (uxTuru === 'minimal') return null;
  if (uxTuru === 'ekranGoruntusu') {
    return <GonderiAltButonlarEkranGoruntusu style={styles} gonderi={gonderi} />;
  }
  // 'yatay' borrows the button row of 'ekranGoruntusu' but can still show the promotion button and
  // the comment. It has no counts and no interest box.
  const yatayMi = uxTuru === 'yatay';
  // The post's own page shows the counts in any case, while other cards show them only when an
  // acquaintance is listed. The comment works the other way round and is left out on that page.
  const detayMi = uxTuru === 'gonderiDetay';
  return (
    <>
      {!yatayMi && (detayMi || tanidikVarMi(gonderi)) && (
        <GonderiDetaySayilar
          uxTuru={uxTuru}
          gonderiDetay={detayMi}
          gosterimSayisi={gonderi.gosterimSayisi}
          styles={styles}
          okur={gonderi.uye}
          ekranGoruntusu={false}
          gonderiId={gonderi.id}
          begenenTanidiklar={gonderi.begenenTanidiklar}
          tanidikTakipciler={gonderi.tanidikTakipciler}
          paylasimSayisi={nu(gonderi.paylasimSayisi)}
          begeniSayisi={nu(gonderi.begeniSayisi)}
          alintiSayisi={nu(gonderi.alintiSayisi)}
          arti1Sayisi={nu(gonderi.arti1Sayisi)}
        />
      )}
      {!!gonderi.reklamButon?.tur && (
        <GonderiReklamButon uxTuru={uxTuru} gonderiIslemRef={gonderiIslemRef} gonderi={gonderi} />
      )}
      {yatayMi ? (
        <GonderiAltButonlarEkranGoruntusu style={styles} gonderi={gonderi} />
      ) : (
        <GonderiAltButonlar
          styles={styles}
          uxTuru={uxTuru}
          gonderi={gonderi}
          gonderiIslemRef={gonderiIslemRef}
        />
      )}
      {!yatayMi && !!gonderi.ilgiKutucugu && <GonderiIlgiKutucugu gonderi={gonderi} />}
      {!detayMi && !!gonderi.yorum && <GonderiYorumAlt veri={gonderi} />}
    </>
  );
}
