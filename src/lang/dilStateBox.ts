import { createStateBox } from '../base/createStateBox';
import type { Dil } from './diller';

/** The interface language, for code outside the view tree. */
export const dilStateBox = createStateBox<Dil | undefined>('dil', undefined);
