/*
 * Draws a title bar over a full-height list that is fed by the url "cop-kutusu". The hook here
 * supplies the list's row renderer: rows whose turu is "cop" go to Cop, and the rest fall through
 * to the general renderer.
 */
import { useCallback } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { Liste } from '../../../lists/Liste';
import type { ListeRenderItem } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { Kap } from '../../../ui/Kap';
import { FullHeight } from '../../../ui/page/sayfaKutulari';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Cop, type CopOgesi } from './Cop';

export function useCopKutusuRenderItem(): ListeRenderItem {
  const genelRenderItem = useListeRenderItem();
  // The turu check is what justifies the cast to CopOgesi below. The callback keeps its identity
  // for as long as genelRenderItem does, so a redraw of the screen alone gives the list no new
  // renderItem.
  return useCallback(
    (satir) =>
      satir.turu === 'cop' ? (
        <Cop
          veri={satir.item as CopOgesi}
          isOnEkran={satir.isOnEkran}
          isOnEkranaYakin={satir.isOnEkranaYakin}
        />
      ) : (
        genelRenderItem(satir)
      ),
    [genelRenderItem],
  );
}

/** The member's posts that were taken down. */
export function CopKutusu() {
  const { copKutusuBaslik, copKutusuBos } = useCeviri('ortak');
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={copKutusuBaslik} />
      <FullHeight>
        <Liste url="cop-kutusu" veriYokMetni={copKutusuBos} renderItem={useCopKutusuRenderItem()} />
      </FullHeight>
    </Kap>
  );
}
