/*
 * Picks the back and share icons once, at load. A platform that is neither iOS nor Android gets
 * IkonMtSolOk and IkonMtPaylasIos.
 */
import { platformBilgileri } from '../app/platformBilgileri';
import { IkonMtGeri, IkonMtPaylasAndroidBos, IkonMtPaylasIos, IkonMtSolOk } from './ikonlar';

export const IkonCrossGeri = platformBilgileri.iosP ? IkonMtGeri : IkonMtSolOk;
export const IkonDisaridaPaylas = platformBilgileri.androidP
  ? IkonMtPaylasAndroidBos
  : IkonMtPaylasIos;
