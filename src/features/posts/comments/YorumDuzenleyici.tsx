import { createContext, type ReactNode, useCallback, useRef, useState } from 'react';
import type { Yorum } from '../../../records/yorum';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import { YorumDuzenleModal } from './YorumDuzenleModal';

/** Opens the sheet in which a comment is changed. */
export const YorumDuzenleContext = createContext<(yorum: Yorum) => void>(() => {});

/** Holds that sheet outside the comments: their rows come and go while the member types. */
export function YorumDuzenleyici({ children }: { children: ReactNode }) {
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  const [yorum, setYorum] = useState<Yorum>();
  const duzenle = useCallback((acilan: Yorum) => {
    setYorum(acilan);
    menuRef.current?.setVisible();
  }, []);
  return (
    <YorumDuzenleContext value={duzenle}>
      {children}
      <YorumDuzenleModal yorum={yorum} islemRef={menuRef} />
    </YorumDuzenleContext>
  );
}
