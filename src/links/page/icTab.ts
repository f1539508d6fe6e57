/** The param by which a link tells a screen with top tabs which one to open first. */
export const ilkTabParami = '_nativeIlkTab';
