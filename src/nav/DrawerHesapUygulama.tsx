/*
 * Adds two rows to a menu: one shares the app's store address, the other opens it. Both use the
 * address that is picked once, when the module loads.
 */
import { ortakDegiskenler } from '../app/ortakDegiskenler';
import { platformBilgileri } from '../app/platformBilgileri';
import { useCeviri } from '../lang/useCeviri';
import { AcilirMenuItem } from '../ui/AcilirMenuItem';
import { DisaridaPaylas } from '../ui/DisaridaPaylas';
import { IkonAppStore, IkonGooglePlay } from '../ui/ikonlar';
import { IkonDisaridaPaylas } from '../ui/platformIkonlari';
import { DrawerCizgi } from './DrawerCizgi';
import { useLinkDis } from './useLinkDis';

const { iosP } = platformBilgileri;
const { appStore, googlePlay } = ortakDegiskenler.magazlar;
/**
 * Whatever is not iOS gets the Google Play address. The icon of the second row uses the same test,
 * so change both together.
 */
const magaza = iosP ? appStore : googlePlay;

/** Sharing and supporting the app itself. */
export function DrawerHesapUygulama({ setHiddenVisible }: { setHiddenVisible: () => void }) {
  const { uygulamaPaylas, uygulamaDestekle } = useCeviri('ortak');
  // disLink(magaza) is called while rendering, and its result is the press handler.
  const disLink = useLinkDis();
  return (
    <>
      <DrawerCizgi />
      <DisaridaPaylas link={magaza} onOpen={setHiddenVisible}>
        <AcilirMenuItem title={uygulamaPaylas} IkonR={IkonDisaridaPaylas} />
      </DisaridaPaylas>
      <AcilirMenuItem
        title={uygulamaDestekle}
        IkonR={iosP ? IkonAppStore : IkonGooglePlay}
        setHiddenVisible={setHiddenVisible}
        onPress={disLink(magaza)}
      />
    </>
  );
}
