/** Logs needless redrawing, in beta builds. */
export const DebugRerenders = () => null;
