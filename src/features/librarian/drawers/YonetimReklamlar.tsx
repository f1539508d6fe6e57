/*
 * Draws the advertising section of the administration menu: a divider, a heading and the entries
 * for payments, posts, buttons, adverts and accounts. One right covers the whole section, and the
 * counts come from the menu object passed in.
 */
import { nu } from '../../../base/nu';
import { useLinkYonetim } from '../../../links/useLinkYonetim';
import { DrawerBilgi } from '../../../ui/drawer/DrawerBilgi';
import { DrawerCizgi } from '../../../ui/drawer/DrawerCizgi';
import { DrawerItem } from '../../../ui/drawer/DrawerItem';
import {
  IkonMtGonderBos,
  IkonMtReklamlar,
  IkonOdemeler,
  IkonSag,
  IkonV3OkurBos,
} from '../../../ui/icon/ikonlar';
import type { YonetimMenuProps } from './yonetimMenusu';

/** What advertisers pay for, and wait for. */
export function YonetimReklamlar({ menu, closeDrawer, mini }: YonetimMenuProps) {
  const yonetim = useLinkYonetim();
  // Returning null here also leaves out the divider and heading, so no empty section remains.
  if (!menu.yetkiReklamYonetimi) return null;
  const ortak = { closeDrawer, mini };
  // Kept in a variable because it is both tested and printed: 4 shows the invoice entry with "4
  // ödeme", while zero or nothing hides it. That entry opens the same page as the payments,
  // narrowed by `turu` and sorted by `s`.
  const faturalar = menu.bekleyenReklamOdemeFaturalar;
  // In the `mini` form the heading is dropped and the divider alone marks the section.
  return (
    <>
      <DrawerCizgi mini={mini} />
      {!mini && <DrawerBilgi>Reklamlar</DrawerBilgi>}
      <DrawerItem
        {...ortak}
        title="Ödemeler"
        ikon={IkonOdemeler}
        sayi={menu.bekleyenReklamOdemeleri}
        onPress={yonetim('reklamlar/odemeler')}
      />
      {nu(faturalar) > 0 && (
        <DrawerItem
          {...ortak}
          title="Fatura Kesilecekler"
          ikon={IkonSag}
          bilgi={`${faturalar} ödeme`}
          onPress={yonetim('reklamlar/odemeler', { turu: 'fatura-bekleyenler', s: 'en-eskiler' })}
        />
      )}
      <DrawerItem
        {...ortak}
        title="Gönderiler"
        ikon={IkonMtGonderBos}
        sayi={menu.bekleyenReklamGonderieri}
        onPress={yonetim('reklamlar/gonderiler')}
      />
      <DrawerItem
        {...ortak}
        title="Düğmeler"
        ikon={IkonMtGonderBos}
        sayi={menu.bekleyenReklamButonlar}
        onPress={yonetim('reklamlar/butonlar')}
      />
      <DrawerItem
        {...ortak}
        title="Reklamlar"
        ikon={IkonMtReklamlar}
        sayi={menu.bekleyenReklamlar}
        onPress={yonetim('reklamlar/reklamlar')}
      />
      <DrawerItem
        {...ortak}
        title="Hesaplar"
        ikon={IkonV3OkurBos}
        onPress={yonetim('reklamlar/hesaplar')}
      />
    </>
  );
}
