/*
 * Runs parcaliKasa on a store in memory that limits the size of a value, can stop working after a
 * set number of changes, and can hold values that fail to be read. The tests write, read and
 * delete through the pieces, then look at the text that comes back and at what is left in the
 * store.
 */
import { parcaliKasa } from './parcaliKasa';

/** Keeps bytes as a phone does: at most 2048 under a key. */
function telefonDeposu() {
  const kayitlar = new Map<string, Buffer>();
  // The number of writes and deletions after which the app is killed.
  let omur = Number.POSITIVE_INFINITY;
  // Writes and deletions pass through here, reads do not. After omurVer(3) three changes succeed
  // and each later one throws, until a new number is set.
  const isle = (is: () => void) => {
    if (omur-- <= 0) throw new Error('killed');
    is();
  };
  return {
    kayitlar,
    omurVer: (sayi: number) => {
      omur = sayi;
    },
    oku: async (anahtar: string) => {
      // A record of no bytes plays the part of a value that the phone cannot decrypt.
      if (kayitlar.get(anahtar)?.length === 0) throw new Error('cannot decrypt');
      return kayitlar.get(anahtar)?.toString('utf8') ?? null;
    },
    yaz: async (anahtar: string, deger: string) =>
      isle(() => {
        // Measured in bytes, as the limit is. Encoding also spoils half an emoji, so a cut in the
        // wrong place would show when the text is read back.
        const baytlar = Buffer.from(deger, 'utf8');
        if (baytlar.length > 2048) throw new Error('too long');
        kayitlar.set(anahtar, baytlar);
      }),
    sil: async (anahtar: string) => isle(() => kayitlar.delete(anahtar)),
  };
}

/**
 * 31 characters but 34 bytes each time, so 112,200 bytes in all: 57 pieces.
 */
const UZUN = 'Uzun bir taslağın ilk cümlesi. '.repeat(3300);

/**
 * The single "a" puts the four-byte emoji out of step with the 2000-byte pieces: 499 of them make
 * 1997 bytes, and the next one must go whole into the next piece.
 */
const metinler: [ad: string, metin: string][] = [
  ['a word', 'gece'],
  ['100 KB', UZUN],
  ['letters of three bytes', '…'.repeat(5000)],
  ['emoji, which a cut may split', `a${'📚'.repeat(2000)}`],
  ['a text that looks like the mark of a long one', '\u0001parca:1:9'],
];

test.each(metinler)(
  '%s comes back whole, also after another text, and leaves nothing',
  async (_ad, metin) => {
    const depo = telefonDeposu();
    const kasa = parcaliKasa(depo);
    await kasa.yaz('taslak', UZUN);
    await kasa.yaz('taslak', metin);
    expect(await kasa.oku('taslak')).toBe(metin);
    await kasa.sil('taslak');
    expect(await kasa.oku('taslak')).toBeNull();
    expect(depo.kayitlar.size).toBe(0);
  },
);

test('an app killed in the middle of a write keeps the old text or the new one, whole', async () => {
  const yeni = UZUN.toUpperCase().slice(0, 3000);
  // The new text takes five changes: two pieces, the mark, then two deletions of old pieces. With
  // 0 to 2 allowed the mark is never written and the old text stands; from 3 on the new one does,
  // as a failed clean-up is ignored.
  for (let omur = 0; omur < 12; omur++) {
    const depo = telefonDeposu();
    await parcaliKasa(depo).yaz('taslak', UZUN.slice(0, 2000));
    depo.omurVer(omur);
    const yazildi = await parcaliKasa(depo)
      .yaz('taslak', yeni)
      .then(
        () => true,
        () => false,
      );
    // A new parcaliKasa on the same store, as after a restart: only what was stored can help it.
    expect(await parcaliKasa(depo).oku('taslak')).toBe(yazildi ? yeni : UZUN.slice(0, 2000));
  }
});

test('a deletion cut short can be finished', async () => {
  const depo = telefonDeposu();
  const kasa = parcaliKasa(depo);
  await kasa.yaz('taslak', UZUN);
  // Three of the 57 pieces go and the fourth deletion throws. The mark is still there, so the text
  // reads as null and the next deletion can find the rest.
  depo.omurVer(3);
  await expect(kasa.sil('taslak')).rejects.toThrow();
  depo.omurVer(Number.POSITIVE_INFINITY);
  expect(await kasa.oku('taslak')).toBeNull();
  await kasa.sil('taslak');
  expect(depo.kayitlar.size).toBe(0);
});

test('writes and reads of one key that overlap keep their order', async () => {
  const kasa = parcaliKasa(telefonDeposu());
  // Nothing is awaited between the calls, so the queue alone keeps the order: the read must see
  // the second write and not the third.
  const [, , arada] = await Promise.all([
    kasa.yaz('taslak', 'a'.repeat(5000)),
    kasa.yaz('taslak', 'b'.repeat(4000)),
    kasa.oku('taslak'),
    kasa.yaz('taslak', 'c'.repeat(3000)),
  ]);
  expect(arada).toBe('b'.repeat(4000));
  expect(await kasa.oku('taslak')).toBe('c'.repeat(3000));
});

test('a value that the phone can no longer read can be replaced and deleted', async () => {
  const depo = telefonDeposu();
  const kasa = parcaliKasa(depo);
  // Reading passes the error on, while writing and deleting treat the unreadable value as one
  // without pieces and go on.
  depo.kayitlar.set('oturumkodu', Buffer.alloc(0));
  await expect(kasa.oku('oturumkodu')).rejects.toThrow();
  await kasa.yaz('oturumkodu', 'yeni');
  expect(await kasa.oku('oturumkodu')).toBe('yeni');
  depo.kayitlar.set('oturumkodu', Buffer.alloc(0));
  await kasa.sil('oturumkodu');
  expect(depo.kayitlar.size).toBe(0);
});
