import { createContext } from 'react';

/** Scrolls the page until a height in the window is clear of the keyboard. Text fields do without; web pages need it. */
export const ImlecGostericiContext = createContext<((pencereY: number) => void) | undefined>(
  undefined,
);
