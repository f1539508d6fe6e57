/**
 * One button of a dialog; without `onPress`, a press in the browser just closes it.
 */
export type UyariButonu = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

export type PlatformAlert = (
  baslik: string,
  mesaj?: string,
  butonlar?: UyariButonu[],
  secenekler?: { cancelable?: boolean; onDismiss?: () => void },
) => void;
