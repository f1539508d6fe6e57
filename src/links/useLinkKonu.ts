/*
 * Links to a topic's page. The pattern with a section is used only for a section that differs from
 * the default one.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Konu } from '../records/konu';
import { konularDefaultBolum } from './routes/routerDefaultParams';
import { useLinkDynamic } from './useLinkDynamic';

type KonuLinki = {
  item?: Partial<Konu>;
  bolum?: string;
  sirala?: string;
  uye?: string | number;
  onPressEk?: () => void;
};

export function useLinkKonu() {
  const link = useLinkDynamic();
  // `bolum` and `s` are keys of the params even when undefined, but `uye` is added only when it is
  // truthy. The default section takes the short path and still stands in the params.
  return useNonReactiveCallback(({ item, bolum, sirala, uye, onPressEk }: KonuLinki) =>
    link(
      bolum && bolum !== konularDefaultBolum ? 'konu/[seo_adi]/[bolum]' : 'konu/[seo_adi]',
      // Always present: on the open topic page they clear what was chosen before.
      { seo_adi: item?.seo_adi, bolum, s: sirala, ...(uye && { uye }) },
      { item },
      { onPressEk },
    ),
  );
}
