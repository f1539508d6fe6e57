/*
 * Turns whatever a request threw into a failure record, so that callers of the older hooks needn't
 * catch. It reports and logs the failure, and shows the connection message unless noMesaj is set.
 */
import { consoleLog } from '../base/log/consoleLog';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { analizLog } from '../device/reports/analizLog';
import { useEkMetin } from '../lang/useEkMetin';
import type { ApiCevabi } from '../records/ApiCevabi';
import { useMesajHata } from '../state/message/useMesaj';
import { cevapsizlik } from './cevapMi';
import { HttpHatasi } from './httpIstek';

type HataIstegi = { error: unknown; url: string; data?: unknown; noMesaj?: boolean | number };

/** The failure record of the older roads. */
export function useApiError() {
  const mesajHata = useMesajHata();
  const hataMesaji = useEkMetin()('baglantidaHata');
  return useNonReactiveCallback(
    <C extends ApiCevabi>({ error, url, data, noMesaj }: HataIstegi): C => {
      analizLog('apiErro2r', { url, noMesaj });
      // Only an HttpHatasi has a status and a body to log; for other errors this is false.
      const cevap = error instanceof HttpHatasi && { status: error.status, govde: error.govde };
      consoleLog('apiErro2r', url, { error, data, cevap });
      if (!noMesaj) mesajHata(hataMesaji);
      // Matches by message, so a request refused because its sign-in has ended counts as cancelled
      // too. An abort with another reason does not.
      const iptalMi = error instanceof Error && error.message === 'iptal';
      return { hata: 1, hataMesaji, ...(iptalMi && { iptal: 1 }), ...cevapsizlik(error) } as C;
    },
  );
}
