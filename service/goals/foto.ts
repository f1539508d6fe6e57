/*
 * Draws a member's yearly picture and plays out the wait for it. The first request stores a start
 * time; later ones are measured against it, and the address of the picture is given only once
 * YAPIM_SURESI has passed.
 */
import { gonderiResmi } from '../cizim/digerleri';
import { okurPortresi } from '../cizim/portre';
import { svg, yerlestir } from '../cizim/svg';
import { durumParcasi } from '../durumParcasi';
import { girisli, tamAdres, type Yollar } from '../istek';
import type { Resimler } from '../ozellikler';
import { okurBul } from '../readers/okurlar';

/** Milliseconds. */
const YAPIM_SURESI = 5000;

/** When each member asked for their picture. */
const baslananlar = durumParcasi(() => new Map<number, number>());

export const resimler: Resimler = {
  yillikFotolar: (id) => {
    const okur = okurBul(id);
    const oda = yerlestir([0, 0, 800, 800], '0 0 800 600', gonderiResmi(id * 3 + 1));
    // Drawn over the room and under the portrait, leaving a margin of 14 at the left, top and
    // right.
    const cerceve = '<rect x="282" y="236" width="236" height="270" rx="6" fill="#fffaf0"/>';
    const yuz =
      okur && yerlestir([296, 250, 208, 208], '0 0 200 200', okurPortresi(okur.gorunus, id));
    return okur && svg(800, 800, `${oda}<g transform="rotate(-3 400 370)">${cerceve}${yuz}</g>`);
  },
};

export const yollar: Yollar = {
  'v2/yillik-okuma-fotosu/istek': girisli((istek) => {
    const id = Number(istek.alanlar.debugUyeId) || istek.uye.id;
    // A start already stored is kept, so asking again does not restart the wait: asks at 0 and
    // 3000 ms get no fotoUrl, one at 6000 does.
    const baslangic = baslananlar().get(id) ?? Date.now();
    baslananlar().set(id, baslangic);
    if (Date.now() - baslangic < YAPIM_SURESI) return { isTamam: 1 };
    return { isTamam: 1, fotoUrl: tamAdres(istek, `/resimler/yillikFotolar/${id}.svg`) };
  }),
  'v2/yillik-okuma-fotosu/sifirla': girisli(({ alanlar }) => {
    baslananlar().delete(Number(alanlar.uyeId));
    return { bilgiMesaji: 'İstek sıfırlandı.' };
  }),
};
