/** Will lead to the member's yearly report. */
export const YillikButon = (_props: { item: object; className?: string }) => null;
