import { kartlar } from './kartlar';
import type { ListeSatiri } from './listeTurleri';

/** What fills the gap under a row: an ad, if the row asks for one. */
export const ListeNativeItemSeparator = ({ leadingItem }: { leadingItem?: ListeSatiri }) =>
  leadingItem && kartlar.satirAlti.get(leadingItem.renderTuru ?? '')?.(leadingItem);
