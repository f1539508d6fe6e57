/*
 * Follows the measurements of one video and covers it with a spinner while playback has caught up
 * with the loaded part.
 */
import { useSyncExternalStore } from 'react';
import { Kap } from '../../ui/Kap';
import { Yukleniyor } from '../../ui/page/Yukleniyor';
import { tamponBekliyorMu, type VideoOlcuKutusu } from './VideoOlcusu';

/** A spinner over a video that waits for the network. */
export function VideoBekliyor({ olcu }: { olcu: VideoOlcuKutusu }) {
  // The snapshot is a boolean, so measurements that don't flip it cause no redraw.
  const bekliyor = useSyncExternalStore(olcu.subscribe, () => tamponBekliyorMu(olcu.get()));
  if (!bekliyor) return null;
  return (
    <Kap className="absolute left top wh-full flex-center pointer-events-none">
      <Kap className="wh-12 rounded-full flex-center bg-overflow-color-v2">
        <Yukleniyor sade beyaz />
      </Kap>
    </Kap>
  );
}
