/*
 * Shows the facts behind a post as a wrapping row of small labels: its ids, place, view counts and
 * source, followed by any lines in the post's own menuDebug. Each fact becomes an Oge, which
 * handles its own press. For a post of the kind 'sozler' a row is added that copies the quote as
 * plain text.
 */
import { memo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Gonderi, MenuDebugSatiri } from '../../../records/gonderi';
import { IkonMtKopyalaBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { useGetMetinFromParse } from '../../../ui/text/getMetinFromParse';
import { useYaziKopyala } from '../../../ui/useYaziKopyala';
import { doluMu } from './menuKaydi';
import { Oge } from './Oge';

/** Copies a quote as one writes it down: in its marks, its author below. */
function AlintiyiKopyala({ alt }: Gonderi) {
  const { metniKopyala } = useCeviri('ortak');
  const ek = useEkMetin();
  const kopyala = useYaziKopyala();
  const metinAl = useGetMetinFromParse();
  const basildi = () => {
    const soz = alt?.sozler?.sozParse;
    // A post without a parsed quote leaves the press without effect: nothing is copied and no
    // message appears.
    if (!soz) return;
    const yazar = alt.yazarlar?.adi;
    // A quote Abc by Xyz is copied as “Abc”, an empty line, then Xyz. Without an author the text
    // ends at the closing mark, with no trailing line breaks.
    kopyala(`“${metinAl(soz)}”${yazar ? `\n\n${yazar}` : ''}`, ek('kopyalandi'));
  };
  return <AcilirMenuItem title={metniKopyala} IkonR={IkonMtKopyalaBos} onPress={basildi} />;
}

function GonderiMenuDebugHam({ gonderi }: { gonderi: Gonderi }) {
  const { id, ustId, ustIdFarkliMi, yer, gormeSayisi, ustGormeSayisi, kaynak, turu } = gonderi;
  // Facts that don't apply stay in the list as false and are skipped while drawing, so the index
  // used as key stays the same for the fixed rows when one of them comes or goes. The parent's
  // view count is tested against undefined, so a count of 0 is still shown. Entries with active
  // set get a red border in Oge.
  const satirlar: (MenuDebugSatiri | false)[] = [
    { baslik: 'ÜstID', icerik: ustId },
    doluMu(ustIdFarkliMi) && { baslik: 'ID', icerik: id },
    { baslik: 'Yer', icerik: yer },
    { baslik: 'Görülme', icerik: gormeSayisi, active: 1 },
    ustGormeSayisi !== undefined && { baslik: 'Üst Görülme', icerik: ustGormeSayisi, active: 1 },
    { baslik: 'Kaynak', icerik: kaynak?.kaynak },
    { baslik: 'Kaynak ID', icerik: kaynak?.kaynakId },
    ...(Array.isArray(gonderi.menuDebug) ? gonderi.menuDebug : []),
  ];
  return (
    <Kap className="flex-row flex-wrap gap-1 p-2 rounded-4 bg-gri-v2">
      {satirlar.map(
        (satir, sira) =>
          satir && (
            // biome-ignore lint/suspicious/noArrayIndexKey: two may have the same label
            <Oge key={sira} {...satir}>
              {satir.icerik}
            </Oge>
          ),
      )}
      {turu === 'sozler' && <AlintiyiKopyala {...gonderi} />}
    </Kap>
  );
}

/** How a post came to stand where it does. */
export const GonderiMenuDebug = memo(GonderiMenuDebugHam);
