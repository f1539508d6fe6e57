/*
 * Links to the page of a video post, wrapping the built link's press in one that also sets the
 * sound state.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Gonderi } from '../records/gonderi';
import { useSetVideoIsSesAcik } from '../state/videoSesi';
import type { LinkNesnesi } from './LinkNesnesi';
import { useLinkDynamic } from './useLinkDynamic';

/** The video there starts with sound. */
export function useLinkKisaVideo() {
  const link = useLinkDynamic();
  const [sesiAc] = useSetVideoIsSesAcik();
  return useNonReactiveCallback(({ gonderi }: { gonderi: Partial<Gonderi> }): LinkNesnesi => {
    const { onPress } = link('video/[id]', { id: gonderi.id }, { gonderi });
    return {
      onPress: () => {
        // The sound is set before the screen is opened, so the video's first render doesn't run
        // ahead of it.
        sesiAc();
        onPress();
      },
    };
  });
}
