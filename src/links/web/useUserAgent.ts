/**
 * Reports a mobile device that is neither iOS, Android nor bot.
 */
const telefon = { isMobile: true, isIos: false, isAndroid: false, isBot: false } as const;

export const useUserAgent = () => telefon;
