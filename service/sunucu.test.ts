/** @jest-environment node */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { io } from 'socket.io-client';
import { ozellikleriTopla } from './ozellikler';
import { sunucuBaslat } from './sunucu';
import { yayin } from './yayin';

type Cevap = Record<string, unknown> & { _sonuc?: Record<string, unknown> };
type Satir = { id: number; renderTuru: string; isTakip?: number; uyeSayisi?: number };

let adres = '';
let kapat: () => Promise<void>;
beforeAll(async () => {
  const servis = await sunucuBaslat({ port: 0 });
  adres = `http://127.0.0.1:${servis.port}`;
  kapat = servis.kapat;
});
afterAll(() => kapat());
beforeEach(() => gonder('_control/reset'));

const gonder = (yol: string, govde: object = {}) =>
  fetch(`${adres}/${yol}`, { method: 'POST', body: JSON.stringify(govde) });
const al = async (yol: string, headers: Record<string, string> = {}): Promise<Cevap> =>
  (await fetch(`${adres}/${yol}`, { headers })).json();
const ayse = { 'Q-OTURUM-KODU': 'ornek-ayse' };

test('the payload travels where the header asks for it', async () => {
  const yeni = await al('v2/hesap/uye-bilgileri', { ...ayse, 'Api-V2': '1' });
  expect(yeni).toMatchObject({ bilgi: 1, _sonuc: { uye: { kadi: 'ayse' } } });
  const eski = await al('v2/hesap/uye-bilgileri', ayse);
  expect(eski).toMatchObject({ bilgi: 1, uye: { kadi: 'ayse' } });
});

test('an unknown sign-in is a visitor, who is sent to sign in before a press counts', async () => {
  const kimse = { 'Q-OTURUM-KODU': 'ornek-kimse' };
  expect((await al('v2/hesap/uye-bilgileri', kimse)).uye).not.toHaveProperty('id');
  expect(await al('gonderi_begen?id=1&islem=begen', kimse)).toMatchObject({
    hata: 1,
    hataTuru: 'oturum',
  });
});

test.each(['v2/kitaplar/genel-bakis', 'v2/okurlar/genel-bakis', 'v2/yazarlar/genel-bakis'])(
  '%s ends where it says, with each row once',
  async (yol) => {
    const ilk = await al(yol);
    const satirlar: Satir[] = [];
    for (let sayfa = 1; sayfa <= Number(ilk.toplamSayfa); sayfa += 1) {
      satirlar.push(...((await al(`${yol}?sayfa=${sayfa}`)).gonderiler as Satir[]));
    }
    expect(satirlar).toHaveLength(Number(ilk.toplamicerik));
    const anahtarlar = satirlar.flatMap((s) => (s.id ? [`${s.renderTuru}-${s.id}`] : []));
    expect(new Set(anahtarlar).size).toBe(anahtarlar.length);
    const sonrasi = await al(`${yol}?sayfa=${Number(ilk.toplamSayfa) + 1}`);
    expect(sonrasi).toMatchObject({ bilgi: 1, gonderiler: [] });
  },
);

test('a press is kept, counted and taken back', async () => {
  const oku = async () => ((await al('v2/konular/liste', ayse)).gonderiler as Satir[])[1];
  const once = await oku();
  await al('konuTakipEt?id=2', ayse);
  expect(await oku()).toMatchObject({ isTakip: 1, uyeSayisi: Number(once?.uyeSayisi) + 1 });
  await al('konuTakipEt?id=2', ayse);
  expect(await oku()).toEqual(once);
});

test('a dot that was seen is known on the next phone, the others as unseen', async () => {
  const yolla = async (yol: string, alan: Record<string, string>) =>
    (
      await fetch(`${adres}/v2/uyeler/noktalar/${yol}`, {
        method: 'POST',
        headers: ayse,
        body: new URLSearchParams(alan),
      })
    ).json();
  await yolla('ekle', { nokta: 'a' });
  expect(await yolla('cek', { noktalar: 'a,b' })).toMatchObject({ dizi: { a: 1, b: 0 } });
});

test('a like that is sent twice counts once', async () => {
  const begen = () => al('gonderi_begen?id=1&islem=begen', ayse);
  const ilk = await begen();
  expect(ilk).toMatchObject({ gonderi: { 1: { id: 1, buton: { begeni: 1 } } } });
  expect(await begen()).toEqual(ilk);
});

