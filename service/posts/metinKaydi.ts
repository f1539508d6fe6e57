/*
 * Splits a text into plain strings and marked parts that carry the record of the reader, book or
 * author they name. `metinKaydi` runs `parcala` twice, for the shortened and for the full text,
 * and returns both under one key.
 */
import type { MetinParse, ParseParcasi } from '../../src/records/metinParse';
import { kitapKaydi, yazarKaydi } from '../books/kitapKaydi';
import { kitaplar, yazarlar } from '../books/kitaplar';
import type { Istek } from '../istek';
import { okurKaydi } from '../readers/okurKaydi';
import { okurlar } from '../readers/okurlar';

const KISA = 280;
const UZUN = 700;
const isaretler = /@([\w.]*\w)|\{([^}]+)\}|\*\*([^*]+)\*\*|\*([^*]+)\*|#k:(\d+)|#y:(\d+)|#(\d+)/g;

/** A text with its @readers, books (#k:12), authors (#y:3) and posts (#4); sample texts also hold {books}, **bold** and *slanted* words. */
function parcala(istek: Istek, yazi: string): (string | ParseParcasi)[] {
  const parcalar: (string | ParseParcasi)[] = [];
  let son = 0;
  for (const bulunan of yazi.matchAll(isaretler)) {
    const [hepsi, kadi, kitapAdi, kalin, egik, kitapId, yazarId, gonderiId] = bulunan;
    const okur = okurlar().find((o) => o.kadi === kadi);
    const kitap = kitaplar().find((k) => k.adi === kitapAdi || k.id === Number(kitapId));
    const yazar = yazarlar().find((y) => y.id === Number(yazarId));
    // Groups that took no part are undefined, so `??` moves on to the next kind.
    const parca =
      (okur && { type: 'okurKadiler', item: okurKaydi(istek, okur) }) ??
      (kitap && { type: 'kitapIdler', item: kitapKaydi(istek, kitap) }) ??
      (yazar && { type: 'yazarSeolar', item: yazarKaydi(istek, yazar) }) ??
      (gonderiId && { type: 'gonderiIdler', id: gonderiId }) ??
      (kalin && { type: 'kalin', item: kalin }) ??
      (egik && { type: 'egik', item: egik });
    // An unknown name stays in the text with its signs, because `son` does not move.
    if (!parca) continue;
    parcalar.push(yazi.slice(son, bulunan.index), parca);
    son = bulunan.index + hepsi.length;
  }
  // Marks at either end, or side by side, leave empty strings.
  return [...parcalar, yazi.slice(son)].filter((parca) => parca !== '');
}

/** The short and the full form of a text. */
export function metinKaydi(istek: Istek, yazi: string, key: string): [MetinParse, MetinParse] {
  const uzunMu = yazi.length > UZUN;
  const uzun = { parse: parcala(istek, yazi), key, dolu: 1 };
  const kisa = uzunMu ? yazi.slice(0, yazi.lastIndexOf(' ', UZUN)) : yazi;
  // At most one flag is set: 400 characters give `isKisaKisaltma` with the text uncut, 900 give
  // `isUzunKisaltma`.
  return [
    {
      ...uzun,
      parse: parcala(istek, kisa),
      isUzunKisaltma: uzunMu,
      isKisaKisaltma: !uzunMu && yazi.length > KISA,
    },
    uzun,
  ];
}
