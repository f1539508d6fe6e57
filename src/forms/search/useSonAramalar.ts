/*
 * Keeps the recent searches in the shared store and, for members, reports changes to the server.
 * Local changes go through `degistir`, which writes them to `gunluk` and removes duplicates before
 * storing. `cek` fetches the list once and merges it with what was changed here meanwhile. Guests
 * have the same list, without any requests.
 */
import { useState } from 'react';
import { degisimGunlugu } from '../../api/arayaGirenler';
import { useApiGet } from '../../api/useApiGet';
import { useApiPost } from '../../api/useApiPost';
import { empty2 } from '../../base/empty2';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useCeviri } from '../../lang/useCeviri';
import { useEkMetin } from '../../lang/useEkMetin';
import type { ApiCevabi } from '../../records/ApiCevabi';
import { useSetAlertModal } from '../../state/message/useSetAlertModal';
import { sonAramalarGeldi, sonAramalariKaydet } from '../../state/sonAramalarSlice';
import { store } from '../../state/store';
import { useDurum } from '../../state/useDurum';
import { useUyeDurum, useUyeId } from '../../state/useUyeBilgileri';
import { uyeKutusu } from '../../state/uyeKutusu';
import type { AramaItem } from './AramaItem';

type Cevap = ApiCevabi & { liste?: AramaItem[] | null };

const EKLEME_GECIKMESI = 500;
/**
 * Kinds that are never recorded; `ekle` drops them before anything is sent or stored.
 */
const kaydedilmeyenler = new Set(['dil', 'ulke']);

/**
 * Ids are compared as text, so 12 and '12' are the same. The kind counts too: book 12 and author
 * 12 are two entries.
 */
const ayniMi = (a: AramaItem, b: AramaItem) => `${a.id}` === `${b.id}` && a.turu === b.turu;
const simdiki = () => store.getState().sonAramalar.sonuclar as AramaItem[];
/** Keeps the first of each, in its place. */
const tekil = (liste: AramaItem[]) =>
  liste.filter((item, sira) => liste.findIndex((diger) => ayniMi(diger, item)) === sira);
const gunluk = degisimGunlugu<AramaItem[]>();
/**
 * Since the first of two equals is kept, putting an item in front moves it: A, B with B added
 * becomes B, A, B and then B, A.
 */
const degistir = (degisim: (liste: AramaItem[]) => AramaItem[]) =>
  store.dispatch(sonAramalariKaydet(tekil(gunluk.yaz(degisim)(simdiki()))));

/** What the reader searched for last, newest first; every search screen shows the same list. */
export function useSonAramalar() {
  const apiGet = useApiGet();
  const apiPost = useApiPost();
  const uyeMi = useUyeDurum();
  const uyeId = useUyeId();
  const sor = useSetAlertModal();
  const { temizle: temizleYazisi } = useCeviri('ortak');
  const ek = useEkMetin();
  const sonuclar = useDurum(({ sonAramalar }) => sonAramalar.sonuclar) as AramaItem[];
  const loaded = useDurum(({ sonAramalar }) => !!sonAramalar.loaded);
  const [loading, setLoading] = useState(false);

  // Compares the member at the time of the call with the one this render belongs to, which may
  // differ after a delay.
  const ayniUyeMi = () => uyeKutusu.get().uye.id === uyeId;
  const bildir = (islem: string, icerikId: AramaItem['id'], turu?: string) => {
    if (uyeMi) apiPost('sonAramalar', { icerikId, ...(turu && { turu }) }, { islem }, 1);
  };

  const cek = useNonReactiveCallback(async () => {
    if (!uyeMi || loading || loaded) return;
    setLoading(true);
    // Has to be taken before the request goes out: it is applied to the answer, so that an entry
    // deleted in the meantime does not come back.
    const guncelle = gunluk.arayaGirenler();
    const { liste, hata } = await apiGet<Cevap>('sonAramalar', { islem: 'cek' }, undefined, 1);
    setLoading(false);
    // After a failure the next search screen asks again.
    if (hata) return;
    const gelenler = Array.isArray(liste) ? liste.filter(Boolean) : [];
    // Entries already here go in front, as they are newer than the fetched ones; duplicates then
    // fall out of the older part.
    store.dispatch(sonAramalarGeldi(tekil([...simdiki(), ...guncelle(gelenler)])));
  });
  const ekle = useNonReactiveCallback((item: AramaItem) => {
    // Without an id, two items of one kind would pass for the same entry in `ayniMi`.
    if (empty2(item.id) || kaydedilmeyenler.has(item.turu ?? '')) return;
    bildir('ekle', item.id, item.turu);
    // The pressed row stays where it is while its page opens.
    setTimeout(() => ayniUyeMi() && degistir((liste) => [item, ...liste]), EKLEME_GECIKMESI);
  });
  const sil = useNonReactiveCallback((item: AramaItem) => {
    if (empty2(item.id)) return;
    bildir('sil', item.id, item.turu);
    // The list changes at once, without waiting for the server's answer.
    degistir((liste) => liste.filter((diger) => !ayniMi(diger, item)));
  });
  const temizle = useNonReactiveCallback((onVazgec?: () => void) =>
    sor({
      baslik: temizleYazisi,
      bilgi: ek('sonAramalariTemizle'),
      // `onVazgec` runs after the clearing as well as on cancel, so a caller can use it to restore
      // the focus either way.
      onTamam: () => {
        degistir(() => []);
        bildir('temizle', 0);
        onVazgec?.();
      },
      onVazgec,
    }),
  );
  return { sonuclar, loaded, loading, cek, ekle, sil, temizle };
}
