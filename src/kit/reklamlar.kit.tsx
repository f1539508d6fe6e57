/*
 * Draws four ad components one under another with fixed props: the drawer gets a closeDrawer
 * without effect, and the banner is tied to post 3, marked as no video.
 */
import { ReklamlarHakkinda } from '../features/ads/about/ReklamlarHakkinda';
import { DrawerReklamlar } from '../features/ads/DrawerReklamlar';
import { GonderiIstatistikReklamBanner } from '../features/ads/GonderiIstatistikReklamBanner';
import { KonusmaReklamItem } from '../features/ads/KonusmaReklamItem';

export const baslik = 'Ads';

export default function Reklamlar() {
  return (
    <>
      <DrawerReklamlar closeDrawer={() => {}} />
      <GonderiIstatistikReklamBanner gonderiId={3} isVideo={false} />
      <ReklamlarHakkinda />
      <KonusmaReklamItem />
    </>
  );
}
