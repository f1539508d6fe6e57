import { useId } from 'react';
import type { ApiCevabi } from '../../../api/ApiCevabi';
import type { Sayi } from '../../../api/kayit/degerler';
import type { HikayemItem } from '../../../api/kayit/hikaye';
import { useApiV2Get } from '../../../api/useApiGet';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { useCeviri } from '../../../lang/useCeviri';
import { useMesajBilgi } from '../../../ui/message/useMesaj';

export type HikayeDegisti = (hikaye: HikayemItem) => void;
export type HikayemCevabi = ApiCevabi & { hikayemItem?: HikayemItem | null };
/** Sends a request when its time has come, or not at all. */
export type IstekSirasi = (istek: () => Promise<HikayemCevabi>) => Promise<HikayemCevabi>;

const hemen: IstekSirasi = (istek) => istek();

/** A change of a story or chapter, one at a time for each view. The reply holds the story as it is now. */
export function useHikayemIstegi(
  url: string,
  id: Sayi | undefined,
  onHikayeDegisti?: HikayeDegisti,
  sirala = hemen,
) {
  const apiGet = useApiV2Get();
  const degisimYayinla = useSetDataDegisim();
  const mesajBilgi = useMesajBilgi();
  const { bekleyiniz } = useCeviri('ortak');
  const anahtar = `${url} ${id} ${useId()}`;
  const loading = !!useGiden(anahtar);

  const gonder = (alanlar?: object) =>
    gidenIslem(anahtar, true, async () => {
      const istek = () => apiGet<HikayemCevabi>({ url, data: { id, ...alanlar } });
      const { hikayemItem } = await sirala(istek);
      if (!hikayemItem) return;
      degisimYayinla('benimHikayem', hikayemItem);
      onHikayeDegisti?.(hikayemItem);
    });
  /** Tells the member to wait while a request runs. */
  const mesgulMu = () => {
    const giden = gidenVarMi(anahtar);
    if (giden) mesajBilgi(bekleyiniz);
    return giden;
  };
  return { loading, gonder, mesgulMu };
}
