type Props = { item: object; className?: string; onPressed?: () => void; dikey?: boolean };

/** Will lead to the member's yearly report. */
export const YillikButon = (_props: Props) => null;