test('a fault comes as often as asked for, and a reset ends it', async () => {
  const yol = 'sayilariYenile';
  await gonder('_control/reply', { path: yol, times: 2, status: 502, text: 'Bad gateway' });
  expect((await fetch(`${adres}/${yol}`)).status).toBe(502);
  await gonder('_control/reset');
  expect(await al(yol)).toMatchObject({ bilgi: 1 });
  await gonder('_control/reply', { path: yol, drop: true });
  await expect(fetch(`${adres}/${yol}`, { method: 'POST', body: 'a=1' })).rejects.toThrow();
  expect(await al(yol)).toMatchObject({ bilgi: 1 });
  const istekler = await (await fetch(`${adres}/_control/requests`)).json();
  expect(istekler).toHaveLength(3);
});

test('every picture of the lists can be drawn, also through the resize address', async () => {
  const metin = JSON.stringify([
    await al('v2/kitaplar/genel-bakis?sayfa=1'),
    await al('v2/kitaplar/genel-bakis?sayfa=3'),
    await al('v2/okurlar/genel-bakis'),
  ]);
  const resimler = [...new Set(metin.match(/http[^"]+\.svg/g))];
  expect(resimler.length).toBeGreaterThan(40);
  const durumlar = await Promise.all(
    resimler.map(
      async (r) => (await fetch(`${adres}/sig/size:96/plain/${encodeURIComponent(r)}`)).status,
    ),
  );
  expect(new Set(durumlar)).toEqual(new Set([200]));
});

test('a path that two features answer stops the start with its name', () => {
  const kok = mkdtempSync(join(tmpdir(), 'ozellik-'));
  for (const ad of ['bir', 'iki']) {
    mkdirSync(join(kok, ad));
    writeFileSync(join(kok, ad, 'yol.ts'), 'module.exports = { yollar: { kitapOku() {} } };');
  }
  expect(() => ozellikleriTopla(kok)).toThrow(/"kitapOku".*bir.*iki/);
  rmSync(kok, { recursive: true });
});

test('an uploaded picture is served until the next reset, also in parts', async () => {
  const form = new FormData();
  form.append('resimadresi', new File(['0123456789'], 'kapak.png', { type: 'image/png' }));
  const cevap = await fetch(`${adres}/resimYukle`, { method: 'POST', body: form });
  const { url } = (await cevap.json()).resim;
  const resim = await fetch(`${adres}/sig/size:96/plain/${encodeURIComponent(url)}`);
  expect(resim.headers.get('content-type')).toBe('image/png');
  expect(await resim.text()).toBe('0123456789');
  const parca = await fetch(url, { headers: { Range: 'bytes=4-' } });
  expect([parca.status, await parca.text()]).toEqual([206, '456789']);
  await gonder('_control/reset');
  expect((await fetch(url)).status).toBe(404);
});

test('a socket event for a member reaches that member alone, and a false sign-in nothing', async () => {
  const baglan = (auth: object) => io(adres, { auth, forceNew: true, reconnection: false });
  const baglandi = (soket: ReturnType<typeof baglan>) =>
    new Promise((bitti) => soket.once('connect', () => bitti(true)).once('connect_error', bitti));
  const soketler = [
    baglan({ token: 'ornek-ayse', uyeId: 1 }),
    baglan({ token: 'ornek-mehmet', uyeId: 2 }),
    baglan({ token: 'ornek-mehmet', uyeId: 1 }),
  ];
  const sonuclar = await Promise.all(soketler.map(baglandi));
  expect(sonuclar).toEqual([true, true, expect.any(Error)]);
  const gelenler: string[] = [];
  const hepsi = soketler.slice(0, 2).map(
    (soket, sira) =>
      new Promise<void>((bitti) => {
        soket.on('deneme', (yazi) => gelenler.push(`${sira} ${yazi}`));
        soket.on('son', bitti);
      }),
  );
  yayin.uyeye(1, 'deneme', 'merhaba');
  yayin.herkese('son');
  await Promise.all(hepsi);
  expect(gelenler).toEqual(['0 merhaba']);
  for (const soket of soketler) soket.close();
});
