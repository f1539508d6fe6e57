import type { ReactNode } from 'react';
import { KeyboardAvoidingView, KeyboardController } from 'react-native-keyboard-controller';

export {
  KeyboardAwareScrollView as KlavyeScroll,
  KeyboardProvider as KlavyeSaglayici,
} from 'react-native-keyboard-controller';

type Props = { children: ReactNode; enabled?: boolean };

/** The foot of a screen: rises with the keyboard. */
export const KlavyeUstu = ({ children, enabled }: Props) => (
  <KeyboardAvoidingView behavior="padding" automaticOffset enabled={enabled}>
    {children}
  </KeyboardAvoidingView>
);

/** What the keyboard covers now, in points. */
export const klavyeYuksekligi = () =>
  KeyboardController.isVisible() ? KeyboardController.state().height : 0;
