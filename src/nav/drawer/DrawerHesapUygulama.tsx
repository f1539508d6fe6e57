/*
 * Draws a dividing line and two menu rows about the app itself, one to share its store address and
 * one to open it. The platform is tested when the module loads, so the address stays the same for
 * the whole run.
 */
import { ortakDegiskenler } from '../../base/config/ortakDegiskenler';
import { platformBilgileri } from '../../base/config/platformBilgileri';
import { useCeviri } from '../../lang/useCeviri';
import { useLinkDis } from '../../links/useLinkDis';
import { DisaridaPaylas } from '../../ui/button/DisaridaPaylas';
import { DrawerCizgi } from '../../ui/drawer/DrawerCizgi';
import { IkonAppStore, IkonGooglePlay } from '../../ui/icon/ikonlar';
import { IkonDisaridaPaylas } from '../../ui/icon/platformIkonlari';
import { AcilirMenuItem } from '../../ui/sheet/AcilirMenuItem';

const { iosP } = platformBilgileri;
const { appStore, googlePlay } = ortakDegiskenler.magazlar;
/**
 * On iOS this is the App Store address, everywhere else the Google Play one. IkonR below repeats
 * the test and has to stay in step with it.
 */
const magaza = iosP ? appStore : googlePlay;

/** Sharing and supporting the app itself. */
export function DrawerHesapUygulama({ setHiddenVisible }: { setHiddenVisible: () => void }) {
  const { uygulamaPaylas, uygulamaDestekle } = useCeviri('ortak');
  // setHiddenVisible reaches the share row as onOpen, but the second row as a prop beside its
  // press handler.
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
