/*
 * Translates a DurumButonu, whose state is 1 or 2, into the boolean state of useServisDurumu and
 * back. The hook's changes and those that come in through the props reach onButonChanged by the
 * same function, so a follower hears of both in one form.
 */
import { useDeepEffectOnlyUpdate } from '../../base/etkiler';
import { consoleLog } from '../../base/log/consoleLog';
import { nu } from '../../base/nu';
import type { ApiCevabi } from '../../records/ApiCevabi';
import type { DurumButonTarafi, DurumButonu } from './durumButonu';
import { useServisDurumu } from './useServisDurumu';

type Istek = {
  buton: DurumButonu;
  /** When its state was asked for, if a view asks again. */
  soruldu?: number;
  onButonChanged?: (
    kayit: Omit<DurumButonu, 'durum'> & { durum: number; yeniDurum: string; active: boolean },
  ) => void;
  onApiBasarili?: (kayit: { sonuclar: ApiCevabi; yeniDurum: number }) => void;
  onCevapsiz?: () => void;
  onAlertWait?: number;
  debug?: boolean;
};

const BIR = 1;
const IKI = 2;
/**
 * Kept outside the hook so that a missing side is the same object on each render.
 */
const bosTaraf: DurumButonTarafi = { baslik: '' };
const durumNo = (active: boolean) => (active ? IKI : BIR);

/** A button whose state lives on the service: a press shows the new one at once and takes it back on a failure. */
export function useButonToProps({
  buton,
  soruldu,
  onButonChanged,
  onApiBasarili,
  onCevapsiz,
  onAlertWait = 0,
  debug = false,
}: Istek) {
  const { url, bir = bosTaraf, iki = bosTaraf } = buton;
  const verilen = nu(buton.durum);
  // durum comes after the spread, so the new number replaces the one held in buton. yeniDurum is
  // the same value as a string: for 2 the record has durum 2, yeniDurum '2' and active true.
  const duyur = (durum: number) =>
    onButonChanged?.({ ...buton, durum, yeniDurum: String(durum), active: durum === IKI });
  // Tells of a state given from outside. It doesn't run on the first render, nor for a new object
  // with equal content.
  useDeepEffectOnlyUpdate(() => duyur(verilen), [buton]);

  // 1 becomes false, 2 becomes true and anything else undefined, which stands for an unknown
  // state.
  const { durum, loading, cevir } = useServisDurumu({
    url,
    params: buton.ekParams,
    durum: verilen === BIR || verilen === IKI ? verilen === IKI : undefined,
    kaynak: buton,
    soruldu,
    normal: bir,
    aktif: iki,
    titresim: 'bildirim',
    soruBekleme: onAlertWait,
    onDegisti: (active) => duyur(durumNo(active)),
    onBasarili: (sonuclar, active) => {
      if (debug) consoleLog('useButonToProps', url, active);
      onApiBasarili?.({ sonuclar, yeniDurum: durumNo(active) });
    },
    onCevapsiz,
  });
  // Only after the hooks, so that a url may come or go between renders. The literal true lets
  // callers narrow the result by hataVarMi.
  if (!url) return { hataVarMi: true as const };

  // An unknown state shows the texts of iki, yet active stays false because it needs exactly true.
  const taraf = durum === false ? bir : iki;
  return {
    hataVarMi: false as const,
    loading,
    title: taraf.baslik,
    onPress: () => void cevir(),
    ikonFontSize: taraf.ikonFontSize,
    ikonTop: taraf.ikonTop,
    ikon: taraf.ikon,
    IkonR: taraf.IkonR,
    active: durum === true,
  };
}
