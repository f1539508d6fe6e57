import { createContext, type ReactNode, useContext } from 'react';
import { useWebDrawerTuruFromUrl } from '../../links/web/useWebDrawerTuruFromUrl';
import { DurumSaglayici } from '../../ui/drawer/DurumSaglayici';

export type DrawerTuru = 'lirevo' | 'yonetim' | 'reklamlar' | 'kutuphanecilik';

const Turu = createContext<DrawerTuru | undefined>(undefined);
const Ayarla = createContext<((turu: DrawerTuru) => void) | undefined>(undefined);

export function DrawerTuruProvider({ children }: { children: ReactNode }) {
  const { drawerTuru } = useWebDrawerTuruFromUrl();
  return (
    <DurumSaglayici<DrawerTuru> Deger={Turu} Ayarla={Ayarla} ilk={drawerTuru}>
      {children}
    </DurumSaglayici>
  );
}

export const useGetDrawerTuru = () => useContext(Turu) ?? 'lirevo';

export function useSetDrawerTuru() {
  const ayarla = useContext(Ayarla);
  if (!ayarla) throw new Error('useSetDrawerTuru must be used within a DrawerTuruProvider');
  return ayarla;
}
