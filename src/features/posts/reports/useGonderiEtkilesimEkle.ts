import type { Gonderi } from '../../../api/kayit/gonderi';

export type GonderiEtkilesimTuru = string;

type Etkilesim = { gonderi: Gonderi; turu: GonderiEtkilesimTuru; ekData?: Record<string, unknown> };

const bildir = (_etkilesim: Etkilesim) => {};

/** Will tell the service what a member did with a post. */
export const useGonderiEtkilesimEkle = () => bildir;
