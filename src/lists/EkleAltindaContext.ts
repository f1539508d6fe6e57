import { createContext } from 'react';

/** Whether the button for a new post floats over the page. */
export const EkleAltindaContext = createContext(false);
