import type { SayfaAdi } from '../../links/routes/nativeRouterList';
import { useLinkDynamic } from '../../links/useLinkDynamic';
import { useDurum } from '../../state/useDurum';
import { addEkOnPress } from '../addEkOnPress';
import type { BasmaEylemi } from '../basmaEylemi';

export type DrawerEylemi = {
  onPress?: BasmaEylemi;
  /** The page that the row opens; the row is lit while it is in front. */
  sayfa?: SayfaAdi;
  active?: boolean;
  closeDrawer?: () => void;
};

/** What a press on a row of the drawer does, and whether the row is lit. */
export function useDrawerEylemi({ onPress, sayfa, active, closeDrawer }: DrawerEylemi) {
  const link = useLinkDynamic();
  // Only rows that change sides are drawn again. Until the reader's first step the feed is in front.
  const sayfadaMi = useDurum(
    ({ genelCevap }) => !!sayfa && (genelCevap.nativeMevcutSayfa || 'akis') === sayfa,
  );
  const eylem = onPress ?? (sayfa ? link(sayfa) : undefined);
  return {
    eylem: eylem && closeDrawer ? addEkOnPress(eylem, closeDrawer) : eylem,
    yanikMi: sayfadaMi || active === true,
  };
}
