/** Will hold the banner over the tab bar. */
export const AltSabitBannerBase = () => null;
