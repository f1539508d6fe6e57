import { act, cleanup } from '@testing-library/react';
import type { ReactNode } from 'react';
import { cokmeBildirici } from '../device/reports/cokmeBildirici';
import { HataSiniri } from './HataSiniri';
import { ekranda } from './testEkrani';

/** A field, the names on the way to it, and what stands in it now. */
type Bozukluk = { yol: string[]; tur: string; deger: unknown };
const bozuklar = { number: 7, text: 'x', record: { a: 1 }, missing: undefined, null: null };

/** Every field at any depth, once for each wrong kind of value. Of a list the first entry speaks for all. */
function bozukluklar(kayit: unknown, yol: string[] = []): Bozukluk[] {
  if (!kayit || typeof kayit !== 'object') return [];
  const alanlar = Array.isArray(kayit) ? kayit.slice(0, 1) : kayit;
  return Object.entries(alanlar).flatMap(([ad, ic]) => [
    ...Object.entries(bozuklar)
      .filter(([, deger]) => deger === null || typeof deger !== typeof ic)
      .map(([tur, deger]) => ({ yol: [...yol, ad], tur, deger })),
    ...bozukluklar(ic, [...yol, ad]),
  ]);
}

function boz(kayit: unknown, [ad = '', ...kalan]: string[], deger: unknown): unknown {
  if (!kayit || typeof kayit !== 'object') return kayit;
  const yeni: object = Array.isArray(kayit) ? [...kayit] : { ...kayit };
  const eski = (kayit as Record<string, unknown>)[ad];
  return Object.assign(yeni, { [ad]: kalan.length ? boz(eski, kalan, deger) : deger });
}

const BIRLIKTE = 4;

/** Copies of the record with a few fields spoilt in each, far from each other: what hides one seldom hides the next. */
export function bozukKopyalar<K>(ad: string, kayit: K): [ad: string, kayit: K][] {
  const hepsi = bozukluklar(kayit);
  const sayi = Math.ceil(hepsi.length / BIRLIKTE);
  return Array.from({ length: sayi }, (_, sira) => {
    const secilenler = hepsi.filter((_b, i) => i % sayi === sira);
    return [
      `${ad} with ${secilenler.map(({ yol, tur }) => `${yol.join('.')} ${tur}`).join(', ')}`,
      secilenler.reduce<unknown>((eski, { yol, deger }) => boz(eski, yol, deger), kayit) as K,
    ];
  });
}

const Cizilemedi = () => 'FAILED';

/** Draws each view by itself, and says where a reader would see that a field was spoilt. */
export async function gorunenKusurlar(gorunumler: [ad: string, gorunum: ReactNode][], bekle = 0) {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(cokmeBildirici, 'bildir').mockReturnValue(undefined);
  const { container } = await ekranda(
    gorunumler.map(([ad, gorunum]) => (
      <section key={ad} title={ad}>
        <HataSiniri Yerine={Cizilemedi}>{gorunum}</HataSiniri>
      </section>
    )),
  );
  if (bekle) await act(() => new Promise((gecti) => setTimeout(gecti, bekle)));
  const kusurlar = [...container.querySelectorAll('section')].flatMap(({ title, textContent }) => {
    const kusur = /FAILED|NaN|undefined|null|\[object/.exec(textContent ?? '');
    return kusur ? [`${title} shows ${kusur[0]}`] : [];
  });
  cleanup();
  return kusurlar;
}

/** For tests: the same for a view of one record, whose fields are spoilt one after the other. */
export const bozukKusurlari = <K,>(ad: string, kayit: K, ciz: (bozuk: K) => ReactNode) =>
  gorunenKusurlar(bozukKopyalar(ad, kayit).map(([kopya, bozuk]) => [kopya, ciz(bozuk)]));
