import { useApiGet } from '../../../api/useApiGet';
import { useIlkEffect } from '../../../base/etkiler';
import type { Gonderi } from '../../../records/gonderi';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';
import { GonderiMenu } from './GonderiMenu';
import type { GonderiMenusu } from './menuKaydi';

/** What the button keeps of its menu between two openings. */
export type TutulanMenu = { loading: boolean; loaded: boolean; veri: GonderiMenusu };

type Props = {
  gonderi: Gonderi;
  menu?: TutulanMenu;
  setMenu: (menu: Partial<TutulanMenu>) => void;
  setHiddenVisible: () => void;
};

const bosMenu: GonderiMenusu = {};

/** An open post menu: it asks the service for its rows, unless the button still has them. */
export function GonderiMenuAcik({ gonderi, menu, setMenu, setHiddenVisible }: Props) {
  const apiGet = useApiGet();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  useIlkEffect(() => {
    if (menu?.loaded || menu?.loading) return;
    setMenu({ loading: true, veri: bosMenu });
    const istek = apiGet('gonderiMenu', { id: gonderi.id, menuIsmi: 'menu' });
    void istek.then(({ menu: gelen }) => {
      setMenu({ loading: false, loaded: !!gelen, veri: (gelen as GonderiMenusu) || bosMenu });
      etkilesimEkle({ gonderi, turu: 'gonderiMenu' });
    });
  });
  return (
    <GonderiMenu
      gonderi={gonderi}
      veri={menu?.veri ?? bosMenu}
      loading={menu?.loading ?? true}
      setHiddenVisible={setHiddenVisible}
      setLoaded={(loaded) => setMenu({ loaded })}
    />
  );
}
