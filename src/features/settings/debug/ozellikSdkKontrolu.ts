/*
 * Works out at load whether the installed build is past the one named for each feature, by build
 * number on Android and by version text on iOS.
 */
import { platformBilgileri } from '../../../base/config/platformBilgileri';
import { nu } from '../../../base/nu';
import { platform } from '../../../base/platform/platform';
import { versionCompare } from './versionCompare';

const { iosP, androidP } = platformBilgileri;

/**
 * The limit itself doesn't count: Android build 170 passes 169 but not 170. On neither platform
 * the answer is false.
 */
function yeniMi(android: number, ios: string): boolean {
  if (androidP) return versionCompare(nu(platform.nativeBuildVersion), android, '>');
  return iosP && versionCompare(platform.nativeApplicationVersion ?? '', ios, '>');
}

/** What the installed build is new enough for. */
export const ozellikSdkKontrolu = {
  yeniShare: yeniMi(169, '2.42.13'),
  yeniMenu: yeniMi(170, '2.43.2'),
};
