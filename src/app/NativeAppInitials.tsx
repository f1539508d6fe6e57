/*
 * Starts the app-wide hooks and draws the pieces that work beside the navigator. The hooks run for
 * visitors too, while the queue, the daily usage and the account menu wait for a member. Those
 * three and the deep linking each have their own error boundary.
 */
import { memo } from 'react';
import { derlemeBilgileri } from '../base/config/derlemeBilgileri';
import { emptyNumber } from '../base/emptyNumber';
import { CokluHesapMenu } from '../features/settings/accounts/CokluHesapMenu';
import { DebugRerenders } from '../features/settings/debug/DebugRerenders';
import { KuyrukIsleBase } from '../media/queue/KuyrukIsleBase';
import { NativeRouterDeepLinkingNative } from '../nav/screens/NativeRouterDeepLinkingNative';
import { SetAppFocus, useSetBox } from '../state/useAppFocus';
import { useSetAccess } from '../state/useSetAccess';
import { useUyeId } from '../state/useUyeBilgileri';
import { useWindowResize } from '../style/useWindowResize';
import { HataSiniri } from '../ui/HataSiniri';
import { UyeGunlukKullanimEkle } from './UyeGunlukKullanimEkle';

/** What runs once for the whole app, around the navigator: a second feed screen must not bring it again. A piece that fails leaves the others running. */
function NativeAppInitialsHam() {
  useSetAccess();
  useSetBox();
  useWindowResize();
  // Turns false when the member id is gone, which unmounts the three pieces that depend on it.
  const uyeVarMi = !emptyNumber(useUyeId());
  return (
    <>
      <SetAppFocus />
      <HataSiniri>{uyeVarMi && <KuyrukIsleBase />}</HataSiniri>
      <HataSiniri>{uyeVarMi && <UyeGunlukKullanimEkle />}</HataSiniri>
      <HataSiniri>{uyeVarMi && <CokluHesapMenu />}</HataSiniri>
      <HataSiniri>
        <NativeRouterDeepLinkingNative />
      </HataSiniri>
      {derlemeBilgileri.beta && <DebugRerenders />}
    </>
  );
}
/**
 * Takes no props, so a new render of the parent alone doesn't draw it again.
 */
export const NativeAppInitials = memo(NativeAppInitialsHam);
