import type { Kasa } from './kasaTuru';

// Some phones keep no more than 2048 bytes under a key; a character takes up to three.
const PARCA_BOYU = 600;
const ISARET = '\u0001parca:';

const parcaAnahtari = (anahtar: string, nesil: number, sira: number) =>
  `${anahtar}.${nesil}.${sira}`;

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
        const eski = await basligiOku(anahtar);
        if (deger.length <= PARCA_BOYU && !deger.startsWith(ISARET)) {
          await depo.yaz(anahtar, deger);
        } else {
          const nesil = eski.nesil + 1;
          const adet = Math.max(1, Math.ceil(deger.length / PARCA_BOYU));
          for (let i = 0; i < adet; i++) {
            const parca = deger.slice(i * PARCA_BOYU, (i + 1) * PARCA_BOYU);
            await depo.yaz(parcaAnahtari(anahtar, nesil, i), parca);
          }
          // Last, so that a write cut short leaves the old text whole.
          await depo.yaz(anahtar, `${ISARET}${nesil}:${adet}`);
        }
        await parcalariSil(anahtar, eski.nesil, eski.adet).catch(() => {});
      }),

    sil: (anahtar) =>
      sirayla(anahtar, async () => {
        const { nesil, adet } = await basligiOku(anahtar);
        await depo.sil(anahtar);
        await parcalariSil(anahtar, nesil, adet);
      }),
  };
}
