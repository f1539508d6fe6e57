/*
 * Builds the two columns that the report and the appeal forms share: the reason's title, locked,
 * and a required explanation of several lines. The appeal passes a minUzunluk of 5, while the
 * report leaves it undefined.
 */
import { type FormV2Sutun, formV2Sutun } from '../../../forms/columns/formV2Sutun';
import { useCeviri } from '../../../lang/useCeviri';

/** The rule that is meant, which stands, and the member's own words. */
export function useBildirimSutunlari(nedenBaslik?: string, minUzunluk?: number): FormV2Sutun[] {
  const { aciklama, okurAskiyaAl } = useCeviri('ortak');
  return [
    formV2Sutun({
      sutun: 'nedenBaslik',
      baslik: okurAskiyaAl.neden,
      disabled: true,
      baseClassName: 'mt-3 mb-3',
      defaultValue: nedenBaslik,
    }),
    formV2Sutun({
      sutun: 'aciklama',
      baslik: aciklama,
      cokluSatir: true,
      autoFocus: true,
      required: true,
      minUzunluk,
    }),
  ];
}
