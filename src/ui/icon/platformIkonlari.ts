/*
 * Picks the back and share icons by platform; whatever isn't Android gets the iOS share icon.
 */
import { platformBilgileri } from '../../base/config/platformBilgileri';
import { IkonMtGeri, IkonMtPaylasAndroidBos, IkonMtPaylasIos, IkonMtSolOk } from './ikonlar';

export const IkonCrossGeri = platformBilgileri.iosP ? IkonMtGeri : IkonMtSolOk;
export const IkonDisaridaPaylas = platformBilgileri.androidP
  ? IkonMtPaylasAndroidBos
  : IkonMtPaylasIos;
