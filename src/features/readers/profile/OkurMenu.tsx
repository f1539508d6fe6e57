/*
 * Draws the section tabs of a profile from a fixed table, marks the one named by the `bolum` route
 * parameter and hands presses to `useProfilBolumu`.
 */
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { Menu } from '../../../ui/page/Menu';
import type { ProfilOkuru } from './profilOkuru';
import { useProfilBolumu } from './useProfilBolumu';

/**
 * Each pair is a section's `seo` and the key of its title. The wall has the empty `seo`, which is
 * also what a missing `bolum` falls back to.
 */
const bolumler = [
  ['kitaplari', 'kitaplari'],
  ['', 'duvar'],
  ['hikayeler', 'hikayeler'],
  ['incelemeler', 'incelemeler'],
  ['alintilar', 'alintilar'],
  ['iletiler', 'iletiler'],
  ['okuma-hedefleri', 'okuma-hedefleri'],
  ['yorumlar', 'yorumlar'],
] as const;

/** The sections of a profile. */
export function OkurMenu({ okur, isLoading }: { okur: ProfilOkuru; isLoading: boolean }) {
  const basliklar = useCeviri('bolumler');
  const { bolum } = useGetParamsV2<{ bolum?: string | null }>('[id]');
  const bolumeGit = useProfilBolumu(okur);
  // While loading, the tabs stay, since `isGorunur` may not have arrived yet.
  if (!nu(okur.isGorunur) && !isLoading) return null;
  const menu = bolumler
    .filter(([seo]) => seo !== 'hikayeler' || !!nu(okur.hikayeSayisi))
    .map(([seo, baslik]) => ({ seo, baslik: basliklar[baslik] }));
  return <Menu menu={menu} seo={bolum || ''} itemOnPress={bolumeGit} />;
}
