import type { Gonderi } from '../../../api/kayit/gonderi';

type Props = { gonderi: Gonderi; isOnEkran?: boolean; isOnEkranaYakin?: boolean };

/** Will show a post in a strip. */
export const GonderiYatay = (_props: Props) => null;
