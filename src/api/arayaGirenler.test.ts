/*
 * Checks that a reply can't undo what was changed on the phone while it was on its way. The tests
 * publish changes, take a function from arayaGirenler at the point where a request would leave,
 * and lay it over a made-up reply; the last one does the same with a degisimGunlugu of its own.
 * Nothing here empties the queue of published changes between tests, so each test uses records of
 * its own.
 */
import { gidenIslem } from '../base/gidenIslem';
import { arayaGirenler, degisimGunlugu } from './arayaGirenler';
import { kayitOkuyucu } from './kayitOkuyucu';
import { useSetDataDegisim } from './useSetDataDegisim';

test('a reply that was asked for before a press does not take it back', () => {
  const yayinla = useSetDataDegisim();
  const gonderi = { id: 1, begeniSayisi: 4, renderTuru: 'gonderi' };
  const yorum = { id: '7', begeniSayisi: 0 };
  const cevap = { bilgi: 1, gonderi, yorum, gonderiler: [gonderi, { id: 2 }] };
  yayinla('gonderi', { id: 1, begeniSayisi: 9 });
  const guncelle = arayaGirenler();
  // The 9 was published before the function was taken, so the reply is expected to know of it.
  // With nothing to lay over, the very same object comes back.
  expect(guncelle(cevap)).toBe(cevap);
  yayinla('gonderi', { id: '1', begeniSayisi: 5 });
  yayinla('gonderiYorum', { id: '7', begeniSayisi: 1 });
  expect(guncelle(cevap)).toMatchObject({
    gonderi: { begeniSayisi: 5 },
    yorum: { begeniSayisi: 1 },
    gonderiler: [{ begeniSayisi: 5 }, { id: 2 }],
  });
});

test('nor does one that left while the service had not heard of the press', async () => {
  const yayinla = useSetDataDegisim();
  let ogrendi = () => {};
  const islem = gidenIslem('konuTakipEt 3', true, () => {
    yayinla('konu', { id: 3, isTakip: true });
    return new Promise<void>((coz) => {
      ogrendi = coz;
    });
  });
  // The pause lets the range that aralikYap opened for this work close. The kitapSayisi of 1
  // published next falls outside it, which is why the reply's 2 stands below while isTakip is put
  // back to true.
  await Promise.resolve();
  yayinla('konu', { id: 3, kitapSayisi: 1 });
  const guncelle = arayaGirenler();
  ogrendi();
  await islem;
  const cevap = { konu: { id: 3, isTakip: 0, kitapSayisi: 2 } };
  expect(guncelle(cevap)).toEqual({ konu: { id: 3, isTakip: true, kitapSayisi: 2 } });
  // Once the work has ended, a request that leaves now gets an answer that knows of the press, so
  // its 0 is left alone.
  expect(arayaGirenler()(cevap)).toBe(cevap);
});

test('nor when the same thing was pressed twice, and only the first press has arrived', async () => {
  const yayinla = useSetDataDegisim();
  const ogrendi: (() => void)[] = [];
  const bas = (isKucultuldu: number) =>
    gidenIslem('yorumKucult 9', true, () => {
      yayinla('gonderiYorum', { id: 9, isKucultuldu });
      return new Promise<void>((coz) => ogrendi.push(coz));
    });
  const ilk = bas(1);
  await Promise.resolve();
  void bas(0);
  await Promise.resolve();
  // Only the first press is answered. The second is still under way when the function is taken, so
  // its 0 has to cover the 1 in the reply.
  ogrendi[0]?.();
  await ilk;
  expect(arayaGirenler()({ yorum: { id: 9, isKucultuldu: 1 } })).toEqual({
    yorum: { id: 9, isKucultuldu: 0 },
  });
});

test('of two readings after presses without an answer, the later one has the last word', async () => {
  const yayinla = useSetDataDegisim();
  const gelenler: ((cevap: object) => void)[] = [];
  const apiGet = () => new Promise((coz) => gelenler.push(coz));
  const oku = () => kayitOkuyucu(apiGet as never, yayinla)('kitap', 'kitapCek', { id: 6 });
  const guncelle = arayaGirenler();
  const ilk = oku();
  for (const takipDurum of [1, 0]) yayinla('kitap', { id: '6', takipDurum });
  const ikinci = oku();
  for (const gelen of gelenler) gelen({ kitap: { id: 6, takipDurum: 1 } });
  await Promise.all([ilk, ikinci]);
  // Changes are laid over in the order of the queue, so a 1 here can only come from something
  // published after the press that set 0: what the later reading brought.
  expect(guncelle({ kitap: { id: 6, takipDurum: 0 } })).toEqual({
    kitap: { id: 6, takipDurum: 1 },
  });
});

test('the newer roads, conversations and own stories are no exception', () => {
  const yayinla = useSetDataDegisim();
  const guncelle = arayaGirenler();
  yayinla('konusma', { konusmaid: 4, sessiz: 1 });
  yayinla('benimHikayem', { id: 5, yayinda: 1 });
  const konusma = { konusmaid: '4', sessiz: 0 };
  // The reply has the id as text and the change has it as a number. They match, and the merged
  // record takes the form of the change, hence 4 and not '4'.
  expect(guncelle({ _sonuc: { konusma }, itemim: { id: 5 } })).toEqual({
    _sonuc: { konusma: { konusmaid: 4, sessiz: 1 } },
    itemim: { id: 5, yayinda: 1 },
  });
});

test('what no record is published for stands the same way', () => {
  const { yaz, arayaGirenler: sor } = degisimGunlugu<number[]>();
  const ilk = sor();
  yaz((liste) => liste.filter((id) => id !== 2));
  const ikinci = sor();
  yaz((liste) => [...liste, 4]);
  // The first function was taken before both changes and applies both: 1, 2, 3 loses the 2 and
  // gains the 4. The second applies only the addition, the third nothing.
  expect([ilk([1, 2, 3]), ikinci([1, 3]), sor()([1, 3, 4])]).toEqual([
    [1, 3, 4],
    [1, 3, 4],
    [1, 3, 4],
  ]);
});
