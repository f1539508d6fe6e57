import type { ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';
import {
  KeyboardAvoidingView,
  KeyboardAwareScrollView,
  KeyboardController,
} from 'react-native-keyboard-controller';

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

// Room for the first find, in points.
const ILK_BULUNAN = 150;

/** A list whose header is searched in: the field stays clear of the keyboard, and the list where it was scrolled to. */
export const aramaliKaydirma = {
  renderScrollComponent: (kayan: ScrollViewProps) => (
    <KeyboardAwareScrollView {...kayan} bottomOffset={ILK_BULUNAN} disableScrollOnKeyboardHide />
  ),
};

/** What the keyboard covers now, in points. */
export const klavyeYuksekligi = () =>
  KeyboardController.isVisible() ? KeyboardController.state().height : 0;
