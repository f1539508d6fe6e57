import type { Gonderi } from '../../../api/kayit/gonderi';

/** Will tell the service how long a post was on the screen. */
export const useGonderiAnalizGonder = (_gosterim: { gonderi: Gonderi; isOnEkran?: boolean }) => {};
