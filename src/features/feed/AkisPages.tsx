/*
 * Draws the feed's opening screen: a top bar with the drawer button at its left, above a list. The
 * list's address comes from ilkListe instead of being written here, so whatever else uses that
 * object stays in step with this screen.
 */
import { useNativeGiris } from '../../app/useNativeGiris';
import { useCeviri } from '../../lang/useCeviri';
import { Liste } from '../../lists/Liste';
import { useListeRenderItem } from '../../lists/useListeRenderItem';
import { DrawerButton } from '../../nav/drawer/DrawerButton';
import { Kap } from '../../ui/Kap';
import { AkisUstMenuButonlar } from '../../ui/page/AkisUstMenuButonlar';
import { UstMenu } from '../../ui/page/UstMenu';
import { ilkListe } from './ilkListe';

/** The first screen. */
export function AkisPages() {
  useNativeGiris();
  const renderItem = useListeRenderItem();
  const { kitaplar } = useCeviri('ortak');
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={kitaplar} solButon={<DrawerButton />} sagButon={<AkisUstMenuButonlar />} />
      <Liste url={ilkListe.url} renderItem={renderItem} />
    </Kap>
  );
}
