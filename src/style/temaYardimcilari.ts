import { use } from 'react';
import type { Tema } from './tema';
import { MevcutTemaContext, useMevcutTema } from './temaContext';
import { geceTemasi, gunduzTemasi, type TemaPaleti } from './temaPaletleri';

/** Chooses by theme: the day value first. */
export function useTemaSec() {
  const geceMi = useMevcutTema() === 'gece';
  return <T>(gunduz: T, gece: T): T => (geceMi ? gece : gunduz);
}

const yukleniyorTintGunduz = '#878787';
const yukleniyorTintGece = '#fff';

/** The tint of a spinner. */
export function useYukleniyorTintColor({
  mevcutTema,
  tersRenk = false,
  beyaz = false,
}: {
  mevcutTema: Tema;
  tersRenk?: boolean;
  beyaz?: boolean;
}) {
  const geceMi = mevcutTema === 'gece';
  return beyaz || geceMi !== tersRenk ? yukleniyorTintGece : yukleniyorTintGunduz;
}

/** The colour of scroll bars. */
export const useScrollRenk = (tema?: Tema) =>
  (tema ?? use(MevcutTemaContext)) === 'gece' ? 'white' : 'black';

/** The style of both themes, made once; a view picks by the current theme and the suffix. */
export const tema_to_style = <Ek extends string, S>(ek: Ek, yap: (tema: TemaPaleti) => S) =>
  ({ [`gece${ek}`]: yap(geceTemasi), [`gunduz${ek}`]: yap(gunduzTemasi) }) as Record<
    `${Tema}${Ek}`,
    S
  >;
