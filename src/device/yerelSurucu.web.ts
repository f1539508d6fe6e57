/**
 * A constant on the web: whoever asks for yerelSurucu gets false.
 */
export const yerelSurucu = false;
