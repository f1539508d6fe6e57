/*
 * Checks a draft's life without any view: opening, text put in front, sending and storing. The
 * store is read asynchronously, so a test that calls the draft before `bekle` acts while the
 * earlier text is still unknown. Both the text in memory and what reaches the store are compared.
 */
import { dbGetItem, dbSetItem } from '../base/db';
import { kasa } from '../base/platform/kasa';
import { yaziTaslagi } from './yaziTaslagi';

const bekle = () => new Promise((coz) => setTimeout(coz, 20));
/**
 * Drafts stay in a map for the whole run, so each one opened needs a key of its own.
 */
let no = 0;
/** A field whose draft has just been asked for. */
const ac = async (eski: unknown = '') => {
  no++;
  if (eski) await dbSetItem(`t${no}`, eski);
  return { taslak: yaziTaslagi(`t${no}`), saklanan: () => dbGetItem(`t${no}`) };
};
afterEach(() => jest.restoreAllMocks());

const acilislar: [durum: string, eski: string, verilen: string, yazilan: string, sonuc: string][] =
  [
    ['nothing', '', '', '', ''],
    ['a draft', 'dün', '', '', 'dün'],
    ['a draft, over a text handed over', 'dün', '@can ', '', 'dün'],
    ['a draft, then what was typed by then', 'dün', '', 'bugün', 'dün bugün'],
    ['the same, with a text handed over', 'dün', '@can ', '@can bugün', 'dün bugün'],
    ['a text handed over', '', '@can ', '', '@can '],
  ];
test.each(acilislar)('it opens with %s', async (_durum, eski, verilen, yazilan, sonuc) => {
  const { taslak, saklanan } = await ac(eski);
  taslak.basla(verilen);
  if (yazilan) taslak.yaz(yazilan);
  await bekle();
  expect(taslak.oku()).toBe(sonuc);
  // A text that was only handed over is no draft, so nothing may be stored for it.
  expect(await saklanan()).toBe(sonuc === verilen ? null : sonuc);
});

test('each name put in front takes the place of the last one, and no word is lost', async () => {
  const { taslak } = await ac();
  await bekle();
  taslak.basla('@can ');
  taslak.oneKoy('@ece ');
  expect(taslak.oku()).toBe('@ece ');
  taslak.yaz('@ece merhaba');
  taslak.oneKoy('@can ');
  taslak.oneKoy('@can ');
  expect(taslak.oku()).toBe('@can merhaba');
  taslak.yaz('@canan merhaba');
  taslak.oneKoy('@ece ');
  expect(taslak.oku()).toBe('@ece @canan merhaba');
  // The field holds typed words, so this must change nothing.
  taslak.basla('@can ');
  expect(taslak.oku()).toBe('@ece @canan merhaba');
});

test('the same words, written once more after they have arrived, are new', async () => {
  const { taslak, saklanan } = await ac();
  taslak.yaz('Teşekkürler');
  await taslak.yolla(async () => ({ cevapsiz: 1 }));
  // The second attempt is refused, but the first was never answered: its mark has to come back.
  await taslak.yolla(async () => ({ hata: 1, cevapsiz: undefined }));
  expect(taslak.ulasmisMi(taslak.oku())).toBe(true);
  await bekle();
  // The app may end before the answer.
  const { taslak: sonraki } = await ac(await saklanan());
  await bekle();
  expect(sonraki.ulasmisMi(sonraki.oku())).toBe(true);
  // An arrival clears the mark, so the same words typed next are a new text.
  taslak.gonderildi('Teşekkürler');
  taslak.yaz('Teşekkürler');
  expect(taslak.ulasmisMi(taslak.oku())).toBe(false);
});

test('a sent text leaves no draft, however slow the store is', async () => {
  const { taslak, saklanan } = await ac();
  await bekle();
  const yaz = kasa.yaz;
  jest.spyOn(kasa, 'yaz').mockImplementation(async (...degerler) => {
    await bekle();
    return yaz(...degerler);
  });
  taslak.yaz('m');
  await Promise.resolve();
  taslak.yaz('merhaba');
  taslak.gonderildi('merhaba');
  // Writes are held back by one wait each, so the store is read only after two.
  await bekle();
  await bekle();
  expect(await saklanan()).toBeNull();
});
