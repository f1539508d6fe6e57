import { cerezCek, cerezKaydet } from '../base/cerez';
import { renkSemasi } from '../device/screen/renkSemasi';

export type Tema = 'gece' | 'gunduz';
export type TemaAyari = 'cihazaGore' | 'hepAcik' | 'gunduz' | 'otomatik';

export const temaAyariCerezKey = 'geceModuA2yar';
export const temaVarsayilanAyar: TemaAyari = 'cihazaGore';

/** Night is from 18:00 to 07:59. */
export function geceMi(simdi = new Date()): Tema {
  const saat = simdi.getHours();
  return saat >= 18 || saat < 8 ? 'gece' : 'gunduz';
}

const cihazTemasi = (): Tema => (renkSemasi.oku() === 'dark' ? 'gece' : 'gunduz');
export const useGetCihazTemasi = () => cihazTemasi;

const cozumler: Record<TemaAyari, () => Tema> = {
  cihazaGore: cihazTemasi,
  hepAcik: () => 'gece',
  gunduz: () => 'gunduz',
  otomatik: () => geceMi(),
};

/** What was stored; anything unknown counts as the default. */
export const temaAyariSec = (kayit: string | null): TemaAyari =>
  kayit && Object.hasOwn(cozumler, kayit) ? (kayit as TemaAyari) : temaVarsayilanAyar;

export const temayiCoz = (ayar: TemaAyari): Tema => cozumler[ayar]();

let ilkOkuma: Promise<TemaAyari> | undefined;
let bilinenAyar: TemaAyari | undefined;

/** The stored setting, read once for the whole start. */
export const ilkTemaAyariniOku = () => {
  ilkOkuma ??= cerezCek(temaAyariCerezKey).then((kayit) => {
    bilinenAyar = temaAyariSec(kayit);
    return bilinenAyar;
  });
  return ilkOkuma;
};
/** The theme by that setting, once it has been read. */
export const hazirTema = () => bilinenAyar && temayiCoz(bilinenAyar);

/** A failed write is no matter: the setting holds for this run. */
export function temaAyariniKaydet(ayar: TemaAyari) {
  bilinenAyar = ayar;
  ilkOkuma = Promise.resolve(ayar);
  cerezKaydet(temaAyariCerezKey, ayar).catch(() => {});
}
