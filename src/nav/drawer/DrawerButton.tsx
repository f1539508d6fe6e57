import { useEkMetin } from '../../lang/useEkMetin';
import { IkonMtMenu } from '../../ui/icon/ikonlar';
import { HeaderButon } from '../../ui/page/HeaderButon';
import { useSetDrawer } from './DrawerProvider';

/** Opens the side drawer. */
export function DrawerButton() {
  const setDrawer = useSetDrawer();
  const ek = useEkMetin();
  return (
    <HeaderButon
      IkonComponent={IkonMtMenu}
      ikonFontSize={26}
      onPress={() => setDrawer(true)}
      accessTitle={ek('menu')}
    />
  );
}
