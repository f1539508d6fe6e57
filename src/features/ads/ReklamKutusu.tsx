/*
 * Takes the size of the banner at once and mounts the network's banner inside when the SDK is
 * loaded. Both outcomes go to setYuklendi, and the parent decides whether the box stays.
 */
import { reklamAgi } from '../../device/system/reklamAgi';
import { type ReklamBoyutu, reklamOlculeri } from '../../device/system/reklamAgiTuru';
import { useIsReklamKisisel, useIsReklamSDKLoaded } from '../../state/reklamDurumu';
import { Kap } from '../../ui/Kap';

type Props = { birim: string; boyut: ReklamBoyutu; setYuklendi: (yuklendi: boolean) => void };

/** A banner in a box that has its size before the ad has come. */
export function ReklamKutusu({ birim, boyut, setYuklendi }: Props) {
  // Until this is true the box stays empty and setYuklendi is not called.
  const agHazirMi = useIsReklamSDKLoaded();
  // The banner asks the opposite question, so the value is negated below.
  const kisiselMi = useIsReklamKisisel();
  return (
    <Kap style2={reklamOlculeri[boyut]}>
      {agHazirMi && (
        <reklamAgi.Banner
          birim={birim}
          boyut={boyut}
          kisiselOlmasin={!kisiselMi}
          onYuklendi={() => setYuklendi(true)}
          onYuklenemedi={() => setYuklendi(false)}
        />
      )}
    </Kap>
  );
}
