/*
 * Draws a heading and a wrapping group of icon buttons, one for each entry of a fixed table. A
 * press hides the surrounding menu and then opens the page of that entry.
 */
import { useCeviri } from '../../lang/useCeviri';
import type { SayfaAdi } from '../../links/routes/nativeRouterList';
import { useLinkDynamic } from '../../links/useLinkDynamic';
import { Dugme } from '../../ui/Dugme';
import { DrawerBilgi } from '../../ui/drawer/DrawerBilgi';
import { DrawerCizgi } from '../../ui/drawer/DrawerCizgi';
import {
  IkonMtKitaplarBos,
  IkonV3AlintiBos,
  IkonV3DergiBos,
  IkonV3IletiBos,
  IkonV3IncelemeBos,
  IkonV3OkurBos,
  IkonV3YazarBos,
} from '../../ui/icon/ikonlar';
import type { IkonTuru } from '../../ui/icon/ikonProps';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';

/**
 * The name in each entry serves as route, React key and key into the 'bolumler' texts, so a new
 * page needs a text of the same name. The satisfies check rejects unknown routes, and as const
 * keeps the exact names that m[sayfa] relies on. The order here is the order on screen.
 */
const sayfalar = [
  ['incelemeler', IkonV3IncelemeBos],
  ['alintilar', IkonV3AlintiBos],
  ['iletiler', IkonV3IletiBos],
  ['kitaplar', IkonMtKitaplarBos],
  ['yazarlar', IkonV3YazarBos],
  ['dergiler', IkonV3DergiBos],
  ['okurlar', IkonV3OkurBos],
] as const satisfies readonly (readonly [SayfaAdi, IkonTuru])[];

/** The pages to wander through. */
export function DrawerKesfet({ setHiddenVisible }: { setHiddenVisible: () => void }) {
  const m = useCeviri('bolumler');
  const link = useLinkDynamic();
  // ac(sayfa) runs while rendering and returns the handler. The link itself is built only on the
  // press, after the menu has been told to hide.
  const ac = (sayfa: SayfaAdi) => () => {
    setHiddenVisible();
    link(sayfa).onPress();
  };
  return (
    <>
      <DrawerCizgi />
      <DrawerBilgi>{m.kesfet}</DrawerBilgi>
      <Kap className="flex-row flex-wrap justify-center gap-3 ml-eksi-2 mr-eksi-2 pt-2 pb-safe">
        {sayfalar.map(([sayfa, Ikon]) => (
          <Dugme
            key={sayfa}
            className="w-yuzde-30 flex-center pv-3 rounded-2 hover:bg-button-hover active:bg-button-selected"
            onPress={ac(sayfa)}
          >
            <Ikon fontSize={24} />
            <Yazi tekSatir fontSize={13} className="mt-1">
              {m[sayfa]}
            </Yazi>
          </Dugme>
        ))}
      </Kap>
    </>
  );
}
