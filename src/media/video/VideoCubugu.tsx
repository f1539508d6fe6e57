/*
 * Draws a thin strip with a video's watched share over its loaded share. Each is a full-width
 * layer that slides in from the left, cut off by the strip's edge. A video below the minimum
 * length keeps the strip but shows no shares.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { Animated } from 'react-native';
import { yerelSurucu } from '../../device/screen/yerelSurucu';
import { Kap } from '../../ui/Kap';
import type { VideoOlcuKutusu } from './VideoOlcusu';
import { videoCubukMinSn } from './videoSabitleri';

function Pay({ oran, width, renk }: { oran: number; width: number; renk: string }) {
  // Kept across draws, so a new share is animated from where the last one stood.
  const [deger] = useState(() => new Animated.Value(oran));
  useEffect(() => {
    Animated.timing(deger, { toValue: oran, duration: 300, useNativeDriver: yerelSurucu }).start();
  }, [deger, oran]);
  // A share of 0.25 at width 400 gives -300, which leaves 100 in view.
  const translateX = deger.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });
  return (
    <Kap
      nativeAnimatedView
      className={`absolute left top wh-full ${renk}`}
      style2={{ transform: [{ translateX }] }}
    />
  );
}

/** How much of a long video has been loaded and watched. */
export function VideoCubugu({ olcu, width }: { olcu: VideoOlcuKutusu; width: number }) {
  const { toplamSn, mevcutSn, tamponSn } = useSyncExternalStore(olcu.subscribe, olcu.get);
  const uzunMu = toplamSn >= videoCubukMinSn;
  return (
    <Kap className={`w-full h-1 overflow-hidden ${uzunMu ? 'bg-ana' : 'bg-siyah-gunduz'}`}>
      {uzunMu && (
        <>
          <Pay oran={Math.min(1, tamponSn / toplamSn)} width={width} renk="bg-gri-v2" />
          <Pay oran={Math.min(1, mevcutSn / toplamSn)} width={width} renk="bg-kirmizi" />
        </>
      )}
    </Kap>
  );
}
