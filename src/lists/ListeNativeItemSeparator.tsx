import { DisReklam } from '../features/ads/DisReklam';
import type { ListeSatiri } from './listeTurleri';

/** An ad fills the gap under a row that asks for one. */
export const ListeNativeItemSeparator = ({ leadingItem }: { leadingItem?: ListeSatiri }) =>
  leadingItem?.renderTuru === 'reklam' ? (
    <DisReklam veri={leadingItem} nativeHidden={false} />
  ) : null;
