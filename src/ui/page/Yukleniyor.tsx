/*
 * Draws the platform's spinner in a colour taken from the current theme, with tersRenk and beyaz
 * passed on to that choice. Unless sade is set, it grows to fill its parent and centres the
 * spinner there.
 */
import { ActivityIndicator } from 'react-native';
import { useMevcutTema } from '../../style/temaContext';
import { useYukleniyorTintColor } from '../../style/temaYardimcilari';
import { Kap } from '../Kap';

type Props = {
  size?: 'normal' | 'small' | 'large';
  /** The spinner alone, without the space around it. */
  sade?: boolean;
  className?: string;
  tersRenk?: boolean;
  beyaz?: boolean;
};

/**
 * 'normal' is no size that ActivityIndicator knows, so it is passed as undefined and the default
 * applies.
 */
export function Yukleniyor({ size = 'normal', sade, className = '', tersRenk, beyaz }: Props) {
  const renk = useYukleniyorTintColor({ mevcutTema: useMevcutTema(), tersRenk, beyaz });
  return (
    <Kap className={`${sade ? '' : 'flex-1 flex-center p-5 '}${className}`}>
      <ActivityIndicator color={renk} size={size === 'normal' ? undefined : size} />
    </Kap>
  );
}
