/** Will show a story in a strip. */
export const HikayeYatayItem = (_props: { item: object }) => null;
