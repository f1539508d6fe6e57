import { createContext } from 'react';

/** On a post's own page: goes to the field in which comments are written. */
export const YorumYazContext = createContext<(() => void) | undefined>(undefined);
