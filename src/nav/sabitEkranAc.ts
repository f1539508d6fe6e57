import { modalAc, type SekmeIslemi, sekmedeAc } from './kokNavigasyon';
import type { LinkNesnesi } from './LinkNesnesi';
import { nativeAltTabFocusedTab } from './nativeAltTabFocusedTab';
import { type AltTabAdi, nativeAltTablar } from './nativeAltTablar';
import type { NavKaydi } from './useNav';
import type { YolParams } from './YolParams';

export type SabitEkranIstegi = {
  /** The screen's name, without tab prefix. */
  href: string;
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
    if (sekme === '') return modalAc(href, props, islem);
    const acilacak = sekme ?? nativeAltTabFocusedTab();
    sekmedeAc(nativeAltTablar[acilacak], acilacak + href, props, islem);
  };
  if (toObject) return { onPress };
  onPress();
}
