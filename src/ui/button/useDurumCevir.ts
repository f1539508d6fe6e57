import { useCallback, useRef } from 'react';
import { gidenVarMi } from '../../base/gidenIslem';
import { degeriKaydet, useKaydedilen } from '../../base/kaydedilen';
import { type TitresimTuru, titretIos } from '../titret';

export type DurumIstegi<Ek = void> = {
  /** Names the record and what is switched; views with the same one share a press on its way. */
  anahtar: string;
  /** The side that the record is on; undefined: none that is known, and a press does nothing. */
  durum?: boolean;
  /** When this changes, the record has the last word again; the side itself, if not given. */
  kaynak?: unknown;
  /** When the record was asked for, if views come back to it: a sheet that closes and opens. */
  soruldu?: number;
  disabled?: boolean;
  titresim: TitresimTuru;
  /** A press came while the last one was on its way. */
  onBekle: () => void;
  /** Asks the reader first, and goes on with `evet`. */
  sor?: (yeni: boolean, evet: () => void) => void;
  /** Changes the record on the service; with `hata` in the reply the record's own side shows again. */
  gonder: (yeni: boolean, ek: Ek) => Promise<{ hata?: unknown }>;
};

/**
 * Switches a record between two sides: a press shows at once, one at a time, and is taken back on a failure.
 * It belongs to the record, not to the view, which may be gone or show another one when the reply comes.
 */
export function useDurumCevir<Ek = void>(istek: DurumIstegi<Ek>) {
  // Several stand in each row: the newest state is noted while drawing, not by an effect after it.
  'use no memo';
  const { anahtar, kaynak, soruldu } = istek;
  const { deger: durum, gidiyorMu } = useKaydedilen(anahtar, istek.durum, soruldu, kaynak);

  // One object for as long as the view shows the record: a press that waits sees its newest state.
  const simdiki = { anahtar, durum, istek };
  const son = useRef(simdiki);
  if (son.current.anahtar === anahtar) Object.assign(son.current, simdiki);
  else son.current = simdiki;

  /** True when the press was taken. */
  const cevir = useCallback((ek: Ek) => {
    const kayit = son.current;
    const basilan = kayit.durum;
    if (kayit.istek.disabled) return false;
    if (gidenVarMi(kayit.anahtar)) {
      kayit.istek.onBekle();
      return false;
    }
    if (basilan === undefined) return false;

    const yolla = async () => {
      // What the reader agreed to may have come about while the question was open.
      if (kayit.durum !== basilan || gidenVarMi(kayit.anahtar) || kayit.istek.disabled) return;
      titretIos(kayit.istek.titresim);
      await degeriKaydet(kayit.anahtar, !basilan, () => kayit.istek.gonder(!basilan, ek));
    };
    if (kayit.istek.sor) kayit.istek.sor(!basilan, yolla);
    else void yolla();
    return true;
  }, []);

  return { durum, loading: gidiyorMu, cevir };
}
