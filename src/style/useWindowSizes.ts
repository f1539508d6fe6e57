import { use } from 'react';
import { PixelRatio } from 'react-native';
import { useIsCsr } from '../links/web/useIsCsr';
import { type Bp, bp_up } from './bp';
import {
  AltTabHeightContext,
  BpContext,
  GenislikContext,
  SetWindowSizesContext,
  useWindowContext,
  YukseklikContext,
} from './windowSizeContext';

export const useGenislik = () => useWindowContext(GenislikContext, 'useGenislik');
export const useYukseklik = () => useWindowContext(YukseklikContext, 'useYukseklik');
export const useBp = () => useWindowContext(BpContext, 'useBp');
export const useAltTabHeight = () => useWindowContext(AltTabHeightContext, 'useAltTabHeight');
export const useSetWindowSizes = () => use(SetWindowSizesContext);

/** The smallest phones, and wider ones with the larger texts: what stands side by side needs room, `yer` points. */
export const useDarMi = (yer = 350) => useGenislik() < yer * PixelRatio.getFontScale();

/** The height that screens above the tab bar have. */
export const useYukseklikHam = () => (use(YukseklikContext) ?? 0) - (use(AltTabHeightContext) ?? 0);

export const useIsBpUp = (ad: Bp) => bp_up(ad, useBp());

/** Narrower than 768 points. */
export function useIsBpMobile() {
  const csr = useIsCsr();
  return !bp_up('md', useBp()) || !csr;
}

export function useIsBpMobileSec() {
  const mobil = useIsBpMobile();
  return <T>(mobilde: T, digerinde: T): T => (mobil ? mobilde : digerinde);
}

/** Pages have a right column. */
export const useSayfaSagVarMi = (bp: Bp) => useIsCsr() && bp_up('lg', bp);
