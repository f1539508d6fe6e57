/** The site's page reloads; the app has none. */
export const NextRouter: { reload?: () => void } = {};
