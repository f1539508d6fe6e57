/*
 * Opens a screen registered under a fixed name, or returns a link that will do so. One press
 * handler serves both cases: it runs the caller's extra step, then changes the current params,
 * opens a modal or opens the screen in a tab.
 */
import { type AltTabAdi, nativeAltTablar } from '../base/nativeAltTablar';
import type { LinkNesnesi } from './LinkNesnesi';
import { modalAc, type SekmeIslemi, sekmedeAc } from './page/kokNavigasyon';
import type { NavKaydi } from './page/NavKaydi';
import { nativeAltTabFocusedTab } from './page/nativeAltTabFocusedTab';
import type { EkranAdi } from './routes/EkranTablosu';
import type { YolParams } from './routes/YolParams';

export type SabitEkranIstegi = {
  /** The screen's name, without tab prefix. */
  href: EkranAdi;
  props?: YolParams;
  onPressEk?: () => void;
  /** Return the link instead of opening it at once. */
  toObject?: boolean;
  forceAnaEkran?: AltTabAdi | '';
  isSetParams?: boolean;
};

export function sabitEkranAc(
  { href, props, onPressEk, toObject, isSetParams }: SabitEkranIstegi,
  { navigation }: NavKaydi,
  sekme: AltTabAdi | '' | undefined,
  islem: SekmeIslemi,
): LinkNesnesi | undefined {
  const onPress = () => {
    onPressEk?.();
    if (isSetParams) return navigation.setParams(props ?? {});
    // Only the empty string asks for a modal; undefined means the focused tab.
    if (sekme === '') return modalAc(href, props, islem);
    // The focused tab is read at press time, so a link made earlier follows the reader to another
    // tab. Its name is also the prefix of the screen's name.
    const acilacak = sekme ?? nativeAltTabFocusedTab();
    sekmedeAc(nativeAltTablar[acilacak], acilacak + href, props, islem);
  };
  if (toObject) return { onPress };
  onPress();
}
