/*
 * Shows a chapter's four figures as icons with numbers beside them. `SayiOgesi` draws one figure
 * and acts as a button only when given an `onPress`; here that is the comment count, which leads
 * to the chapter's comments. The others are drawn muted and take no press.
 */
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkHikayeBolumYorumlar } from '../../../links/useLinkHikayeBolumYorumlar';
import type { Sayi } from '../../../records/degerler';
import type { HikayeBolum } from '../../../records/hikaye';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtGozBos, IkonMtYorumBos, IkonOkuyor, IkonYildizBos } from '../../../ui/icon/ikonlar';
import type { IkonTuru } from '../../../ui/icon/ikonProps';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

type SayiProps = {
  Ikon: IkonTuru;
  /**
   * Added to the base size of 16, so 2 draws an icon at 18, while `fontSizeForHeight` stays 14 for
   * both sizes.
   */
  ekBoyut?: number;
  sayi?: Sayi;
  baslik: string;
  onPress?: BasmaEylemi;
};

function SayiOgesi({ Ikon, ekBoyut = 0, sayi, baslik, onPress }: SayiProps) {
  const { numberToWords } = useCeviri('ortak');
  // Zero or a missing figure gives an empty text, and the icon then stands alone without a 0
  // beside it.
  const yazi = nu(sayi) ? numberToWords(sayi ?? '') : '';
  return (
    <Dugme
      className="flex-row items-center gap-1 active:opacity-50"
      onPress={onPress}
      noPress={!onPress}
      accessTitle={`${baslik} ${yazi}`}
      hitSlop={10}
    >
      <Ikon silik={!onPress} fontSize={16 + ekBoyut} fontSizeForHeight={14} />
      {!!yazi && (
        <Yazi silik={!onPress} fontSize={14}>
          {yazi}
        </Yazi>
      )}
    </Dugme>
  );
}

/** Reads, rating, views and comments of a chapter. */
export function HikayeBolumProfilStats({ profilItem }: { profilItem: Partial<HikayeBolum> }) {
  const m = useCeviri('ortak');
  const yorumlar = useLinkHikayeBolumYorumlar();
  // Stands below the hooks, since React needs them in the same order on every render.
  if (!profilItem.id) return null;
  return (
    <Kap className="flex-row flex-wrap flex-center gap-3">
      <SayiOgesi Ikon={IkonOkuyor} sayi={profilItem.sayiOkunma} baslik={m.Okunma} />
      <SayiOgesi Ikon={IkonYildizBos} sayi={profilItem.sayiPuan} baslik={m.puan} />
      <SayiOgesi
        Ikon={IkonMtGozBos}
        ekBoyut={2}
        sayi={profilItem.sayiGosterim}
        baslik={m.Gosterim}
      />
      <SayiOgesi
        Ikon={IkonMtYorumBos}
        ekBoyut={2}
        sayi={profilItem.sayiYorum}
        baslik={m.hikayeYorumlar.yorumlar}
        onPress={yorumlar({ item: profilItem })}
      />
    </Kap>
  );
}
