/** Will show a story in a list. */
export const HikayeItem = (_props: { item: object; uxTuru?: string }) => null;
