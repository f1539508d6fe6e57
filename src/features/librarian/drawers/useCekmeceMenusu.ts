import { useEffect, useRef, useState } from 'react';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import { appStateBox } from '../../../state/appStateBox';
import { useDrawerIsOpen } from '../../../ui/drawer/DrawerProvider';

type Secenekler<M> = {
  /** Asks the service; what the reader did not ask for is silent. */
  cek: (sessiz: boolean) => Promise<ApiCevabi & { menu?: M | null }>;
  /** Milliseconds between two loads while the app is in front. */
  aralik: number;
  onCevap?: () => void;
};

/** The rights and counts behind a menu of the drawer, asked for again and again while it is open. */
export function useCekmeceMenusu<M extends object>({ cek, aralik, onCevap }: Secenekler<M>) {
  const [menu, setMenu] = useState<Partial<M>>({});
  const [loaded, setLoaded] = useState(false);
  const [loading, setLoading] = useState(false);
  const suruyor = useRef(false);

  const yukle = useNonReactiveCallback(async (sessiz = false) => {
    if (suruyor.current) return;
    suruyor.current = true;
    setLoading(true);
    const cevap = await cek(sessiz);
    onCevap?.();
    if (cevap.menu) setMenu(cevap.menu);
    suruyor.current = false;
    setLoading(false);
    setLoaded(true);
  });
  useEffect(() => void yukle(), [yukle]);
  // The menu stays in the closed drawer.
  const acikMi = useDrawerIsOpen();
  useEffect(() => {
    if (!acikMi) return;
    void yukle(true);
    const tekrar = setInterval(() => {
      if (appStateBox.get()) void yukle(true);
    }, aralik);
    return () => clearInterval(tekrar);
  }, [acikMi, yukle, aralik]);
  return { menu, loaded, loading, yukle };
}
