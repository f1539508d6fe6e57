/*
 * Tries parcaliKasa on a store in memory that refuses long values and can be made to fail. Each
 * test gets a new store, along with its raw entries and the number of writes it still allows, so
 * it can look at what is left behind and break a write off halfway.
 */
import type { Kasa } from './kasaTuru';
import { parcaliKasa } from './parcaliKasa';

/**
 * In bytes, not characters, which is why the store measures with Buffer.byteLength.
 */
const SINIR = 2048;

/** A phone's store: short values only, and it can fail. */
function telefonKasasi() {
  const kayitlar = new Map<string, string>();
  const durum = { kalanYazma: Number.POSITIVE_INFINITY };
  const kasa: Kasa = {
    oku: async (anahtar) => kayitlar.get(anahtar) ?? null,
    yaz: async (anahtar, deger) => {
      if (Buffer.byteLength(deger) > SINIR) throw new Error('Value too long');
      if (durum.kalanYazma-- <= 0) throw new Error('No room');
      kayitlar.set(anahtar, deger);
    },
    sil: async (anahtar) => {
      kayitlar.delete(anahtar);
    },
  };
  return { kasa: parcaliKasa(kasa), kayitlar, durum };
}

/**
 * 100,000 characters but 150,000 bytes, since ş takes two in UTF-8. At 600 characters a piece that
 * makes 167 pieces.
 */
const uzun = (harf: string) => `${harf}ş`.repeat(50_000);

test('a draft of 100,000 characters comes back whole, and leaves nothing when it goes', async () => {
  const { kasa, kayitlar } = telefonKasasi();
  await kasa.yaz('taslak', uzun('a'));
  expect(await kasa.oku('taslak')).toBe(uzun('a'));
  await kasa.yaz('taslak', 'kısa');
  // The raw entries show that the 167 old pieces went when the short text took their place.
  expect([...kayitlar]).toEqual([['taslak', 'kısa']]);
  await kasa.sil('taslak');
  expect(kayitlar.size).toBe(0);
});

test('a write that breaks off leaves the text before it', async () => {
  const { kasa, durum } = telefonKasasi();
  await kasa.yaz('taslak', uzun('a'));
  // Three pieces of the new text get in and the fourth write fails. The entry under taslak is
  // written last, so it still points to the old pieces.
  durum.kalanYazma = 3;
  await expect(kasa.yaz('taslak', uzun('b'))).rejects.toThrow('No room');
  expect(await kasa.oku('taslak')).toBe(uzun('a'));
});

test('of two writes at once the later one stays, unmixed', async () => {
  const { kasa } = telefonKasasi();
  // The second write starts before the first has ended, so it has to wait its turn under the same
  // key.
  await Promise.all([kasa.yaz('taslak', uzun('a')), kasa.yaz('taslak', uzun('b'))]);
  expect(await kasa.oku('taslak')).toBe(uzun('b'));
});
