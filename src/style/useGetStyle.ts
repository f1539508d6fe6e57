import { use, useMemo } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { getOrtaGenislik } from './getOrtaGenislik';
import { okunanOrtam } from './okunanOrtam';
import { ortamBul, stilBul } from './stiller';
import type { StilSonucu } from './stilMotoru';
import { MevcutTemaContext } from './temaContext';
import { BpContext, GenislikContext, YukseklikContext } from './windowSizeContext';

export type StilIstegi = {
  classlar?: string;
  /** The caller's own style, which wins over every class. */
  ozelStil?: unknown;
  active?: boolean;
  focus?: boolean;
};

function zorunlu<T>(deger: T | undefined, hook: string, provider = 'WindowSizeProvider'): T {
  if (deger === undefined) throw new Error(`${hook} must be used within a ${provider}`);
  return deger;
}

const gorunur = { hidden: false, pointerEvents: undefined };

/**
 * Turns a class string into a style. A view reads only what its class string asks for, so that a change of theme or
 * window redraws no other.
 */
export function useGetStyle({
  classlar = '',
  ozelStil,
  active = false,
  focus = false,
}: StilIstegi): StilSonucu {
  // Every view comes through here: finding a style again costs less than remembering each step of the way.
  'use no memo';
  const okunan = okunanOrtam(classlar);
  const bp = okunan.bp || okunan.orta ? zorunlu(use(BpContext), 'useBp') : undefined;
  const tema = okunan.tema
    ? zorunlu(use(MevcutTemaContext), 'useMevcutTema', 'TemaProvider')
    : undefined;
  const genislik =
    okunan.genislik || okunan.orta ? zorunlu(use(GenislikContext), 'useGenislik') : undefined;
  const yukseklik = okunan.yukseklik ? zorunlu(use(YukseklikContext), 'useYukseklik') : undefined;
  const kenarlar = okunan.kenar ? use(SafeAreaInsetsContext) : undefined;

  const sonuc = classlar
    ? stilBul(
        classlar,
        ortamBul({
          bp: okunan.bp ? bp : undefined,
          tema,
          orta: okunan.orta && bp && genislik ? getOrtaGenislik(bp, genislik) : undefined,
          ust: kenarlar?.top ?? 0,
          alt: kenarlar?.bottom ?? 0,
          genislik: okunan.genislik ? genislik : undefined,
          yukseklik,
        }),
        active,
        focus,
      )
    : undefined;
  return useMemo(() => {
    if (!sonuc) return { ...gorunur, style: ozelStil, duz: ozelStil };
    if (!ozelStil) return sonuc;
    const [normal, onemli] = sonuc.style as unknown[];
    return { ...sonuc, style: [normal, onemli, ozelStil], duz: [sonuc.duz, ozelStil] };
  }, [sonuc, ozelStil]);
}
