import { eserler, yayinevleri } from './data/kitaplar';
import { konuAdlari } from './data/konular';
import { okurAdlari } from './data/okurlar';

/** What the service remembers of one member. */
export type UyeDurumu = {
  takip: Map<number, '2' | '3'>;
  engellenen: Set<number>;
  sessiz: Set<number>;
  konular: Set<number>;
  noktalar: Set<string>;
  gorulenler: number[];
  kullanim: number;
};

const harfler: Record<string, string> = {
  ı: 'i',
  ğ: 'g',
  ş: 's',
  ç: 'c',
  ö: 'o',
  ü: 'u',
  ə: 'e',
  ë: 'e',
};

export const seoAdi = (adi: string) =>
  adi
    .toLocaleLowerCase('tr')
    .replace(/[ığşçöüəë]/g, (harf) => harfler[harf] ?? harf)
    .normalize('NFD')
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '')
    .slice(0, 80);

/** Sample content as new, the same at every start. */
export function depoYap() {
  const yazarlar = eserler
    .filter(([adi]) => adi)
    .map(([adi, turlerAdi, dil], sira) => ({
      id: sira + 1,
      adi,
      seo_adi: seoAdi(adi),
      turlerAdi,
      dil,
      // One author without a picture.
      resim: sira === 20 ? '' : `/resimler/yazarlar/${sira + 1}.svg`,
      puan: (7.4 + ((sira * 7) % 24) / 10).toFixed(1),
      okudu: 320 + ((sira * 2731) % 48_000),
      kitapSayisi: eserler[sira]?.[3].split('|').length ?? 0,
    }));
  const kitaplar = eserler
    .flatMap(([yazar, , dil, adlar]) =>
      adlar.split('|').map((adi) => ({ adi, dil, yazar: yazarlar.find((y) => y.adi === yazar) })),
    )
    .map(({ adi, dil, yazar }, sira) => ({
      id: sira + 1,
      adi,
      seo_adi: seoAdi(adi),
      dil,
      yazar,
      resim: sira === 33 ? '' : `/resimler/kitaplar/${sira + 1}.svg`,
      puan: (7.1 + ((sira * 5) % 28) / 10).toFixed(1),
      okuduDuz: sira === 40 ? 0 : 45 + ((sira * 1973) % 26_000),
      yayinevi: yayinevleri[sira % yayinevleri.length],
      sayfaSayisi: 96 + ((sira * 37) % 620),
    }));
  const okurlar = okurAdlari.map(([kadi, adi], sira) => ({
    id: sira + 1,
    kadi,
    adi,
    // The quiet reader has no picture.
    resim: kadi === 'sessiz' ? '' : `/resimler/okurlar/${sira + 1}.svg`,
    okudu: kadi === 'sessiz' ? 0 : (sira * 17) % 230,
    isGizli: sira % 9 === 4 ? 1 : 0,
    onay: sira % 11 === 2 ? 1 : 0,
    premium: sira % 6 === 2 ? 1 : 0,
    silinme: kadi === 'kapali' ? 1 : 0,
  }));
  const konular = konuAdlari.map((adi, sira) => ({
    id: sira + 1,
    adi,
    seo_adi: seoAdi(adi),
    resim: sira % 3 === 2 ? '' : `/resimler/konular/${sira + 1}.svg`,
    uyeSayisi: 180 + ((sira * 3571) % 21_000),
    gundemSayisi: (sira * 5) % 17,
  }));
  return { yazarlar, kitaplar, okurlar, konular, uyeler: new Map<string, UyeDurumu>() };
}

export type Depo = ReturnType<typeof depoYap>;
export type OrnekOkur = Depo['okurlar'][number];
export type OrnekKitap = Depo['kitaplar'][number];
export type OrnekYazar = Depo['yazarlar'][number];
export type OrnekKonu = Depo['konular'][number];

export function uyeDurumu(depo: Depo, kadi: string): UyeDurumu {
  const eski = depo.uyeler.get(kadi);
  if (eski) return eski;
  const yeni: UyeDurumu = {
    takip: new Map([
      [2, '2'],
      [3, '2'],
      [7, '2'],
    ]),
    engellenen: new Set(),
    sessiz: new Set(),
    konular: new Set([1, 3]),
    noktalar: new Set(),
    gorulenler: [],
    kullanim: 0,
  };
  depo.uyeler.set(kadi, yeni);
  return yeni;
}
