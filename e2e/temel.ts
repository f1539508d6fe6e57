import { test as temel } from '@playwright/test';
import { sunucuBaslat } from '../service/sunucu';

type Ariza = {
  path: string;
  times?: number;
  status?: number;
  body?: unknown;
  text?: string;
  delay?: number;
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
  async istekler(path?: string): Promise<Istek[]> {
    const hepsi: Istek[] = await (await fetch(`${this.adres}/_control/requests`)).json();
    return path ? hepsi.filter((istek) => istek.path === path) : hepsi;
  }
}

type AcSecenekleri = Record<string, string>;
type Parcalar = {
  /** Opens the app as a phone would: system, language, theme, who is signed in. */
  ac: (secenekler?: AcSecenekleri) => Promise<void>;
};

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
    await kullan(async (secenekler = {}) => {
      const adres = new URLSearchParams({ locale: 'tr-TR', insets: '47,34', ...secenekler });
      await page.goto(`${servis.adres}/?${adres}`);
    });
  },
});
export { expect } from '@playwright/test';
