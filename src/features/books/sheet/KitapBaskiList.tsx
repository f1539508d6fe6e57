/*
 * Draws one edition as a row with its cover, title, author and facts. The same row serves two
 * uses: with onPress it picks the edition, and without it leads to the edition's page. Only the
 * picking row shortens a long set of facts and offers a button to unfold them.
 */
import { memo, useState } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkKitap } from '../../../links/useLinkKitap';
import { KitapResmi } from '../../../media/KitapResmi';
import type { Kitap } from '../../../records/kitap';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { BaskiBilgisi } from './BaskiBilgisi';
import { useBaskiBilgileriParse } from './useBaskiBilgileriParse';

/**
 * The number of facts a folded row shows.
 */
const KISA = 5;

type Props = {
  item: Kitap;
  /** Picks the edition; without it the row opens the edition's page. */
  onPress?: () => void;
};

function KitapBaskiListHam({ item, onPress }: Props) {
  const { dahaFazla, dahaAz } = useCeviri('ortak');
  const parse = useBaskiBilgileriParse();
  const kitapLinki = useLinkKitap();
  const { id, seo_adi, adi, resim, yazarAdi } = item;
  // Lists reuse their rows.
  const [acikId, setAcikId] = useState<Kitap['id']>();
  // Holds only for the edition that was unfolded. When the row is reused for another one the ids
  // differ, and it starts folded without any reset.
  const acikMi = acikId === id;
  const { bilgiler } = parse(item.baskiBilgileriArray);
  // With eight facts a picking row shows five and the button, and with exactly five it shows them
  // all and no button. A row that opens the page shows all eight.
  const uzunMu = !!onPress && bilgiler.length > KISA;
  return (
    <Dugme
      className="w-full flex-row gap-3 ph-4 pv-3 border-b border-cizgi-thin active:bg-button-selected"
      onPress={onPress ?? kitapLinki({ kitap: item, id, seo_adi })}
    >
      <KitapResmi r={resim} w={60} alt={adi} />
      <Kap className="flex-1">
        <Yazi fm tekSatir>
          {adi}
        </Yazi>
        <Yazi silik tekSatir fontSize={14}>
          {yazarAdi}
        </Yazi>
        <Kap className="flex-row flex-wrap items-center gap-1 pt-1">
          {(uzunMu && !acikMi ? bilgiler.slice(0, KISA) : bilgiler).map((bilgi) => (
            <BaskiBilgisi key={bilgi.baslik} {...bilgi} />
          ))}
          {uzunMu && (
            <Dugme
              className="ph-2 active:opacity-50"
              hitSlop={12}
              onPress={() => setAcikId(acikMi ? undefined : id)}
            >
              <Yazi silik fontSize={14}>
                {acikMi ? dahaAz : dahaFazla}
              </Yazi>
            </Dugme>
          )}
        </Kap>
      </Kap>
    </Dugme>
  );
}

/** An edition of a book in a list. */
export const KitapBaskiList = memo(KitapBaskiListHam);
