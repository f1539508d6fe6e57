/*
 * Defines the sorts of each results section, the text keys for them and the check of a sort asked
 * for by the route. The section type and the list of tabs are derived from the keys of the sort
 * table, so a key added there also becomes a tab, in the place where it is written.
 */
import { aramaDefaultSiralamalar } from '../../../links/aramaDefaultSiralamalar';

/**
 * kesfet, incelemeler, alintilar and iletiler refer to this very array. filtreliMi compares by
 * identity, so a copy with the same entries would lose the filters.
 */
const gonderiSiralamalari = [
  'en-yeniler',
  'one-cikanlar',
  'ilgi-gorenler',
  'en-begenilenler',
  'en-eskiler',
] as const;

/** The sorts that each section of the search results offers, in the menu's order. */
export const aramaSonuclariSiralamalar = {
  kesfet: gonderiSiralamalari,
  kitaplar: [
    'yukselenler',
    'yeni-cikanlar',
    'en-cok-okunanlar',
    'en-begenilenler',
    'en-populerler',
  ],
  yazarlar: ['yukselenler', 'en-cok-okunanlar', 'en-begenilenler', 'en-populerler'],
  okurlar: [
    'yukselenler',
    'en-cok-okuyanlar',
    'en-cok-kitap-inceleyenler',
    'en-cok-alinti-ekleyenler',
  ],
  konular: ['yukselenler'],
  incelemeler: gonderiSiralamalari,
  alintilar: gonderiSiralamalari,
  iletiler: gonderiSiralamalari,
} as const;

/** The names of their texts. */
export const siralamaMetinleri = {
  yukselenler: 'enIlgililer',
  'yeni-cikanlar': 'yeniCikanlar',
  'en-cok-okunanlar': 'enCokOkunanlar',
  'en-begenilenler': 'enBegenilenler',
  'en-populerler': 'enPopulerler',
  'en-cok-okuyanlar': 'enCokOkuyanlar',
  'en-cok-kitap-inceleyenler': 'enCokKitapInceleyenler',
  'en-cok-alinti-ekleyenler': 'enCokAlintiEkleyenler',
  'en-yeniler': 'enYeniler',
  'one-cikanlar': 'oneCikanlar',
  'ilgi-gorenler': 'ilgiGorenler',
  'en-eskiler': 'enEskiler',
} as const;

export type AramaBolumu = keyof typeof aramaSonuclariSiralamalar;
export const aramaBolumleri = Object.keys(aramaSonuclariSiralamalar) as AramaBolumu[];

/** These travel in the place of a sort. */
export const aramaFiltreleri = ['benimkiler', 'sadece-takip-ettiklerim'];
export const filtreliMi = (bolum: AramaBolumu) =>
  aramaSonuclariSiralamalar[bolum] === gonderiSiralamalari;

/** The route's sort, when this section offers it; else the section's own. */
export function aramaSirasi(bolum: AramaBolumu, istenen?: string) {
  const secenekler: string[] = [
    ...aramaSonuclariSiralamalar[bolum],
    ...(filtreliMi(bolum) ? aramaFiltreleri : []),
  ];
  // For example, 'benimkiler' is kept for 'kesfet', but for 'kitaplar' it is not among the options
  // and the default is used. A section without a default gives an empty string.
  return istenen && secenekler.includes(istenen)
    ? istenen
    : (aramaDefaultSiralamalar.get(bolum) ?? '');
}
