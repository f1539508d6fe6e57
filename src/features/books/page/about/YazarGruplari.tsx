/*
 * Renders the contributors of a book group by group, each group with its own label and a pressable
 * picture and name per person. Groups and their people both pass through doluOgeler, so a group
 * left without people produces no output.
 */
import { doluOgeler } from '../../../../base/doluOgeler';
import { metni } from '../../../../base/metni';
import { useLinkYazar } from '../../../../links/useLinkYazar';
import type { Kitap } from '../../../../records/kitap';
import { Dugme } from '../../../../ui/Dugme';
import { Kap } from '../../../../ui/Kap';
import { YazarResmi } from '../../../../ui/picture/YazarResmi';
import { Yazi } from '../../../../ui/Yazi';

/** Who wrote, translated and drew a book. */
export function YazarGruplari({ kitap }: { kitap: Partial<Kitap> }) {
  const yazarLinki = useLinkYazar();
  const gruplar = doluOgeler(kitap.yazarGruplari);
  // A book without an id shows nothing even if its groups are known.
  if (!kitap.id || !gruplar.length) return null;
  // The label is the React key of its group, so labels have to differ within one book. When metni
  // finds no text in a label, the people are shown without the label and its colon.
  return (
    <Kap className="flex-row flex-wrap gap-3">
      {gruplar.map(
        ({ baslik, yazarlar }) =>
          doluOgeler(yazarlar).length > 0 && (
            <Kap key={baslik} className="max-w-full flex-row flex-wrap items-center gap-2">
              {!!metni(baslik) && <Yazi silik fontSize={12}>{`${baslik}:`}</Yazi>}
              {doluOgeler(yazarlar).map((yazar) => (
                <Dugme
                  key={yazar.seo_adi}
                  className="flex-row items-center gap-1 active:opacity-50"
                  hitSlop={8}
                  onPress={yazarLinki({ yazar })}
                >
                  <YazarResmi r={yazar.resim} w={20} alt={yazar.adi} />
                  <Yazi color="mavi" fontSize={13}>
                    {yazar.adi}
                  </Yazi>
                </Dugme>
              ))}
            </Kap>
          ),
      )}
    </Kap>
  );
}
