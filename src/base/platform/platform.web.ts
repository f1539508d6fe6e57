import { onizleme } from './onizleme';
import type { CihazPlatformu } from './platformTuru';

const os = onizleme.os ?? 'ios';

/** The preview shows the phone app: it says which phone. */
export const platform: CihazPlatformu = {
  os,
  osVersion: onizleme.osVersion ?? (os === 'android' ? '35' : '18.2'),
  nativeApplicationVersion: null,
  nativeBuildVersion: null,
  nativeRuntimeVersion: null,
};
