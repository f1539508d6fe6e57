/*
 * Shows a spinner with waiting texts and calls `onYenile` at a fixed interval until it is
 * unmounted.
 */
import { memo, useEffect } from 'react';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { YillikFotoMesaji } from './YillikFotoMesaji';

/**
 * In milliseconds: the first call comes 7 seconds after mounting, not at once.
 */
const ARALIK = 7000;

function YillikFotoBeklemeHam({ onYenile }: { onYenile: () => void }) {
  const { yillikFoto } = useCeviri('okumaHedefleri');
  // The parent passes a new arrow on each render; without this wrapper every render would restart
  // the interval and delay the next call.
  const yenile = useNonReactiveCallback(onYenile);
  useEffect(() => {
    const saat = setInterval(yenile, ARALIK);
    return () => clearInterval(saat);
  }, [yenile]);
  return (
    <YillikFotoMesaji
      ust={<Yukleniyor sade beyaz size="large" className="mb-2" />}
      baslik={yillikFoto.bekleBaslik}
      aciklama={yillikFoto.bekleAciklama}
      bilgi={yillikFoto.bekleBilgi}
    />
  );
}

/** Shows while the picture is being made, and keeps asking for it. */
export const YillikFotoBekleme = memo(YillikFotoBeklemeHam);
