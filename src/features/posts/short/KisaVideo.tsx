import { useCallback, useSyncExternalStore } from 'react';
import type { Gonderi } from '../../../records/gonderi';
import { DikeyGonderi } from './DikeyGonderi';
import type { YakinSayfalar } from './yakinSayfalar';

export const KISA_VIDEOLAR = 'kisaVideolar';

type Props = {
  gonderi: Gonderi;
  /** Its place in the list; the opened video stands before the first. */
  sira: number;
  sayfalar: YakinSayfalar;
  isOnEkran: boolean;
  isOnEkranaYakin: boolean;
};

/** One page of the short videos. */
export function KisaVideo({ gonderi, sira, sayfalar, ...gorunurluk }: Props) {
  const yakin = useSyncExternalStore(
    sayfalar.subscribe,
    useCallback(() => sayfalar.yakinMi(sira), [sayfalar, sira]),
  );
  return (
    <DikeyGonderi
      gonderiVeri={gonderi}
      uxYer={KISA_VIDEOLAR}
      noVideo={!yakin && !gorunurluk.isOnEkran}
      {...gorunurluk}
    />
  );
}
