import { siraYap } from '../siraYap';
import type { Kasa } from './kasaTuru';

// In bytes: some phones keep no more than 2048 under a key.
const PARCA_BOYU = 2000;
const ISARET = '\u0001parca:';

const parcaAnahtari = (anahtar: string, nesil: number, sira: number) =>
  `${anahtar}.${nesil}.${sira}`;

const utf8Boyu = (kod: number) => (kod < 0x80 ? 1 : kod < 0x800 ? 2 : kod < 0x10000 ? 3 : 4);

function parcala(metin: string): string[] {
  const parcalar = [];
  let bas = 0;
  let son = 0;
  let boy = 0;
  // Goes by whole characters: UTF-8 has no half of an emoji.
  for (const harf of metin) {
    const harfBoyu = utf8Boyu(harf.codePointAt(0) ?? 0);
    if (boy + harfBoyu > PARCA_BOYU) {
      parcalar.push(metin.slice(bas, son));
      bas = son;
      boy = 0;
    }
    boy += harfBoyu;
    son += harf.length;
  }
  return [...parcalar, metin.slice(bas)];
}

/** Holds long texts in a store of short ones. */
export function parcaliKasa(depo: Kasa): Kasa {
  // Pieces of two writes must not mix, nor a read fall between them.
  const sirayla = siraYap();

  async function basligiOku(anahtar: string) {
    const deger = await depo.oku(anahtar);
    if (!deger?.startsWith(ISARET)) return { deger, nesil: 0, adet: 0 };
    const [nesil = 0, adet = 0] = deger.slice(ISARET.length).split(':').map(Number);
    return { deger, nesil, adet };
  }

  // What the phone can no longer read must not stand in the way of a new value or of a sign-out.
  const eskiyiOku = (anahtar: string) => basligiOku(anahtar).catch(() => ({ nesil: 0, adet: 0 }));

  async function parcalariSil(anahtar: string, nesil: number, adet: number) {
    for (let i = 0; i < adet; i++) await depo.sil(parcaAnahtari(anahtar, nesil, i));
  }

  return {
    oku: (anahtar) =>
      sirayla(anahtar, async () => {
        const { deger, nesil, adet } = await basligiOku(anahtar);
        if (!adet) return deger;
        const parcalar = [];
        for (let i = 0; i < adet; i++) {
          const parca = await depo.oku(parcaAnahtari(anahtar, nesil, i));
          if (parca === null) return null;
          parcalar.push(parca);
        }
        return parcalar.join('');
      }),

    yaz: (anahtar, deger) =>
      sirayla(anahtar, async () => {
        const eski = await eskiyiOku(anahtar);
        const parcalar = parcala(deger);
        if (parcalar.length === 1 && !deger.startsWith(ISARET)) {
          await depo.yaz(anahtar, deger);
        } else {
          const nesil = eski.nesil + 1;
          for (const [i, parca] of parcalar.entries()) {
            await depo.yaz(parcaAnahtari(anahtar, nesil, i), parca);
          }
          // Last, so that a write cut short leaves the old text whole.
          await depo.yaz(anahtar, `${ISARET}${nesil}:${parcalar.length}`);
        }
        await parcalariSil(anahtar, eski.nesil, eski.adet).catch(() => {});
      }),

    sil: (anahtar) =>
      sirayla(anahtar, async () => {
        const { nesil, adet } = await eskiyiOku(anahtar);
        // The key last: without it nobody would find the pieces that a deletion cut short left.
        await parcalariSil(anahtar, nesil, adet);
        await depo.sil(anahtar);
      }),
  };
}
