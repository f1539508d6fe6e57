import { useEffect } from 'react';
import { useIstekGetCache } from '../../api/useIstekGetCache';
import type { RaporButonKaydi } from '../../records/okumaRaporu';

type Sayi = string | number;

/** What the account menus show; the service counts. */
export type HesapMenusu = {
  kaydedilenlerSayisi?: Sayi;
  taslaklar?: Sayi;
  taslaklarGormediklerim?: Sayi;
  isteklerim?: Sayi;
  isteklerimGormediklerim?: Sayi;
  copKutusu?: Sayi;
  copKutusuGormediklerim?: Sayi;
  arsivSayisi?: number;
  konuyaOzguSayisi?: number;
  raporButon?: RaporButonKaydi;
};

const ayarlar = { onMountDavranisi: 'yenile', disableAutoRevalidate: false } as const;

/** `acikMi`: the drawer's rows stay when it closes, and are counted again each time it opens. */
export function useHesapMenusu(acikMi = false): HesapMenusu | undefined {
  const { sonuc, yenile } = useIstekGetCache<{ menu?: HesapMenusu }>(
    'v2/hesap/menu',
    undefined,
    ayarlar,
  );
  useEffect(() => {
    if (acikMi) void yenile();
  }, [acikMi, yenile]);
  return sonuc?._sonuc?.menu;
}

/** A count, sent as a number or as text; what is neither counts as none. */
export const menuSayisi = (deger?: Sayi): number => Number.parseInt(String(deger), 10) || 0;
