import type { ReactNode } from 'react';
import { platformBilgileri } from '../../base/config/platformBilgileri';
import { Kap } from '../Kap';

type Props = {
  children?: ReactNode;
  noSafe?: boolean;
  transparent?: boolean;
  modal?: boolean;
  className?: string;
};

/** The shell of a top bar: room for the status bar, the bar's height, its background. */
export function GuvenliUstMenu({
  children,
  noSafe = false,
  transparent = false,
  modal = false,
  className = '',
}: Props) {
  const yukseklik = modal && platformBilgileri.iosP ? 'h-ust-menu-arti-5' : 'h-ust-menu-ham';
  return (
    <Kap
      className={`w-full z-index-menu ${noSafe ? '' : 'pt-safe '}${transparent ? 'bg-transparent' : 'bg-ana'} ${className}`}
    >
      <Kap className={`w-full items-center ${yukseklik}`}>{children}</Kap>
    </Kap>
  );
}
