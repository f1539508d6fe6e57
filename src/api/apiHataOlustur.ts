import { consoleLog } from '../app/consoleLog';
import { gizle } from '../app/gizle';
import type { ApiHatasi } from './ApiCevabi';

/** The failure record that the phone makes itself. */
export function apiHataOlustur(mesaj: string, turu = 'diger', ekDebug?: unknown): ApiHatasi {
  consoleLog('apiHataOlustu2r', gizle({ mesaj, turu, ekDebug }));
  return { hata: 1, hataTuru: turu, hataMesaji: mesaj };
}
