/*
 * Maps the key of a statistics figure to an icon component through one table shared by all
 * callers. The exported hook keeps no state and returns the same lookup function each time, so
 * callers first call the hook and then pass the key to its result.
 */
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { consoleLog } from '../../../base/log/consoleLog';
import {
  IkonAlintilaBos,
  IkonAsagi,
  IkonDisLink2,
  IkonHedef,
  IkonKamera,
  IkonMesajGonder,
  IkonMtBegenBos,
  IkonMtBildirimlerBos,
  IkonMtEksi1Bos,
  IkonMtGozBos,
  IkonMtKaydetBos,
  IkonMtKisiBos,
  IkonMtKisiEkleBos,
  IkonMtKopyalaBos,
  IkonMtReklamlar,
  IkonMtRtBos,
  IkonMtYorumBos,
  IkonOneFingerClick,
  IkonV3OkurBos,
} from '../../../ui/icon/ikonlar';
import type { IkonTuru } from '../../../ui/icon/ikonProps';

/**
 * The key type admits `undefined` so that a row without `seo` can be looked up without a check of
 * its own. Several keys may share an icon, as `resimBuyut` and `ekranGoruntusu` do.
 */
const ikonlar = new Map<string | undefined, IkonTuru>([
  ['takipEt', IkonMtKisiEkleBos],
  ['metinDahaFazla', IkonAsagi],
  ['reklamGosterimleri', IkonMtReklamlar],
  ['reklamEtkilesimleri', IkonMtReklamlar],
  ['profilZiyaret', IkonMtKisiBos],
  ['resimBuyut', IkonKamera],
  ['baglantiTiklandi', IkonDisLink2],
  ['farkliOkur', IkonV3OkurBos],
  ['etkilesim', IkonOneFingerClick],
  ['begen', IkonMtBegenBos],
  ['begenme', IkonMtEksi1Bos],
  ['gosterim', IkonMtGozBos],
  ['alintila', IkonAlintilaBos],
  ['baglantiKopyala', IkonMtKopyalaBos],
  ['ekranGoruntusu', IkonKamera],
  ['gonderiDetay', IkonOneFingerClick],
  ['gonderiyiTakipEt', IkonMtBildirimlerBos],
  ['kaydet', IkonMtKaydetBos],
  ['mesajGonder', IkonMesajGonder],
  ['paylas', IkonMtRtBos],
  ['yorumYap', IkonMtYorumBos],
]);

function ikonBul(seo?: string): IkonTuru {
  const ikon = ikonlar.get(seo);
  // A key without an entry is logged in beta builds, which shows when the service sends a figure
  // that the table lacks.
  if (!ikon && derlemeBilgileri.beta) {
    consoleLog('useGonderiIstatistikIkon: seo bulunamadi', seo);
  }
  // The fallback keeps the result renderable for a missing or unknown key.
  return ikon ?? IkonHedef;
}

/** The icon of a figure, by its key. */
export const useGonderiIstatistikIkon = () => ikonBul;
