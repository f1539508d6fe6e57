import { die } from '../base/die';
import type { Tema } from '../style/tema';

/** The day or night one of a pair of styles. */
export function styleTema<S, K extends string>(
  tema: Tema | { mevcutTema?: Tema },
  stiller: Record<`${Tema}${K}`, S>,
  anahtar: K,
): S {
  let ad: Tema;
  if (typeof tema === 'string') ad = tema;
  else if (tema && 'mevcutTema' in tema) {
    ad = tema.mevcutTema || die('Mevcut tema yok propslarda.');
  } else die('Mevcut tema yok.');
  return stiller[`${ad}${anahtar}`];
}
