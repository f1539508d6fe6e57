/** Animations run on the phone's own thread. */
export const yerelSurucu = true;
