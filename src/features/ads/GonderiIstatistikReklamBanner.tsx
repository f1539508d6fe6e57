import type { Sayi } from '../../api/kayit/degerler';

type Props = { gonderiId: Sayi; isVideo: boolean };

/** Will offer to promote a post. */
export const GonderiIstatistikReklamBanner = (_props: Props) => null;
