import { extname } from 'node:path';
import type { Context } from 'hono';
import { durumParcasi } from './durumParcasi';

export type YuklenenDosya = { id: number; yol: string; dosya: File };

const dosyalar = durumParcasi((): YuklenenDosya[] => []);

/** Keeps an uploaded file until the next reset; `tamAdres(istek, yol)` is where the app finds it. */
export function dosyaSakla(dosya: File): YuklenenDosya {
  const id = dosyalar().length + 1;
  const saklanan = { id, yol: `/dosyalar/${id}${extname(dosya.name)}`, dosya };
  dosyalar().push(saklanan);
  return saklanan;
}

export const dosyaBul = (id: number) => dosyalar().find((biri) => biri.id === id);

/** Answers with a kept file, or with the stretch of it that a player asks for. */
export async function dosyaCevabi(c: Context, yol: string) {
  const dosya = dosyalar().find((biri) => biri.yol === yol)?.dosya;
  if (!dosya) return c.notFound();
  const basliklar = {
    'Content-Type': dosya.type || 'application/octet-stream',
    'Accept-Ranges': 'bytes',
  };
  const [, ilk, son] = /^bytes=(\d+)-(\d*)$/.exec(c.req.header('range') ?? '') ?? [];
  if (!ilk) return c.body(await dosya.arrayBuffer(), 200, basliklar);
  const bas = Number(ilk);
  const bitis = Math.min(son ? Number(son) : dosya.size, dosya.size - 1);
  if (bas > bitis) return c.body(null, 416, { 'Content-Range': `bytes */${dosya.size}` });
  return c.body(await dosya.slice(bas, bitis + 1).arrayBuffer(), 206, {
    ...basliklar,
    'Content-Range': `bytes ${bas}-${bitis}/${dosya.size}`,
  });
}
