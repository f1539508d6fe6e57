import { createStateBox } from '../base/createStateBox';

/** The app is in the foreground. */
export const appStateBox = createStateBox('appState', true);
