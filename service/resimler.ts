import {
  afis,
  gonderiResmi,
  kapakResmi,
  kisiResmi,
  konuResmi,
  logo,
  resimYok,
} from './cizim/digerleri';
import { kapakCiz } from './cizim/kapak';
import { okurPortresi, yazarPortresi } from './cizim/portre';
import { type Depo, kitapBul } from './depo';

type Ciz = (depo: Depo, id: number) => string | undefined;

function kitapKapagi(depo: Depo, id: number) {
  const kitap = kitapBul(depo, id);
  const baski = kitap?.baskilar.find((biri) => biri.id === id);
  if (!kitap || !baski) return undefined;
  const { adi, dil, sahne, yazar } = kitap;
  return kapakCiz({ id, adi, dil, sahne, yazar: yazar?.adi ?? '', yayinevi: baski.yayinevi });
}

const cizimler: Record<string, Ciz> = {
  kitaplar: kitapKapagi,
  yazarlar: ({ yazarlar }, id) => {
    const yazar = yazarlar.find((biri) => biri.id === id);
    return yazar && yazarPortresi(yazar.kilik, id);
  },
  okurlar: ({ okurlar }, id) => {
    const okur = okurlar.find((biri) => biri.id === id);
    return okur && okurPortresi(okur.gorunus, id);
  },
  konular: ({ konular }, id) => {
    const konu = konular.find((biri) => biri.id === id);
    return konu && konuResmi(konu.simge, id);
  },
  kapaklar: (_depo, id) => kapakResmi(id),
  gonderiler: (_depo, id) => gonderiResmi(id),
};

/** The picture at a path, or nothing: covers and portraits are drawn from their records. */
export function resimCiz(depo: Depo, yol: string): string | undefined {
  const [, tur = '', id] = /^\/resimler\/([a-z]+)\/(\d+)\.svg$/.exec(yol) ?? [];
  if (Object.hasOwn(cizimler, tur)) return cizimler[tur]?.(depo, Number(id));
  if (yol === '/resimler/afis.svg') return afis();
  if (yol === '/resimler/avatar.png') return kisiResmi();
  if (yol === '/resimler/resimyok.png') return resimYok();
  if (/^\/resimler\/.*ask-tile3\.jpg$/.test(yol)) return kapakResmi(1);
  if (yol.startsWith('/logo/')) return logo(yol.includes('_dark') ? '#fff' : '#111');
  return undefined;
}
