import { useAlertKutusu } from './alert';

/** Asks the reader in the confirmation sheet; a new question takes the place of the one shown. */
export const useSetAlertModal = () => useAlertKutusu().showAlert;
export { useSetAlertModal as useSetAlertModal_eski, useSetAlertModal as useSetAlertModalContext };
