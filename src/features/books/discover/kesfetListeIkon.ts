/*
 * Finds the icon for a ready-made list from the list's name. The source table is grouped by icon,
 * and when the module loads it is turned once into a Map from name to icon, which lookups then
 * use. A missing name, or one that the table doesn't have, gets IkonDongu.
 */
import {
  IkonDongu,
  IkonKalemDolu,
  IkonKitaplik,
  IkonMtAtesDolu,
  IkonMtBegendiklerimDolu,
  IkonMtDurDolu,
  IkonMtIstatistikler,
  IkonMtKisiDolu,
  IkonMtListeEkle,
  IkonMtSaatPlanlaDolu,
  IkonMtYukselenlerDolu,
  IkonMtZamanDolu,
  IkonOkuyorDolu,
  IkonVideolarDolu,
  IkonYildiz,
} from '../../../ui/icon/ikonlar';
import type { IkonTuru } from '../../../ui/icon/ikonProps';

/**
 * Names must match in full, with no matching by prefix. 'en-cok-okunan-yazarlar' and
 * 'en-cok-okunan-yazarlar-2024' are therefore separate entries, and the same name with another
 * year gets the fallback icon until it is added.
 */
const ikonlar: [Ikon: IkonTuru, listeler: string[]][] = [
  [IkonMtIstatistikler, ['2024-un-en-cok-okunan-kitaplari', 'en-cok-okunan-kitaplar']],
  [
    IkonMtBegendiklerimDolu,
    [
      'en-begenilen-cevirmenler',
      'en-begenilen-dergiler',
      'en-begenilen-kitaplar',
      'en-begenilen-yazarlar',
    ],
  ],
  [
    IkonKalemDolu,
    [
      'en-cok-alinti-yapan-siki-okurlar',
      'en-cok-alinti-yapilan-cevirmenler',
      'en-cok-alinti-yapilan-kitaplar',
      'en-cok-alinti-yapilan-yazarlar',
      'en-cok-kitap-inceleyen-siki-okurlar',
    ],
  ],
  [
    IkonMtListeEkle,
    [
      'en-cok-alinti-yapilan-dergiler',
      'en-cok-okunan-dergiler',
      'en-cok-okunan-dergiler-2024',
      'en-cok-sayisi-olan-dergiler',
    ],
  ],
  [
    IkonKitaplik,
    ['en-cok-kitabi-olan-cevirmenler', 'en-cok-kitabi-olan-yazarlar', 'kutuphanemden-ne-okusam'],
  ],
  [IkonMtSaatPlanlaDolu, ['en-cok-okunacak-kitaplar', 'okuyacaklarimdan-ne-okusam']],
  [
    IkonMtKisiDolu,
    [
      'en-cok-okunan-cevirmenler',
      'en-cok-okunan-cevirmenler-2024',
      'en-cok-okunan-yazarlar',
      'en-cok-okunan-yazarlar-2024',
    ],
  ],
  [IkonOkuyorDolu, ['en-cok-okuyan-siki-okurlar', 'ne-okusam']],
  [IkonMtDurDolu, ['en-cok-yarim-birakilan-kitaplar']],
  [IkonYildiz, ['en-iyi-cevirmenler', 'en-iyi-dergiler', 'en-iyi-kitaplar', 'en-iyi-yazarlar']],
  [
    IkonMtAtesDolu,
    ['ilgi-goren-cevirmenler', 'ilgi-goren-dergiler', 'ilgi-goren-kitaplar', 'ilgi-goren-yazarlar'],
  ],
  [IkonMtZamanDolu, ['ilk-cikan-kitaplar', 'yeni-cikacak-kitaplar', 'yeni-cikan-kitaplar']],
  [IkonVideolarDolu, ['populer-siki-okurlar']],
  [
    IkonMtYukselenlerDolu,
    [
      'yeni-ve-populer-cevirmenler',
      'yeni-ve-populer-dergiler',
      'yeni-ve-populer-kitaplar',
      'yeni-ve-populer-yazarlar',
    ],
  ],
];
/**
 * Flattens the groups into pairs: the group of IkonOkuyorDolu, with two names, becomes two pairs
 * with the same icon. A name written in two groups would take the icon of the later one, because a
 * Map keeps the last value set for a key. The const assertion keeps each pair a tuple, as the Map
 * constructor's types require.
 */
const tablo = new Map(
  ikonlar.flatMap(([Ikon, listeler]) => listeler.map((liste) => [liste, Ikon] as const)),
);

/** The icon of a ready-made list. */
export const kesfetListeIkon = (liste?: string): IkonTuru => tablo.get(liste ?? '') ?? IkonDongu;
