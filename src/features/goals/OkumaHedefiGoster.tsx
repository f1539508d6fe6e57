import type { GonderiAlt } from '../../api/kayit/gonderi';
import type { GonderiStyle } from '../posts/card/gonderiStyleBul';

type Props = {
  veri: NonNullable<GonderiAlt['okuma_hedefleri']>;
  styles: GonderiStyle;
  onHedefiDuzenle?: () => void;
  onHedefiKaldir?: () => void;
};

/** Will show a reader's goal for the year. */
export const OkumaHedefiGoster = (_props: Props) => null;
