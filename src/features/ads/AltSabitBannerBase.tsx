/*
 * Decides whether there is a fixed banner at all, so that AltSabitBanner is mounted only with a
 * filled record. The member's ad state, the debug switches, the page and the config can each rule
 * it out.
 */
import { emptyObject } from '../../base/emptyObject';
import { reklamAgi } from '../../device/system/reklamAgi';
import { useDebugReklamKapat, useDebugReklamSabitKapat } from '../../state/useDebugReklam';
import { AltSabitBanner } from './AltSabitBanner';
import { useIsNoReklamSayfasi } from './useIsNoReklamSayfasi';
import { useReklamConfig } from './useReklamConfig';
import { useReklamUyesi } from './useReklamUyesi';
import { useSayfaAyarlari } from './useSayfaAyarlari';

/** The banner over the tab bar, for whoever is to see one. */
export function AltSabitBannerBase() {
  // Only 'reklamli' passes. While the answer is still 'bekle' nothing is drawn here, whereas
  // DisReklam already keeps the room.
  const reklamliMi = useReklamUyesi() === 'reklamli';
  const kapaliMi = useDebugReklamKapat();
  const sabitKapaliMi = useDebugReklamSabitKapat();
  const { noDisReklam } = useSayfaAyarlari();
  const reklamsizMi = useIsNoReklamSayfasi();
  const { disReklamlar, altSabitReklam } = useReklamConfig();
  const veri = altSabitReklam?.native;
  if (!reklamliMi || kapaliMi || noDisReklam || reklamsizMi) return null;
  // The hooks all stand above these returns, because React needs the same calls on each render.
  if (!disReklamlar || sabitKapaliMi || !veri || emptyObject(veri) || !reklamAgi.varMi) return null;
  return <AltSabitBanner veri={veri} />;
}
