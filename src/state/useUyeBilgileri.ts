import { useEffect, useRef, useSyncExternalStore } from 'react';
import { nu } from '../base/nu';
import { oturumaBagli } from './oturumaBagli';
import { type UyeCevabi, type UyeDurumu, uyeKutusu, uyeYoklayici } from './uyeKutusu';
import { yonlendir } from './yonlendir';

/** One value of the member record; the view is drawn again when that value changes. */
export const useUyeSec = <T>(sec: (durum: UyeDurumu) => T): T =>
  useSyncExternalStore(uyeKutusu.subscribe, () => sec(uyeKutusu.get()));

export const useUyeBilgileri = () => useUyeSec(({ uye }) => uye);
/** A member is signed in. */
export const useUyeDurum = () => useUyeSec(({ uye }) => !!nu(uye.id));
/** Nobody is signed in: not the same as no member, while the first record is on its way. */
export const useZiyaretciMi = () => useUyeSec(({ ziyaretciMi }) => ziyaretciMi);
export const useUyeId = () => useUyeSec(({ uye }) => uye.id);
export const useUyeAnaYetki = () => useUyeSec(({ uye }) => !!uye.anaYetki);
export const useKutuphanecilikYetkisi = () =>
  useUyeSec(({ uye }) => !!uye.yetkiler?.kutuphanecilik);

/** For callbacks that read the record without being made anew. */
export function useUyeBilgileriRef() {
  const uye = useUyeBilgileri();
  const ref = useRef(uye);
  useEffect(() => {
    ref.current = uye;
  });
  return ref;
}

export function useUyeBilgileriFull() {
  const { ham, isLoading } = useUyeSec((durum) => durum);
  return { uyeDurum: !!ham.adi, uyeBilgileri: ham, uyeId: ham.id || '', isLoading };
}

const yenile = (neden?: string) => uyeYoklayici.current?.yenile(neden);
/** Reads the record again from the service. */
export const useUyeBilgileriYenile = () => yenile;

/** Puts a reply in the place of the last one, until the next poll. */
export const useUyeBilgileriGuncelle = oturumaBagli((cevap: UyeCevabi, neden?: string) =>
  uyeYoklayici.current?.guncelle(cevap, neden),
);

// On the web site these two lead visitors and members without the right elsewhere.
export function useOnlyUyeSayfa() {
  const uyeDurum = useUyeDurum();
  useEffect(() => {
    if (!uyeDurum) yonlendir('/giris-yap');
  }, [uyeDurum]);
  return { uyeDurum };
}

export function useOnlyAnaYetkiSayfa() {
  const anaYetki = useUyeAnaYetki();
  useEffect(() => {
    if (!anaYetki) yonlendir('/');
  }, [anaYetki]);
  return { anaYetki };
}
