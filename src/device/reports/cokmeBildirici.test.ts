import { join } from 'node:path';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { gizle } from '../../base/log/gizle';
import { cokmeBildirici } from './cokmeBildirici';

const gonderilenler: string[] = [];

beforeEach(() => {
  gonderilenler.length = 0;
  globalThis.fetch = async (_adres, istek) => {
    gonderilenler.push(String(istek?.body));
    return new Response();
  };
  // With a share of 1 the draw in `bildir` always passes, as `Math.random()` stays below 1.
  cokmeBildirici.baslat({
    adres: 'https://rapor.example',
    ornekleme: 1,
    ortam: 'production',
    surum: '1',
    filtre: (rapor) => gizle(rapor),
  });
});

test('a report leaves without the password in it', () => {
  cokmeBildirici.bildir(new Error('POST giris sifre=gizli1'));
  // No waiting is needed: `gonder` calls `fetch` before its first pause.
  expect(gonderilenler).toHaveLength(1);
  expect(gonderilenler[0]).toContain('POST giris');
  expect(gonderilenler[0]).not.toContain('gizli1');
});

test('the report of a fatal error leaves before the phone closes the app', async () => {
  const olanlar: string[] = [];
  let isleyici = (_hata: unknown, _olumcul?: boolean) => {
    olanlar.push('closed');
  };
  Object.assign(globalThis, {
    ErrorUtils: {
      getGlobalHandler: () => isleyici,
      setGlobalHandler: (yeni: typeof isleyici) => {
        isleyici = yeni;
      },
    },
  });
  // The full file name picks the phone's listener, whatever a bare import would resolve to.
  const { hatalariDinle } = jest.requireActual(join(__dirname, 'hatalariDinle.ts'));
  hatalariDinle(async () => {
    await new Promise((gitti) => setTimeout(gitti, 20));
    olanlar.push('sent');
  });
  isleyici(new Error('bozuk'), true);
  // Long enough for the 20 ms sending, and far below the listener's own limit of 2000 ms.
  await new Promise((bitti) => setTimeout(bitti, 50));
  expect(olanlar).toEqual(['sent', 'closed']);
});

test('a release build hears of promises that fail unheard', () => {
  const ayarlar: { onUnhandled?: (id: number, hata: unknown) => void } = {};
  Object.assign(globalThis, {
    HermesInternal: {
      enablePromiseRejectionTracker: (yeni: typeof ayarlar) => Object.assign(ayarlar, yeni),
    },
  });
  // With `dev` true the listener returns before it reaches the tracker.
  jest.replaceProperty(derlemeBilgileri, 'dev', false);
  const { hatalariDinle } = jest.requireActual(join(__dirname, 'hatalariDinle.ts'));
  const duyulan: unknown[] = [];
  hatalariDinle(async (hata: unknown) => duyulan.push(hata));
  ayarlar.onUnhandled?.(1, 'bozuk');
  expect(duyulan).toEqual(['bozuk']);
});
