/*
 * Builds the class list for a button's box from its variant, size and state, and hands it to Dugme
 * along with the press settings.
 */
import { butonRounded } from '../../base/config/config';
import { Dugme, type DugmeProps } from '../Dugme';
import {
  type ButonSize,
  type ButonVariant,
  butonKaresi,
  butonKutuClasslari,
  PARMAK_PAYI,
} from './butonBicimleri';

/**
 * style2 and noButtonRole are left out of the type, so callers change the look through className.
 */
export type ButonBaseProps = Omit<DugmeProps, 'style2' | 'noButtonRole'> & {
  size?: ButonSize;
  variant?: ButonVariant;
  /** A square of the size's side, cut to a circle. */
  yuvarlak?: boolean;
};

/** The box of every button. */
export function ButonBase({
  disabled = false,
  size = 'normal',
  variant = 'mavi',
  yuvarlak = false,
  className = '',
  onPress,
  noPress,
  hitSlop = PARMAK_PAYI,
  ...digerleri
}: ButonBaseProps) {
  // Parts that don't apply are false or empty and are filtered out before joining. A disabled
  // 'mavi' box, for one, gets its plain colours and opacity-65 but no pressed look.
  const classlar = [
    'overflow-hidden max-w-full flex-center border',
    butonKutuClasslari(variant, disabled),
    disabled && 'opacity-65',
    yuvarlak && butonKaresi(size),
    butonRounded,
    className,
  ];
  return (
    <Dugme
      {...digerleri}
      className={classlar.filter(Boolean).join(' ')}
      onPress={onPress}
      disabled={disabled}
      noPress={noPress || !onPress}
      hitSlop={hitSlop}
    />
  );
}
