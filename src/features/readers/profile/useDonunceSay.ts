/*
 * Fetches the profile's record again when its page regains focus and publishes only the figures
 * from it. The first focus just raises a flag, so nothing is counted twice on opening.
 */
import { useRef } from 'react';
import { arayaGirenler } from '../../../api/arayaGirenler';
import { useApiGet } from '../../../api/useApiGet';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { useSayfaOnFocus } from '../../../links/page/useSayfaOnFocus';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { ProfilOkuru } from './profilOkuru';

/** Reads a profile's figures anew when its page is come back to: no row, and nothing that its reader is changing. */
export function useDonunceSay(istek: object, sayilsinMi: boolean) {
  const apiGet = useApiGet();
  const degisimYayinla = useSetDataDegisim();
  const acildiMi = useRef(false);
  const say = async () => {
    // Taken before the request goes out, so that what changes while it is under way can be laid
    // over the reply.
    const guncelle = arayaGirenler();
    const ilkSayfa = { ...istek, sayfa: 1, kume: -1, z: 0 };
    const cevap = await apiGet<ApiCevabi & { okur?: ProfilOkuru | null }>(
      'okurCekV2',
      ilkSayfa,
      undefined,
      1,
    );
    const { okur } = guncelle(cevap);
    if (!okur?.id) return;
    // Keeps fields by the end of their name: takipciSayisiDuz passes, kadi doesn't. okuduDuz lacks
    // that ending, so it is added by hand below.
    const sayilar = Object.entries(okur).filter(([alan]) => alan.endsWith('SayisiDuz'));
    degisimYayinla('okur', {
      id: okur.id,
      okuduDuz: okur.okuduDuz,
      ...Object.fromEntries(sayilar),
    });
  };
  useSayfaOnFocus(() => {
    if (acildiMi.current && sayilsinMi) void say();
    acildiMi.current = true;
  });
}
