export { useIsFocused as useNativeIsFocused } from '@react-navigation/native';
