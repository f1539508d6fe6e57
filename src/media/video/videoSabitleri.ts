// Seconds, all of them.

/** A video this long shows how far it has come. */
export const videoCubukMinSn = 30;
/** It waits for the network when less than this is loaded ahead, and more than this is missing. */
export const videoMinSureFarki = 7;
/** The step in which watching is counted. */
export const videoToplamIzlenmeTetiklemeSn = 0.2;
export const videoOnIzleniyorTetiklenmeSn = 20;

/** Turned on, beta builds show what each player does. */
export const videoDebugView: boolean = false;
