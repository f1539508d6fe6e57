/*
 * Builds the "about" block of an author: the text, a short table of facts, the subjects and the
 * rankings. Most of it comes from yazarBilgiler, but the subjects are read from the author record,
 * so the two can arrive separately.
 */
import { memo } from 'react';
import { metni } from '../../../base/metni';
import { useCeviri } from '../../../lang/useCeviri';
import { Widget } from '../../../lists/Widget';
import type { MetinParse } from '../../../records/metinParse';
import type { Yazar } from '../../../records/yazar';
import { IcerikSiralamalari, type IcerikSiralamasi } from '../../../ui/IcerikSiralamalari';
import { Kap } from '../../../ui/Kap';
import { Metin } from '../../../ui/text/Metin';
import { Konular } from '../page/about/Konular';
import { BilgiSatirDuz } from './BilgiSatirDuz';

/**
 * Shared by the facts, subjects and rankings, so that they have one size; the text above them is
 * set larger.
 */
export const bilgiFontSize = 14;

export type YazarBilgiKaydi = {
  bilgiParse?: MetinParse;
  siralamalar?: IcerikSiralamasi[] | null;
} & Partial<Record<'tamadi' | 'sifat' | 'dogum' | 'olum', string | null>>;

type Props = { yazarBilgiler?: YazarBilgiKaydi | null; yazar: Partial<Yazar> };

function YazarBilgilerHam({ yazarBilgiler, yazar }: Props) {
  const m = useCeviri('yazarlar');
  // A null or missing record becomes an empty one, so the widget still renders with its heading.
  const { bilgiParse, siralamalar, tamadi, sifat, dogum, olum } = yazarBilgiler ?? {};
  // The order here is the order on screen, and facts without text are skipped. `as const` keeps
  // each entry a pair, so the label stays a string while its value may be null. Labels also serve
  // as keys and must differ.
  const bilgiler = [
    [m.tam_adi, tamadi],
    [m.sifat, sifat],
    [m.dogum, dogum],
    [m.olum, olum],
  ] as const;
  return (
    <Widget baslik={m.hakkinda}>
      <Kap className="ph-4 gap-4">
        <Metin parse={bilgiParse} fontSize={15} />
        <Kap className="gap-1">
          {bilgiler.map(
            ([baslik, bilgi]) =>
              !!metni(bilgi) && (
                <BilgiSatirDuz key={baslik} baslik={baslik} bilgiFontSize={bilgiFontSize}>
                  {metni(bilgi)}
                </BilgiSatirDuz>
              ),
          )}
        </Kap>
        <Konular konular={yazar.konular} isYazarProfil fontSize={bilgiFontSize} />
        <IcerikSiralamalari siralamalar={siralamalar} fontSize={bilgiFontSize} />
      </Kap>
    </Widget>
  );
}

/** Who an author is. */
export const YazarBilgiler = memo(YazarBilgilerHam);
