/** Will ask the reader how they like the app. */
export const GeriBildirimButon = (_props: { item: object; isOnEkran?: boolean }) => null;
