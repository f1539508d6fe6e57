import { expect, type Locator, type Page, test as temel } from '@playwright/test';
import { sunucuBaslat } from '../service/sunucu';
import { ilkListe } from '../src/features/feed/ilkListe';

type Ariza = {
  path: string;
  times?: number;
  status?: number;
  body?: unknown;
  text?: string;
  delay?: number;
  /** The reply waits for `birak`: a delay would have to outlast all that is done meanwhile. */
  hold?: boolean;
  drop?: boolean;
};
type Istek = {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: [string, string][];
};

/** The service of one worker, and what a journey may ask of it. */
export class Servis {
  constructor(readonly adres: string) {}

  private gonder = (yol: string, govde: object = {}) =>
    fetch(`${this.adres}/_control/${yol}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(govde),
    });
  sifirla = () => this.gonder('reset');
  /** The next replies of a path. */
  cevapla = (ariza: Ariza) => this.gonder('reply', ariza);
  /** Lets all replies go that are held. */
  birak = () => this.gonder('release');
  /** The rows of the first screen, whatever its list asks for. */
  ilkSatirlar = (gonderiler: object[]) =>
    this.cevapla({
      path: ilkListe.url,
      times: 99,
      body: { bilgi: 1, gonderiler, sayfa: 1, toplamSayfa: 1 },
    });
  async istekler(path?: string): Promise<Istek[]> {
    const hepsi: Istek[] = await (await fetch(`${this.adres}/_control/requests`)).json();
    return path ? hepsi.filter((istek) => istek.path === path) : hepsi;
  }
}

type AcSecenekleri = Record<string, string>;
type Parcalar = {
  /** Opens the app as a phone would: system, language, theme, who is signed in, the `link` that starts it. */
  ac: (secenekler?: AcSecenekleri) => Promise<void>;
  /** Hands the open app an address of the site, such as "/kitap/falaka--4". */
  git: (yol: string) => Promise<void>;
  /** Waits until a page is on top: "kitap/falaka--4", or "kitap/[idSeo]" for any book's. */
  sayfada: (sayfa: string) => Promise<void>;
  /** Scrolls the page on top until something shows in it. */
  kaydirarakBul: (aranan: Locator, adim?: number) => Promise<void>;
};

/** Presses beside the sheet that `icindeki` stands in, once that sheet lies still on top. */
export async function menuDisinaBas(page: Page, icindeki: Locator) {
  await icindeki.click({ trial: true });
  await page.mouse.click(195, 60);
}

/** The app leaves the front of the phone, or comes back to it, and has noticed: it would miss a leave of no time. */
export const gorunurluk = (page: Page, durum: 'hidden' | 'visible') =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
    return new Promise<void>((bitti) => requestIdleCallback(() => bitti()));
  }, durum);

export const test = temel.extend<Parcalar, { servis: Servis }>({
  servis: [
    // biome-ignore lint/correctness/noEmptyPattern: the fixture's first argument must be a pattern
    async ({}, kullan) => {
      const { port, kapat } = await sunucuBaslat({ port: 0, statik: './dist' });
      await kullan(new Servis(`http://127.0.0.1:${port}`));
      kapat();
    },
    { scope: 'worker' },
  ],
  ac: async ({ page, servis }, kullan) => {
    await servis.sifirla();
    await kullan(async ({ link, ...secenekler } = {}) => {
      if (link) secenekler.link = new URL(link, servis.adres).href;
      const adres = new URLSearchParams({ locale: 'tr-TR', insets: '47,34', ...secenekler });
      await page.goto(`${servis.adres}/?${adres}`);
    });
  },
  git: async ({ page, servis }, kullan) => {
    await kullan(async (yol) => {
      await page.waitForFunction(() => window.__device?.link);
      await page.evaluate((adres) => window.__device?.link?.(adres), servis.adres + yol);
    });
  },
  sayfada: async ({ page }, kullan) => {
    const acikSayfa = () =>
      page.evaluate(() => {
        const gecisler = window.__device?.cagrilar.filter(({ servis }) => servis === 'gezinti');
        // The app starts on its feed.
        return gecisler?.at(-1)?.degerler ?? ['akis', 'akis'];
      });
    await kullan((sayfa) => expect.poll(acikSayfa).toContain(sayfa));
  },
  kaydirarakBul: async ({ page }, kullan) => {
    await kullan(async (aranan, adim = 300) => {
      await page.mouse.move(195, 500);
      await expect(async () => {
        await page.mouse.wheel(0, adim);
        await expect(aranan).toBeInViewport({ ratio: 0.9, timeout: 100 });
      }).toPass({ intervals: [0], timeout: 30_000 });
    });
  },
});
export { expect } from '@playwright/test';
