import type { HikayemItem } from '../../../api/kayit/hikaye';

type Props = {
  item: HikayemItem;
  gosterilenYer: string;
  yenile?: () => void;
  onSilindi?: () => void;
};

/** Will show a story to its writer, with what can be done with it. */
export const BenimHikayemItem = (_props: Props) => null;
