import { type Dispatch, type SetStateAction, useRef, useSyncExternalStore } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { useIlkEffect } from '../../../base/etkiler';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';
import { GonderiMenu } from './GonderiMenu';
import type { GonderiMenusu } from './menuKaydi';
import { menuSurumu, menuSurumunuDinle } from './menuSurumleri';

/** What the button keeps of its menu between two openings. */
export type TutulanMenu = {
  id: Sayi;
  /** How many changes of the post the menu knows of. */
  surum: number;
  /** Missing until the service has answered. */
  veri?: GonderiMenusu;
  gelmedi?: boolean;
};

type Props = {
  gonderi: Gonderi;
  menu?: TutulanMenu;
  setMenu: Dispatch<SetStateAction<TutulanMenu | undefined>>;
  setHiddenVisible: () => void;
};

const bosMenu: GonderiMenusu = {};

/** An open post menu: it asks the service for its rows, unless the button still has those of the post as it is now. */
export function GonderiMenuAcik({ gonderi, menu, setMenu, setHiddenVisible }: Props) {
  const apiGet = useApiGet();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  const { id } = gonderi;
  const surum = useSyncExternalStore(menuSurumunuDinle, () => menuSurumu(id));
  const gecerliMi = menu?.id === id && menu.surum === surum;
  const yeniAcildi = useRef(true);
  useIlkEffect(() => {
    const tekrarMi = yeniAcildi.current && menu?.gelmedi;
    yeniAcildi.current = false;
    if (gecerliMi && !tekrarMi) return;
    const istenen: TutulanMenu = { id, surum };
    setMenu(istenen);
    void apiGet('gonderiMenu', { id, menuIsmi: 'menu' }).then(({ menu: gelen }) => {
      const veri = (gelen as GonderiMenusu) || bosMenu;
      // The row may show another post by now, or the post has changed.
      setMenu((simdi) => (simdi === istenen ? { id, surum, veri, gelmedi: !gelen } : simdi));
      etkilesimEkle({ gonderi, turu: 'gonderiMenu' });
    });
  }, [gecerliMi, surum]);
  const veri = gecerliMi ? menu.veri : undefined;
  return (
    <GonderiMenu
      gonderi={gonderi}
      veri={veri ?? bosMenu}
      loading={!veri}
      setHiddenVisible={setHiddenVisible}
      setLoaded={() => setMenu(undefined)}
    />
  );
}
