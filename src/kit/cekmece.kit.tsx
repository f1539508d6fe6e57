/*
 * Shows the rows of the drawer twice, side by side: once in full width and once in the narrow
 * form. Both columns come from the same component, so a row added there appears in each of them.
 */
import { DrawerBilgi } from '../ui/drawer/DrawerBilgi';
import { DrawerCizgi } from '../ui/drawer/DrawerCizgi';
import { DrawerItem } from '../ui/drawer/DrawerItem';
import { DrawerItemMenu } from '../ui/drawer/DrawerItemMenu';
import {
  IkonIsteklerim,
  IkonMtAnaSayfaBos,
  IkonMtAnaSayfaDolu,
  IkonSag,
  IkonV3KitapBos,
  IkonYonetim,
} from '../ui/icon/ikonlar';
import { Kap } from '../ui/Kap';

export const baslik = 'Drawer rows';

const bos = () => {};
/**
 * One row is active and has a note, one has an icon at its right, one is plain. Both menus below
 * share this list.
 */
const altItemler = [
  { title: 'Bekleyenler', onPress: bos, active: true, bilgi: '3 tanesi acil' },
  { title: 'Çözülenler', onPress: bos, SagIkon: IkonSag },
  { title: 'Yeni istek', onPress: bos },
];

/**
 * `mini` has to be handed to each row; none learns it from its surroundings. Of the two menus only
 * the first starts open, and the count comes both as a number and as text.
 */
function Satirlar({ mini }: { mini?: boolean }) {
  return (
    <>
      <DrawerItem
        mini={mini}
        title="Akış"
        ikon={IkonMtAnaSayfaBos}
        ikonActive={IkonMtAnaSayfaDolu}
        active
        nokta
        onPress={bos}
      />
      <DrawerItem mini={mini} title="Yönetim" ikon={IkonYonetim} sayi={12} onPress={bos} />
      <DrawerItem
        mini={mini}
        title="Kütüphanecilik"
        ikon={IkonV3KitapBos}
        bilgi="12 istek çözümlenmeyi bekliyor"
        IkonSag={IkonSag}
        onPress={bos}
      />
      <DrawerItemMenu
        mini={mini}
        title="İstekler"
        ikon={IkonIsteklerim}
        sayi="3"
        altItemler={altItemler}
        initialOpen
      />
      <DrawerCizgi mini={mini} />
      <DrawerItemMenu
        mini={mini}
        title="Kapalı menü"
        ikon={IkonIsteklerim}
        sayi="3"
        bilgi="Açılınca gider"
        altItemler={altItemler}
      />
    </>
  );
}

export default function Cekmece() {
  return (
    <Kap className="flex-row gap-4">
      <Kap className="flex-1">
        <DrawerBilgi>Keşfet</DrawerBilgi>
        <Satirlar />
      </Kap>
      <Kap className="w-16">
        <Satirlar mini />
      </Kap>
    </Kap>
  );
}
