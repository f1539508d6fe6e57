/** Leaves a page's default section and sort out of its link. */
export function bolumParametreleri(
  bolum: string,
  s: string | undefined,
  varsayilanBolum: string,
  varsayilanSiralama: (bolum: string) => string | undefined,
) {
  return {
    anaSayfaMi: !bolum || bolum === varsayilanBolum,
    bolum: bolum === varsayilanBolum ? undefined : bolum,
    s: !s || s === varsayilanSiralama(bolum) ? undefined : s,
  };
}
