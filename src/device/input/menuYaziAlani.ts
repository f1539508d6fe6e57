/** A text field in a sheet, which the sheet follows when the keyboard opens. */
export { BottomSheetTextInput as MenuYaziAlani } from '@gorhom/bottom-sheet';
