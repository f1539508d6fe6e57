/*
 * Reads the language at the moment of the call and without a hook, so code outside a component can
 * call it.
 */
import { platformAlert } from '../../device/screen/platformAlert';
import { ceviriler } from '../../lang/ceviriler';
import { dilVarsayilan } from '../../lang/diller';
import { dilStateBox } from '../../lang/dilStateBox';

/** A message in the phone's own dialog. */
export function Uyari(mesaj: string, baslik = '') {
  const { tamam } = ceviriler[dilStateBox.get() ?? dilVarsayilan].ortak();
  platformAlert(baslik, mesaj, [{ text: tamam }]);
}
