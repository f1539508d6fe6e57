import type { ComponentType } from 'react';

/** A page that the preview shows in place of the app. Phones have none. */
export const ekSayfa = (): ComponentType | undefined => undefined;
