/*
 * Builds one function that posts a record to a page of the service and resolves to its reply. The
 * request runs through kendiOturumunda with the session check; a valid reply may show its info or
 * refusal text before it is returned. Whatever throws on the way ends in the catch, which turns it
 * into an error reply, so callers look at the reply and need no catch of their own.
 */
import { apiUrl } from '../base/config/adresler';
import { consoleLog } from '../base/log/consoleLog';
import { serializeKey } from '../base/serializeKey';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { dilStateBox } from '../lang/dilStateBox';
import { useCeviri } from '../lang/useCeviri';
import type { ApiCevabi } from '../records/ApiCevabi';
import { useMesaj } from '../state/message/useMesaj';
import { useOturumSuruyorMu } from '../state/useOturumSuruyorMu';
import { getApiEkHeaders, istemciHeaders } from './apiEkHeaders';
import { apiHataOlustur } from './apiHataOlustur';
import { cevapMi, cevapsizlik } from './cevapMi';
import { getApiEkParams } from './getApiEkParams';
import { httpIstek } from './httpIstek';
import { kendiOturumunda } from './kendiOturumunda';
import { redMetni } from './redMetni';
import { useHataMetni } from './useHataMetni';

export type IstekPostAyarlari = {
  params?: object;
  noMesaj?: boolean;
  noBilgiMesaji?: boolean;
  noHataMesaji?: boolean;
};

/** Sends data to the service. */
export function useIstekPost(debug = false) {
  const { mesajBilgi, mesajHata } = useMesaj();
  const { birHataOlustu, birHataOlustuTekrarDeneyin } = useCeviri('ortak');
  const hataMetni = useHataMetni(birHataOlustuTekrarDeneyin);
  const oturumSuruyorMu = useOturumSuruyorMu();

  return useNonReactiveCallback(
    async <S = Record<string, unknown>>(
      sayfa: string,
      veri?: object,
      { params, noMesaj, noBilgiMesaji, noHataMesaji }: IstekPostAyarlari = {},
    ): Promise<ApiCevabi<S>> => {
      try {
        // The extra headers are awaited inside the callback, so the session check spans both
        // gathering them and the request itself.
        const icerik = await kendiOturumunda(oturumSuruyorMu, async () =>
          httpIstek({
            adres: `${apiUrl}/${sayfa}`,
            headers: { ...istemciHeaders, ...(await getApiEkHeaders(true)) },
            params: getApiEkParams({ data: params, dil: dilStateBox.get() }),
            govde: serializeKey(veri),
          }),
        );
        // Thrown into the catch below, so the caller gets an error reply instead of something
        // without the expected fields.
        if (!cevapMi(icerik)) throw new Error('Api dönüşü kayıt olmalı');
        const cevap: ApiCevabi<S> = icerik;
        if (debug) consoleLog(sayfa, cevap, typeof cevap);
        if (cevap.bilgiMesaji && !noBilgiMesaji && !noMesaj) mesajBilgi(cevap.bilgiMesaji);
        if (!noHataMesaji && !noMesaj) mesajHata(redMetni(cevap, birHataOlustu));
        return cevap;
      } catch (hata) {
        const metin = hataMetni(hata);
        if (!noHataMesaji) mesajHata(metin);
        // The fields from cevapsizlik are spread last and win over the same ones from
        // apiHataOlustur.
        return { ...apiHataOlustur(metin, 'fetchCatch', hata), ...cevapsizlik(hata) };
      }
    },
  );
}
