/*
 * Draws a header button with a menu icon that sets the drawer's shared state to open.
 */
import { useCeviri } from '../lang/useCeviri';
import { HeaderButon } from '../ui/HeaderButon';
import { IkonMtMenu } from '../ui/ikonlar';
import { useSetDrawer } from './DrawerProvider';

/** Opens the side drawer. */
export function DrawerButton() {
  const setDrawer = useSetDrawer();
  // The button shows no words, so this text goes to accessTitle.
  const { dahaFazla } = useCeviri('ortak');
  return (
    <HeaderButon
      IkonComponent={IkonMtMenu}
      ikonFontSize={26}
      onPress={() => setDrawer(true)}
      accessTitle={dahaFazla}
    />
  );
}
