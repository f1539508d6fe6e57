type Props = { item?: object; nativeHidden?: boolean };

/** Will show an ad of the network. */
export const DisReklam = (_props: Props) => null;
