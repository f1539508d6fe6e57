import { memo } from 'react';
import { KuyrukIsleBase } from '../media/KuyrukIsleBase';
import { NativeRouterDeepLinkingNative } from '../nav/NativeRouterDeepLinkingNative';
import { CokluHesapMenu } from '../settings/CokluHesapMenu';
import { DebugRerenders } from '../settings/DebugRerenders';
import { useWindowResize } from '../style/useWindowResize';
import { useSetAccess } from '../ui/useSetAccess';
import { derlemeBilgileri } from './derlemeBilgileri';
import { emptyNumber } from './emptyNumber';
import { UyeGunlukKullanimEkle } from './UyeGunlukKullanimEkle';
import { SetAppFocus, useSetBox } from './useAppFocus';
import { useUyeId } from './useUyeBilgileri';

/** What runs once for the whole app, beside the first screen. */
function NativeAppInitialsHam() {
  useSetAccess();
  useSetBox();
  useWindowResize();
  const uyeVarMi = !emptyNumber(useUyeId());
  return (
    <>
      <SetAppFocus />
      {uyeVarMi && <KuyrukIsleBase />}
      {uyeVarMi && <UyeGunlukKullanimEkle />}
      {uyeVarMi && <CokluHesapMenu />}
      <NativeRouterDeepLinkingNative />
      {derlemeBilgileri.beta && <DebugRerenders />}
    </>
  );
}
export const NativeAppInitials = memo(NativeAppInitialsHam);
