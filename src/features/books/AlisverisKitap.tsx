type Props = { veri: object; onlyGenel?: boolean };

/** Will show a book with its prices. */
export const AlisverisKitap = (_props: Props) => null;
