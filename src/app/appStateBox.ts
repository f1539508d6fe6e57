import { createStateBox } from './createStateBox';

/** The app is in the foreground. */
export const appStateBox = createStateBox('appState', true);
