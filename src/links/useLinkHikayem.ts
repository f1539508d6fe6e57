import { nu } from '../base/nu';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { HikayemItem } from '../records/hikaye';
import type { LinkNesnesi } from './LinkNesnesi';
import { ekranSayfasi, sekmeEkraniBul } from './page/kokNavigasyon';
import type { YolParams } from './routes/YolParams';
import { useLinkDynamic } from './useLinkDynamic';

const SAYFA = 'hikayelerim/[id]';

function altindaMi(id: unknown) {
  const rota = sekmeEkraniBul()?.rota;
  const params = rota?.params as YolParams | undefined;
  return !!rota && ekranSayfasi(rota) === SAYFA && nu(params?.id) === nu(id);
}

type HikayemLinki = { item: Partial<HikayemItem>; onPressEk?: () => void };

/** To the page where a writer manages a story. The same page below a form gives its place to the new one. */
export function useLinkHikayem() {
  const link = useLinkDynamic();
  return useNonReactiveCallback(
    ({ item, onPressEk }: HikayemLinki): LinkNesnesi => ({
      onPress: () => {
        const options = { onPressEk, forceReplace: altindaMi(item.id) };
        link(SAYFA, { id: item.id }, { item }, options).onPress();
      },
    }),
  );
}
