import type { Gonderi } from '../../../api/kayit/gonderi';
import type { GonderiIslemRef } from '../card/GonderiIslemRef';
import type { UxTuru } from '../card/gonderiStyleBul';

type Props = { uxTuru: UxTuru; gonderi: Gonderi; gonderiIslemRef: GonderiIslemRef };

/** Will show what a sponsored post asks the reader to do. */
export const GonderiReklamButon = (_props: Props) => null;
