/*
 * Puts a post's menu together from four groups of rows and an optional line of information. The
 * groups share one bundle with the post's id, the way to close the menu and onChange. It may be
 * drawn before the service has answered, with an empty veri and loading set.
 */
import { memo } from 'react';
import type { Gonderi } from '../../../records/gonderi';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../../ui/Yazi';
import { GonderiMenuAkis } from './GonderiMenuAkis';
import { GonderiMenuKareler } from './GonderiMenuKareler';
import { GonderiMenuSunucu } from './GonderiMenuSunucu';
import { GonderiMenuYonetim } from './GonderiMenuYonetim';
import type { GonderiMenusu, MenuDegisti } from './menuKaydi';
import { useMenuDegisti } from './useMenuDegisti';

type Props = {
  gonderi: Gonderi;
  veri: GonderiMenusu;
  loading: boolean;
  setHiddenVisible: () => void;
  /** The menu no longer holds: the next opening asks for it again. */
  setLoaded: (loaded: false) => void;
};

function GonderiMenuVeri({ gonderi, veri, loading, setHiddenVisible, setLoaded }: Props) {
  const degisti = useMenuDegisti(gonderi);
  // The change makes the rows fetched earlier outdated, so they are given up first;
  // useMenuDegisti's function then gets the answer. Rows have to report through this onChange, or
  // the menu would be kept with its old states.
  const onChange: MenuDegisti = (cevap) => {
    setLoaded(false);
    degisti(cevap);
  };
  // What a single row needs; the groups hand it on to their rows.
  const oge = { id: gonderi.id, setHiddenVisible, onChange };
  const ortak = { gonderi, veri, loading, oge };
  return (
    <AcilirMenuScroll contentClassName="ph-4 pt-2 gap-3">
      <GonderiMenuKareler gonderi={gonderi} setHiddenVisible={setHiddenVisible} />
      <GonderiMenuSunucu {...ortak} />
      <GonderiMenuAkis {...ortak} />
      <GonderiMenuYonetim gonderi={gonderi} veri={veri} oge={oge} />
      {!!veri.bilgi && (
        <Yazi silik fontSize={14} className="letter-wide">
          {veri.bilgi}
        </Yazi>
      )}
    </AcilirMenuScroll>
  );
}

/** The rows of a post's menu. */
export const GonderiMenu = memo(GonderiMenuVeri);
