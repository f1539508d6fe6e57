import { useEffect, useState } from 'react';
import { dbGetItem, dbSetItem } from '../../base/db';
import { metni } from '../../base/metni';
import type { AltTabAdi } from '../../base/nativeAltTablar';
import { useGetParams } from '../../links/page/useGetParams';
import { ListeTabNativeTabParamKey } from '../../links/page/useListeTabGetItem';

const anahtari = (anaTab: AltTabAdi) => `useNativeAltTabDefaults-${anaTab}`;

/** Remembers which top tab of a bottom tab was open last. */
export function useSetNativeAltTabDefaults(anaTab: AltTabAdi) {
  const icTab = metni(useGetParams()[ListeTabNativeTabParamKey]);
  useEffect(() => {
    if (icTab) void dbSetItem(anahtari(anaTab), icTab);
  }, [anaTab, icTab]);
}

type Istek = { anaTab: AltTabAdi; varsayilan: string };

/** The top tab to open a bottom tab on; `isSet` once the phone has been asked. */
export function useNativeAltTabDefaults({ anaTab, varsayilan }: Istek) {
  const [durum, setDurum] = useState({ varsayilanTab: varsayilan, isSet: false });
  useEffect(() => {
    void dbGetItem(anahtari(anaTab)).then((saklanan) =>
      setDurum((eski) => ({ varsayilanTab: metni(saklanan) || eski.varsayilanTab, isSet: true })),
    );
  }, [anaTab]);
  return durum;
}
