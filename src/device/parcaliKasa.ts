import type { Kasa } from './kasaTuru';

// Some phones keep no more than 2048 bytes under a key; a character takes up to three.
const PARCA_BOYU = 600;
const ISARET = '\u0001parca:';

const parcaAnahtari = (anahtar: string, nesil: number, sira: number) =>
  `${anahtar}.${nesil}.${sira}`;

function parcala(metin: string): string[] {
  const parcalar = [];
  for (let bas = 0; bas < metin.length; ) {
    let son = bas + PARCA_BOYU;
    // The store writes UTF-8, which has no half of an emoji.
    if (/[\uD800-\uDBFF]/.test(metin.charAt(son - 1))) son--;
    parcalar.push(metin.slice(bas, son));
    bas = son;
  }
  return parcalar;
}

/** Holds long texts in a store of short ones. */
export function parcaliKasa(depo: Kasa): Kasa {
  const isler = new Map<string, Promise<unknown>>();

  // Pieces of two writes must not mix, nor a read fall between them.
  function sirayla<T>(anahtar: string, is: () => Promise<T>): Promise<T> {
    const sonuc = (isler.get(anahtar) ?? Promise.resolve()).then(is, is);
    isler.set(anahtar, sonuc);
    const bitti = () => {
      if (isler.get(anahtar) === sonuc) isler.delete(anahtar);
    };
    sonuc.then(bitti, bitti);
    return sonuc;
  }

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
        if (deger.length <= PARCA_BOYU && !deger.startsWith(ISARET)) {
          await depo.yaz(anahtar, deger);
        } else {
          const nesil = eski.nesil + 1;
          const parcalar = parcala(deger);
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
