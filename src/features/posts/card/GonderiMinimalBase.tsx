import type { Gonderi } from '../../../api/kayit/gonderi';

type Props = {
  gonderi: Gonderi;
  disabled?: boolean;
  noBorder?: boolean;
  isOnEkran?: boolean;
  isOnEkranaYakin?: boolean;
};

/** Will show a post inside another one. */
export const GonderiMinimalBase = (_props: Props) => null;
