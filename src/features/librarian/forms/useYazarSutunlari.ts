/*
 * Builds the column list of the author form: two hidden ids, the names and title, birth and death,
 * and the biography. Unlike the book form's columns, these do not depend on the values entered, so
 * the hook returns the list itself. Birth and death share one builder that differs only in the
 * prefix of the column names.
 */
import type { FormV2Sutun } from '../../../forms/columns/formV2Sutun';
import { useAylarSelectValues, useGunlerSelectValus } from '../../../forms/select/tarihSecenekleri';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import { yan } from './sutunGenislikleri';

const altBosluk = { baseClassName: 'mb-4' };
// Four fields share the width of a phone.
const dar = { ...altBosluk, childrenBaseClassName: 'ph-2' };
/**
 * "as const" keeps the type as the literal "select"; otherwise it would widen to a plain string.
 */
const secim = { ...altBosluk, childrenBaseClassName: 'ph-1', type: 'select' } as const;

/** The columns of the author form. */
export function useYazarSutunlari({ id, istekId }: { id: Sayi; istekId: Sayi }): FormV2Sutun[] {
  const m = useCeviri('kutuphanecilik');
  // "Seçiniz" has no room in the narrow field.
  const gunler = useGunlerSelectValus().map((gun) => (gun.value ? gun : { ...gun, label: '–' }));
  // The months keep their labels as they come, in a field of 25% against 16% for the day. With the
  // place and the year, a row is 30 + 2 + 16 + 2 + 25 + 2 + 23 = 100%.
  const aylar = useAylarSelectValues();
  /** A place, and the day, month and year beside it. */
  const yerVeTarih = (ad: 'dogum' | 'olum', baslik: string): FormV2Sutun[] => [
    { ...dar, ...yan('30%', '2%'), sutun: `${ad}yeri`, baslik },
    {
      ...secim,
      ...yan('16%', '2%'),
      sutun: `${ad}Gunu`,
      baslik: m.gun,
      values: gunler,
    },
    {
      ...secim,
      ...yan('25%', '2%'),
      sutun: `${ad}Ayi`,
      baslik: m.ay,
      values: aylar,
    },
    {
      ...dar,
      ...yan('23%'),
      sutun: `${ad}Yili`,
      sayi: true,
      baslik: m.yil,
      placeholder: 'xxxx',
    },
  ];
  // The prefix "dogum" yields dogumyeri, dogumGunu, dogumAyi and dogumYili; these mixed spellings
  // are the keys of the form's values.
  return [
    { sutun: 'id', hidden: true, defaultValue: id },
    { sutun: 'istekId', hidden: true, defaultValue: istekId },
    {
      ...altBosluk,
      sutun: 'adi',
      required: true,
      baslik: m.yazarinAdi,
      bilgi: m.yazarinAdiBilgi,
    },
    {
      ...altBosluk,
      sutun: 'tamadi',
      baslik: m.yazarinTamAdi,
      placeholder: '',
      bilgi: m.yazarinTamAdiBilgi,
    },
    { ...altBosluk, sutun: 'sifat', baslik: m.unvan, bilgi: m.unvanBilgi },
    ...yerVeTarih('dogum', m.dogumYeri),
    ...yerVeTarih('olum', m.olumYeri),
    {
      ...altBosluk,
      sutun: 'bilgi',
      // The reply's own "bilgi" only says that it succeeded.
      sutunBilgi: 'bilgiMetin',
      cokluSatir: true,
      baslik: m.biyografi,
    },
  ];
}
