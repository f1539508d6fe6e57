export {
  KeyboardAwareScrollView as KlavyeScroll,
  KeyboardProvider as KlavyeSaglayici,
} from 'react-native-keyboard-controller';
