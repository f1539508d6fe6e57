/*
 * Lists the member's own videos from `v2/videolar/benimkiler`, under a bar whose button leads to
 * the add page. The list hands out its operations through one ref, shared by `useDonunceOku` and
 * by the callback that the rows run after a deletion, so a deleted video leaves the screen when
 * the list has been read again.
 */
import { useCallback, useRef } from 'react';
import { useCeviri } from '../../../../lang/useCeviri';
import { Liste } from '../../../../lists/Liste';
import type { ListeIslemleri, RenderItemBilgisi } from '../../../../lists/listeTurleri';
import { useDonunceOku } from '../../../../lists/useDonunceOku';
import { ButonLink } from '../../../../ui/button/linkButonlari';
import { Kap } from '../../../../ui/Kap';
import { UstMenu } from '../../../../ui/page/UstMenu';
import type { VideoKaydi } from '../videoKaydi';
import { VideoYonetItem } from './VideoYonetItem';

/** The videos that the member has added. */
export function PageVideolarim() {
  const { videolarim, yeni } = useCeviri('ortak');
  const listeRef = useRef<Partial<ListeIslemleri>>(null);
  useDonunceOku(listeRef);
  // Keeps one identity for the life of the page, so `renderItem` stays the same too. While the ref
  // is empty the call does nothing.
  const yenile = useCallback(() => listeRef.current?.yerindeYenile?.(), []);
  const renderItem = useCallback(
    ({ item }: RenderItemBilgisi) => <VideoYonetItem item={item as VideoKaydi} onChange={yenile} />,
    [yenile],
  );
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={videolarim}
        sagButon={
          <ButonLink size="small" className="mr-4" sayfa="videolar/ekle">
            {yeni}
          </ButonLink>
        }
      />
      <Liste url="v2/videolar/benimkiler" renderItem={renderItem} listIslemRef={listeRef} />
    </Kap>
  );
}
