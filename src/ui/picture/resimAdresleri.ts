import { resimUrl } from '../../base/config/adresler';
import { ayarlar } from '../../base/config/ayarlar';

export const resimServer = resimUrl;
export const resimCek = (yol: string) => `${resimServer}${yol}`;
/** Shown in the place of a missing portrait, and of any other missing picture. */
export const portreYok = resimCek('/resimler/avatar.png');
export const resimYok = resimCek('/resimler/resimyok.png');

const genislikler = [64, 96, 128, 256, 384];
const EN_GENIS = 640;
const PAY = 30;

/** The address of a copy that is only as wide as the place where it is drawn. */
export function resimOptimize<S>({ width, src }: { width?: number; src: S }): S | string {
  if (typeof src !== 'string' || !src.startsWith(resimServer)) return src;
  const kaynak = src.includes(`${resimServer}/k/resimler`)
    ? src.replace(`${resimServer}/k`, resimServer)
    : src;
  const genislik = (width && genislikler.find((g) => g >= width + PAY)) || EN_GENIS;
  return `${ayarlar.resimBoyutlaUrl}/sig/size:${genislik}/plain/${encodeURIComponent(kaynak)}`;
}
