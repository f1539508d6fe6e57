/*
 * Lists the shelves a reader has made, each as a card with its first book's picture, its title and
 * its book count, linked to that shelf in the library.
 */
import { doluOgeler } from '../../../../base/doluOgeler';
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { useEkMetin } from '../../../../lang/useEkMetin';
import { useLinkKitaplik } from '../../../../links/useLinkKitaplik';
import { Widget } from '../../../../lists/Widget';
import { KitapResmi } from '../../../../media/KitapResmi';
import { Dugme } from '../../../../ui/Dugme';
import { Kap } from '../../../../ui/Kap';
import { Yazi } from '../../../../ui/Yazi';
import type { ProfilOkuru } from '../profilOkuru';
import type { OzelRaf } from './kitaplikGenelBakis';

/** The shelves that a reader has made. */
export function OzelRaflar({ okur, raflar }: { okur: ProfilOkuru; raflar: OzelRaf[] }) {
  const { ozelRaflar } = useCeviri('okurKitaplik');
  const ek = useEkMetin();
  const kitaplik = useLinkKitaplik();
  // `flatMap` filters and maps in one pass, since an empty array adds nothing. A shelf needs its
  // record and at least one filled book, whose picture stands for the whole shelf: one with `sayi`
  // 4 but an empty `liste` is left out.
  const satirlar = raflar.flatMap(({ raf, sayi, liste }) => {
    const [ilk] = doluOgeler(liste);
    if (!ilk || !raf) return [];
    return (
      <Dugme
        key={raf.id}
        className="flex-row items-center gap-4 border border-cizgi rounded-3 p-3 active:bg-button-selected"
        onPress={kitaplik(okur, { raf: nu(raf.id) })}
      >
        <KitapResmi r={ilk.resim} w={60} alt={ilk.adi} />
        <Kap className="flex-1">
          <Yazi fb fontSize={18}>
            {raf.baslik}
          </Yazi>
          <Yazi silik>{ek('rafKitapSayisi')(nu(sayi))}</Yazi>
        </Kap>
      </Dugme>
    );
  });
  // Tests the built rows and not `raflar`, so that no bare heading remains when every shelf was
  // dropped.
  if (!satirlar.length) return null;
  return (
    <Widget isSmall baslik={ozelRaflar}>
      <Kap className="gap-2">{satirlar}</Kap>
    </Widget>
  );
}
