import { uyeParcasi } from '../../durumParcasi';
import { dilde, type Istek } from '../../istek';
import { yeniUyeMi } from '../../readers/ornekOkurlar';

/** What a member keeps about one edition. */
export type Okuma = {
  /** -1 not in the library, 0 wants to read, 1 has read, 2 is reading, 3 has given up. */
  durum: number;
  sayfa: number;
  sayfa2: number;
  /** "DD.MM.YYYY" */
  okuyorTarihsaat: string;
  okuduTarihsaat: string;
  puan: number;
  not: string;
};

const bos: Okuma = {
  durum: -1,
  sayfa: 0,
  sayfa2: 0,
  okuyorTarihsaat: '',
  okuduTarihsaat: '',
  puan: 0,
  not: '',
};

const ilkOkumalar: [id: number, okuma: Partial<Okuma>][] = [
  [
    2,
    {
      durum: 1,
      sayfa: 112,
      sayfa2: 112,
      okuyorTarihsaat: '03.11.2025',
      okuduTarihsaat: '09.11.2025',
      puan: 8,
      not: 'Son bölümü bir kez daha oku; altını çizdiğim cümleler 64. sayfada.',
    },
  ],
  [3, { durum: 2, sayfa: 208, sayfa2: 45 }],
  [5, { durum: 0 }],
  [6, { durum: 3, sayfa: 120, sayfa2: 31 }],
  [10, { durum: 1, okuyorTarihsaat: '14.02.2025', okuduTarihsaat: '14.02.2025', puan: 10 }],
  [19, { durum: 1, puan: 9 }],
  [28, { durum: 0 }],
];

/** What a member has read, is reading and wants to read, by edition. */
export const okumalar = uyeParcasi(
  (uyeId) =>
    new Map((yeniUyeMi(uyeId) ? [] : ilkOkumalar).map(([id, okuma]) => [id, { ...bos, ...okuma }])),
);

export const okumaBul = (uye: Istek['uye'], id: number): Okuma =>
  (uye && okumalar(uye).get(id)) ?? bos;

/** A member's count of read books follows. */
export function okumaYaz(uye: { id: number; okudu?: number }, id: number, degisim: Partial<Okuma>) {
  const eski = okumalar(uye).get(id) ?? bos;
  const yeni = { ...eski, ...degisim };
  okumalar(uye).set(id, yeni);
  if (uye.okudu !== undefined) uye.okudu += Number(yeni.durum === 1) - Number(eski.durum === 1);
}

export const bugun = () =>
  new Date().toLocaleDateString('tr', { day: '2-digit', month: '2-digit', year: 'numeric' });

/** The reading-status button of a book. */
export function okumaDurumuButonu(istek: Istek, id: number) {
  const { durum } = okumaBul(istek.uye, id);
  const yazilar = [
    dilde(istek, 'Okuyacağım', 'Want to read', 'Oxuyacağam'),
    dilde(istek, 'Okudum', 'Read', 'Oxudum'),
    dilde(istek, 'Okuyorum', 'Reading', 'Oxuyuram'),
    dilde(istek, 'Yarım bıraktım', 'Given up', 'Yarımçıq qoydum'),
  ];
  return {
    yazi: yazilar[durum] ?? dilde(istek, 'Ekle', 'Add', 'Əlavə et'),
    durum: durum < 0 ? '0' : '1',
  };
}
