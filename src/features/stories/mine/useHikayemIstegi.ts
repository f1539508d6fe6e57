import { useId } from 'react';
import { useApiV2Get } from '../../../api/useApiGet';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { useCeviri } from '../../../lang/useCeviri';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import type { HikayemItem } from '../../../records/hikaye';
import { useMesajBilgi } from '../../../state/message/useMesaj';

/** Without a record nobody can tell what has become of the story: it is to be read again. */
export type HikayeDegisti = (hikaye?: HikayemItem | null) => void;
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
      if (hikayemItem) degisimYayinla('benimHikayem', hikayemItem);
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
