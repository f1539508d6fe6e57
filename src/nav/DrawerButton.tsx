import { HeaderButon } from '../ui/HeaderButon';
import { IkonMtMenu } from '../ui/ikonlar';
import { useSetDrawer } from './DrawerProvider';

/** Opens the side drawer. */
export function DrawerButton() {
  const setDrawer = useSetDrawer();
  return (
    <HeaderButon IkonComponent={IkonMtMenu} ikonFontSize={26} onPress={() => setDrawer(true)} />
  );
}
