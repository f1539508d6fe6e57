import { readFileSync } from 'node:fs';
import type { Server as HttpServer, IncomingMessage } from 'node:http';
import { join } from 'node:path';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import { denetimYap } from './denetim';
import { dosyaCevabi } from './dosyalar';
import { herSeyiUnut } from './durumParcasi';
import { bulunamadi, dilde, type Isleyici, type Istek } from './istek';
import { ozellikleriTopla } from './ozellikler';
import { oturumOkuru } from './readers/okurlar';
import { resimCiz } from './resimler';
import { yayiniBaslat } from './yayin';

const sitesi = (baslik: string) =>
  `<!doctype html><meta charset="utf-8"><title>${baslik}</title><h1>${baslik}</h1>`;
const sitePages: Record<string, string> = {
  hakkinda: 'Hakkında',
  reklamlar: 'Reklamlar',
  y: 'Yönetim',
};

async function govdeOku(c: Context) {
  if (c.req.method !== 'POST') return { alanlar: [] as [string, string][], dosyalar: [] };
  if (c.req.header('content-type')?.includes('json')) {
    const govde: object = await c.req.json().catch(() => ({}));
    return {
      alanlar: Object.entries(govde).map(([ad, d]): [string, string] => [ad, String(d)]),
      dosyalar: [],
    };
  }
  const form = await c.req.formData().catch(() => new FormData());
  const girisler = [...form.entries()];
  return {
    alanlar: girisler.filter((g): g is [string, string] => typeof g[1] === 'string'),
    dosyalar: girisler.filter((g): g is [string, File] => typeof g[1] !== 'string'),
  };
}

const gelen = (c: Context) => (c.env as { incoming?: IncomingMessage }).incoming;
const yerelMi = (c: Context) => /^(::1|(::ffff:)?127\.)/.test(gelen(c)?.socket.remoteAddress ?? '');

type Ayarlar = {
  /** 0 takes any that is free. */
  port: number;
  /** A built preview to serve beside the replies. */
  statik?: string;
  /** The address of a running preview, to show in a phone's frame. */
  cerceve?: string;
};

/** Starts the local service; the real one answers the same requests. */
export async function sunucuBaslat({ port, statik, cerceve }: Ayarlar) {
  const { yollar, olaylar, resimler, basla } = ozellikleriTopla();
  const sifirla = () => {
    herSeyiUnut();
    basla();
  };
  sifirla();
  const denetim = denetimYap(sifirla);

  const cevapla = async (c: Context, isleyici?: Isleyici) => {
    const yol = c.req.path.slice(1);
    const { alanlar, dosyalar } = await govdeOku(c);
    const query = c.req.query();
    const headers = c.req.header();
    denetim.kaydet({
      method: c.req.method,
      path: yol,
      query,
      headers,
      body: alanlar,
      files: dosyalar.map(([field, { name, size }]) => ({ field, name, size })),
      time: Date.now(),
    });
    const ariza = denetim.arizaAl(yol);
    if (ariza?.delay) await new Promise((bitti) => setTimeout(bitti, ariza.delay));
    if (ariza?.hold) await denetim.birakilinca();
    if (ariza?.drop) {
      gelen(c)?.socket.destroy();
      return c.body(null);
    }
    if (ariza && (ariza.text !== undefined || ariza.body !== undefined || ariza.status)) {
      const metin = ariza.text ?? JSON.stringify(ariza.body ?? { hata: 1 });
      return c.body(metin, (ariza.status ?? 200) as 200, {
        'Content-Type': ariza.text === undefined ? 'application/json' : 'text/html',
      });
    }
    if (!isleyici) return c.json({ hata: 1, hataMesaji: 'Sayfa bulunamadı' }, 404);

    const istek: Istek = {
      alanlar: { ...query, ...Object.fromEntries(alanlar), ...c.req.param() },
      dosyalar: dosyalar.map(([, dosya]) => dosya),
      uye: oturumOkuru(c.req.header('q-oturum-kodu')),
      adres: new URL(c.req.url).origin,
    };
    const icerik = await isleyici(istek);
    if (icerik.hataMesaji === bulunamadi.hataMesaji) {
      const hataMesaji = dilde(
        istek,
        'Kayıt bulunamadı.',
        'Nothing was found.',
        'Heç nə tapılmadı.',
      );
      return c.json({ ...icerik, hataMesaji });
    }
    if (icerik.hata) return c.json(icerik);
    const sarilacakMi = c.req.header('api-v2') && !icerik._sonuc;
    return c.json({ bilgi: 1, ...(sarilacakMi ? { _sonuc: icerik } : icerik) });
  };

  const app = new Hono();
  app.use('*', cors());
  app.use('/_control/*', async (c, devam) =>
    yerelMi(c) ? devam() : c.json({ hata: 1, hataMesaji: 'Only from this computer' }, 403),
  );
  denetim.yollariEkle(app);
  const resim = (c: Context, hamYol: string) => {
    const yol = decodeURIComponent(hamYol);
    if (yol.startsWith('/dosyalar/')) return dosyaCevabi(c, yol);
    const cizim = resimCiz(resimler, yol);
    return cizim ? c.body(cizim, 200, { 'Content-Type': 'image/svg+xml' }) : c.notFound();
  };
  for (const yol of ['/resimler/*', '/logo/*', '/dosyalar/*']) {
    app.get(yol, (c) => resim(c, c.req.path));
  }
  // A drawing has no size: the scaled copy is the drawing itself. Uploads come as they are, too.
  app.get('/sig/*', (c) => {
    const kaynak = decodeURIComponent(c.req.path.replace(/^.*?\/plain\//, ''));
    return URL.canParse(kaynak) ? resim(c, new URL(kaynak).pathname) : c.notFound();
  });
  const captcha = readFileSync(join(__dirname, 'settings/captcha.js'), 'utf8');
  app.get('/captcha/api.js', (c) => c.body(captcha, 200, { 'Content-Type': 'text/javascript' }));
  for (const [yol, baslik] of Object.entries(sitePages)) {
    app.get(`/${yol}`, (c) => c.html(sitesi(baslik)));
    app.get(`/${yol}/*`, (c) => c.html(sitesi(baslik)));
  }
  for (const [yol, isleyici] of Object.entries(yollar)) {
    app.on(['GET', 'POST'], `/${yol}`, (c) => cevapla(c, isleyici));
  }
  if (cerceve) {
    const sayfa = readFileSync(join(__dirname, 'cerceve.html'), 'utf8');
    app.get('/', (c) => c.html(sayfa.replace('__APP__', cerceve)));
  }
  if (statik) {
    app.get('*', serveStatic({ root: statik }));
    // Every page of the app is its one HTML file; requests of the app ask for JSON.
    const sayfa = serveStatic({ root: statik, path: 'index.html' });
    app.get('*', (c, devam) =>
      c.req.header('accept')?.includes('text/html') ? sayfa(c, devam) : devam(),
    );
  }
  app.all('*', (c) => cevapla(c));

  return new Promise<{ port: number; kapat: () => Promise<void> }>((basladi, hata) => {
    // Other computers and phones reach it only when asked to: LISTEN=0.0.0.0
    const hostname = process.env.LISTEN || '127.0.0.1';
    const server = serve({ fetch: app.fetch, port, hostname }, (bilgi) => {
      const yayiniBitir = yayiniBaslat(server as HttpServer, olaylar);
      basladi({
        port: bilgi.port,
        kapat: async () => {
          const kapandi = yayiniBitir();
          (server as HttpServer).closeAllConnections();
          await kapandi;
        },
      });
    });
    server.on('error', hata);
  });
}
