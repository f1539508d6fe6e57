import { dbGetItem, dbRemoveItem, dbSetItem } from '../base/db';

type Degerler = Record<string, unknown>;
type Kalan = { kayitli?: Degerler; yazilan: Degerler };
type Cevir = (eski: Record<string, Degerler>) => Kalan;

/** Where a draft stands, where it stood, and what it looked like there. The number at the end is the member's. */
const kurallar: [yeni: RegExp, eski: string, cevir?: Cevir][] = [
  [
    /^taslak-ileti-(\d+)$/,
    'iletiPaylasCachesi-$1',
    ({ baslik, ileti, konu }) => ({ yazilan: { baslik, ileti, konu } }),
  ],
  [/^taslak-ileti-(\d+)-(\d+)$/, 'iletiDuzenle$1Taslak-$2'],
  [
    /^taslak-inceleme-(\d+)-(\d+)$/,
    'incelemeKalani-$2-$1',
    ({ metinler, kayitli, konu }) => ({ kayitli, yazilan: { ...metinler, konu } }),
  ],
  [
    /^taslak-hikaye-(\d+)$/,
    'hikayeTaslak-$1',
    ({ alanlar, konular }) => ({ yazilan: { ...alanlar, konular } }),
  ],
  [
    /^taslak-kitapNotu-(\d+)-(\d+)$/,
    'kitapNotu$2-$1',
    ({ 0: not, 1: kayitli }) => ({ kayitli: { not: kayitli }, yazilan: { not } }),
  ],
  [
    /^taslak-okumaHedefi-(\d+)-(\d+)$/,
    'okumaHedefi-$2-$1',
    (deger) => ({ yazilan: { metin: { deger } } }),
  ],
  [/^taslak-((kitapFormu|yazarFormu|itiraz|sikayet|profilFormu).*)$/, '$1'],
  [/^taslak-(.+)-(\d+)$/, '$1Taslak-$2'],
];

/**
 * Moves a draft to its place in `taslak` from where it was kept until December 2026, and gives it. To be deleted when
 * nobody updates from so old an app any more.
 */
export async function eskiTaslagiTasi(anahtar: string) {
  const [yeni, eski, cevir] = kurallar.find(([kalip]) => kalip.test(anahtar)) ?? [];
  if (!yeni || !eski) return undefined;
  const eskiAnahtar = anahtar.replace(yeni, eski);
  const taslak = await dbGetItem<Record<string, Degerler>>(eskiAnahtar);
  if (!taslak) return undefined;
  const kalan = { kayitli: {}, ...(cevir?.(taslak) ?? { yazilan: taslak }) };
  if (await dbSetItem(anahtar, [kalan])) await dbRemoveItem(eskiAnahtar);
  return [kalan];
}
