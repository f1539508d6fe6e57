/*
 * Turns a two-state setting of a post into a menu row. The two sides and the current state are
 * made into one button description, and useButonToProps turns that into the title, icon, loading
 * state and press handler of the row.
 */
import type { Isaret, Sayi } from '../../../records/degerler';
import {
  type DurumButonTarafi,
  durumToButonProps,
  useDurumToButon,
} from '../../../ui/button/durumButonu';
import { useButonToProps } from '../../../ui/button/useButonToProps';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { menulerEskidi } from './menuSurumleri';

type Props = {
  /** The post's. */
  id: Sayi;
  url: string;
  /** 1: off, 2: on. */
  durum: Isaret;
  kapali: DurumButonTarafi;
  acik: DurumButonTarafi;
  /**
   * Makes the row red while off too.
   */
  kirmizi?: boolean;
  inGriBase?: boolean;
  /**
   * Derived from the hook's own parameter, so the callers' handlers are checked against what the
   * hook really passes.
   */
  onApiBasarili: NonNullable<Parameters<typeof useButonToProps>[0]['onApiBasarili']>;
  setHiddenVisible: () => void;
};

/** A row of a menu that switches something on and off; red while on. */
export function DurumOgesi(p: Props) {
  const buton = useDurumToButon({
    bir: durumToButonProps(p.kapali),
    iki: durumToButonProps(p.acik),
    url: p.url,
    durum: p.durum,
  });
  const durum = useButonToProps({
    buton,
    onApiBasarili: p.onApiBasarili,
    // Without an answer nobody knows whether the switch took effect, so the menus kept for this
    // post are marked as outdated and will be asked for again.
    onCevapsiz: () => menulerEskidi(p.id),
  });
  if (durum.hataVarMi) return null;
  return (
    <AcilirMenuItem
      title={durum.title}
      IkonR={durum.IkonR}
      kirmizi={p.kirmizi || durum.active}
      inGriBase={p.inGriBase}
      disabled={durum.loading}
      onPress={durum.onPress}
      setHiddenVisible={p.setHiddenVisible}
    />
  );
}
