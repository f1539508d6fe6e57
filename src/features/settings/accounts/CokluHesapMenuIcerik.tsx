/** The member's accounts; `duzenlemeModu` unlinks them instead of switching. */
export const CokluHesapMenuIcerik = (_props: { duzenlemeModu?: boolean }) => null;
