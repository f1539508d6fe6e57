import type { Sayi } from '../../../api/kayit/degerler';

type Props = { okurId?: Sayi; isOnEkran?: boolean };

/** Will suggest readers to follow, once it is on the screen. */
export const OkurTakipOnerileriLazy = (_props: Props) => null;
