/*
 * Sets out the text styles for comparison: sizes, weights, colours, truncation, nested text,
 * loading bars, labels and count badges. One sentence is repeated through sizes and weights so
 * that only the styling differs.
 */
import { IkonMtBildirimlerBos } from '../ui/icon/ikonlar';
import { Kap } from '../ui/Kap';
import { Badge } from '../ui/page/Badge';
import { Label, labelListesi } from '../ui/page/Label';
import { YaziYukleniyor } from '../ui/page/YaziYukleniyor';
import { Yazi } from '../ui/Yazi';
import { YaziLink } from '../ui/YaziLink';

export const baslik = 'Texts';

/**
 * Packs Turkish letters, curly quotes, a dotted number and an emoji into one line, so a font
 * lacking one of them shows it at once.
 */
const CUMLE = 'Küçük şeyler: ığüşöçİ, “tırnak”, 1.234 okur 📚';

export default function Metinler() {
  // Repeating the sentence three times makes the tekSatir line long enough to be cut on a narrow
  // screen. The nested text keeps its spaces in a braced string, because JSX drops whitespace
  // around line breaks. Labels come from labelListesi, so a colour added there appears here too.
  // The badge counts run from one digit to four.
  return (
    <>
      <Kap>
        {[11, 13, 14, 16, 18, 20].map((boyut) => (
          <Yazi key={boyut} fontSize={boyut}>
            {`${boyut} ${CUMLE}`}
          </Yazi>
        ))}
      </Kap>
      <Kap>
        <Yazi fl>fl {CUMLE}</Yazi>
        <Yazi>{CUMLE}</Yazi>
        <Yazi fm>fm {CUMLE}</Yazi>
        <Yazi fb>fb {CUMLE}</Yazi>
        <Yazi className="font-lato">Lato {CUMLE}</Yazi>
      </Kap>
      <Kap>
        <Yazi silik>silik</Yazi>
        <Yazi silikV2>silikV2</Yazi>
        <Yazi active>active</Yazi>
        <Yazi activeKirmizi>activeKirmizi</Yazi>
        <Yazi tekSatir>tekSatir: {CUMLE.repeat(3)}</Yazi>
        <Yazi fontSize={14}>
          <Yazi noTextClass fb>
            Sabahattin Ali
          </Yazi>
          {' yeni bir kitap ekledi: '}
          <YaziLink noTextClass active onPress={() => {}}>
            Kuyucaklı Yusuf
          </YaziLink>
        </Yazi>
        <YaziYukleniyor className="w-50" />
        <YaziYukleniyor fontSize={12} className="w-30" />
      </Kap>
      <Kap className="flex-row flex-wrap gap-2 items-center">
        {labelListesi.map((renk) => (
          <Label key={renk} turu={renk}>
            {renk}
          </Label>
        ))}
      </Kap>
      <Kap className="flex-row gap-4">
        {[3, 42, 120, 1500].map((sayi) => (
          <Kap key={sayi} className="wh-10 flex-center">
            <IkonMtBildirimlerBos fontSize={24} />
            <Badge sayi={sayi} />
          </Kap>
        ))}
      </Kap>
    </>
  );
}
