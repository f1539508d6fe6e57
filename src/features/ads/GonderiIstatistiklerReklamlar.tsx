type Props = { liste: Record<string, unknown>[] };

/** Will show how the ads of a post do. */
export const GonderiIstatistiklerReklamlar = (_props: Props) => null;
