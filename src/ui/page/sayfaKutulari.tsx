/*
 * Small layout boxes for pages: a gap, a box that fills the height, a ruled block and a box with
 * safe-area padding. They hold no state and only turn their props into class names.
 */
import type { ReactNode, Ref } from 'react';
import type { View } from 'react-native';
import { Kap } from '../Kap';

type Props = { children?: ReactNode; className?: string };

export const Bosluk = ({ yarim }: { yarim?: boolean }) => (
  <Kap className={yarim ? 'mt-2' : 'mt-4'} />
);

export const FullHeight = ({
  children,
  className = '',
  baseRef,
}: Props & { baseRef?: Ref<View> }) => (
  <Kap className={`flex-1 ${className}`} baseRef={baseRef}>
    {children}
  </Kap>
);

type OrtaBaseProps = Props & { noMarginBottom?: boolean; inListe?: boolean };

/** A block of content with a line under it. */
export function OrtaBase({ children, className = '', noMarginBottom, inListe }: OrtaBaseProps) {
  // Has no effect with inListe, which brings spacing of its own, so noMarginBottom changes nothing
  // there.
  const bosluk = noMarginBottom ? '' : ' md:mb-3 md-:mb-2  md:pt-3 md-:pt-2';
  return (
    <Kap className={`bg-ana border-b border-cizgi ${className}${inListe ? ' mt-3 pb-3' : bosluk}`}>
      {children}
    </Kap>
  );
}

type GuvenliProps = Props & {
  isBottom?: boolean;
  noSafe?: boolean;
  bottom?: boolean;
  left?: boolean;
};

/** Keeps its children clear of the phone's edges. */
export function GuvenliBase({ children, className = '', isBottom, noSafe }: GuvenliProps) {
  // One box pads one edge only, the top unless isBottom is set; noSafe drops that padding as well.
  const kenar = isBottom ? 'pb-safe' : 'pt-safe';
  return <Kap className={`${noSafe ? '' : kenar} ${className}`}>{children}</Kap>;
}
