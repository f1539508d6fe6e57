import { consoleLog } from '../base/log/consoleLog';
import type { ApiHatasi } from '../records/ApiCevabi';

/** The failure record that the phone makes itself. */
export function apiHataOlustur(mesaj: string, turu = 'diger', ekDebug?: unknown): ApiHatasi {
  consoleLog('apiHataOlustu2r', { mesaj, turu, ekDebug });
  return { hata: 1, hataTuru: turu, hataMesaji: mesaj };
}
