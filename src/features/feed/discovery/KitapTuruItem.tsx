/*
 * Draws a genre row with its name and two counts, linking to the genre's page. The whole record
 * travels along in the router cache, where that page finds the name to show before its own request
 * is answered.
 */
import { memo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import type { ListeSatiri } from '../../../lists/listeTurleri';
import { DugmeLink } from '../../../ui/button/linkButonlari';
import { IkonTurlerBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import type { KitapTuru } from '../../books/kitapListeleri';

function KitapTuruItemHam({ veri }: { veri?: KitapTuru }) {
  const { kitapTuruMiniBaslik } = useCeviri('kitaplar');
  const { numberToWords } = useCeviri('ortak');
  // Must stay below the hooks, which React needs in the same number on every render.
  if (!veri) return null;
  return (
    <DugmeLink
      className="flex-row items-center gap-3 ph-4 pv-3 hover:bg-button-hover active:bg-button-selected"
      sayfa="kitap-turu/[seo_adi]"
      params={{ seo_adi: veri.seo_adi }}
      cacheValue={{ kitapTuru: veri }}
    >
      <IkonTurlerBos fontSize={24} />
      <Kap className="flex-1">
        <Yazi fb tekSatir fontSize={15}>
          {veri.adi}
        </Yazi>
        <Yazi silik tekSatir fontSize={14}>
          {kitapTuruMiniBaslik(
            numberToWords(Number(veri.kitapSayisi ?? 0)),
            numberToWords(Number(veri.gosterim ?? 0)),
          )}
        </Yazi>
      </Kap>
    </DugmeLink>
  );
}

/** A genre in a list. */
export const KitapTuruItem = memo(KitapTuruItemHam);

/**
 * Defined outside any component, so the list receives the same function each time and its rows
 * aren't redrawn for that reason.
 */
export const turlerRenderItem = ({ item }: { item: ListeSatiri }) => (
  <KitapTuruItem veri={item as KitapTuru} />
);
