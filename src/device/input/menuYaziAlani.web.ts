// No keyboard covers the preview, and the sheet's own field asks the browser for one.
export { TextInput as MenuYaziAlani } from 'react-native';
