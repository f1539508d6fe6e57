/*
 * Loads the posts of one channel and keeps its item, last seen id and error state beside them. It
 * starts from the row that the router cache may hold, including a stored first page, so posts can
 * show before the service replies. Each successful reply updates the item and is passed on to the
 * follows tab through useSetTakipItemDegisim.
 */
import { useEffect, useMemo, useState } from 'react';
import { useSayilariYenile } from '../../../../api/useSayilariYenile';
import { emptyArray } from '../../../../base/emptyArray';
import { emptyNumber } from '../../../../base/emptyNumber';
import { useEkMetin } from '../../../../lang/useEkMetin';
import { useGetRouterCache } from '../../../../links/page/useGetRouterCache';
import type { ListeCevabi } from '../../../../lists/listeTurleri';
import { type ListeSonucu, useApiListe } from '../../../../lists/useApiListe';
import type { TakiplerListeItem } from '../../../../records/takiplerListeItem';
import { bosTakipItem } from './bosTakipItem';
import { listeJsonSadelestir } from './listeJsonSadelestir';
import { useSetTakipItemDegisim } from './useSetTakipItemDegisim';

type DetayCevabi = ListeCevabi & { takipItem?: TakiplerListeItem };

/** The posts of one channel, and what the follows tab learns from them. */
export function useTakipDetayListesi(id: string) {
  const gelen = useGetRouterCache<{ takiplerListeItem: TakiplerListeItem }>('takipler/[id]');
  // Fixed at the first render, so a later change of the cache alters neither the starting values
  // nor the json given to the list.
  const [ilk] = useState(() =>
    gelen?.takiplerListeItem?.id ? gelen.takiplerListeItem : bosTakipItem,
  );
  const [item, setItem] = useState(ilk);
  const [sonGorulen, setSonGorulen] = useState(ilk.uyeSonId);
  const [hataVarMi, setHataVarMi] = useState(false);
  const satirDegisti = useSetTakipItemDegisim();
  const sayilariYenile = useSayilariYenile('takipDeta2y');
  const apiPropsRef = useMemo(() => ({ current: { id } }), [id]);

  const liste = useApiListe({
    url: 'v2/takipler/detay',
    apiPropsRef,
    veriYokMetni: useEkMetin()('yeniMesajinizYok'),
    json: ilk.ilkSayfa as ListeCevabi | undefined,
    onApiBasarisiz: () => setHataVarMi(true),
    onApiBasarili: ({ sonuclar, sayfa }: ListeSonucu) => {
      setHataVarMi(false);
      const { takipItem } = sonuclar as DetayCevabi;
      // A reply without takipItem still clears the error but leaves item, sonGorulen and the
      // follows tab as they were.
      if (!takipItem) return;
      const ilkSayfaMi = sayfa === 1;
      // item is still the one from before this reply, so yeni tells whether the channel had news
      // when it was opened.
      if (ilkSayfaMi && item.yeni) void sayilariYenile();
      setItem(takipItem);
      // Once filled it stays: if it began as 40 and a reply brings 55, it remains 40, so the
      // dividing line does not move while the member reads.
      setSonGorulen((eski) => (emptyNumber(eski) ? takipItem.uyeSonId : eski));
      // Only page 1 sends ilkSayfa along, and sends undefined when it has no posts; later pages
      // leave the key out.
      const ilkSayfa = emptyArray(sonuclar.gonderiler) ? undefined : listeJsonSadelestir(sonuclar);
      satirDegisti(ilkSayfaMi ? { ...takipItem, ilkSayfa } : takipItem);
    },
  });
  const { yenile, dataVarMi } = liste;
  // Remembers whether the list had data at the first render. Such data may be old, so the effect
  // refreshes it; data that arrives later does not set this off.
  const [hazirMiydi] = useState(dataVarMi);
  useEffect(() => {
    if (hazirMiydi) yenile();
  }, [hazirMiydi, yenile]);

  // A failure counts only while there is nothing to show; with posts present they stay on screen.
  return { ...liste, item, sonGorulen, hataVarMi: hataVarMi && !dataVarMi };
}
