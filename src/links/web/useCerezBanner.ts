/**
 * Answers that the banner isn't active, with the same shared object on each call.
 */
const banner = { isActive: false, kapat: undefined };

export const useCerezBanner = () => banner;
