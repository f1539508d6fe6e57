/** The toolkit's text: inside another it flows along and can be pressed by itself. */
export { Text as TextNative } from 'react-native';
