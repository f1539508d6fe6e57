/*
 * Draws a header button that opens the side drawer by setting the state held by DrawerProvider.
 */
import { useEkMetin } from '../../lang/useEkMetin';
import { useSetDrawer } from '../../ui/drawer/DrawerProvider';
import { IkonMtMenu } from '../../ui/icon/ikonlar';
import { HeaderButon } from '../../ui/page/HeaderButon';

/** Opens the side drawer. */
export function DrawerButton() {
  const setDrawer = useSetDrawer();
  // The icon has no words beside it, so accessTitle takes the extra text 'menu'.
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
