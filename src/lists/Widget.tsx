/*
 * Draws a full-width block whose heading row is a button and whose children stand below it. One
 * prop, the press action, decides whether the heading takes presses, changes colour under them and
 * ends with an arrow, so a block without a page of its own looks plain.
 */
import type { ReactNode } from 'react';
import type { BasmaEylemi } from '../ui/basmaEylemi';
import { Dugme } from '../ui/Dugme';
import { IkonSag } from '../ui/icon/ikonlar';
import { Kap } from '../ui/Kap';
import { Yazi } from '../ui/Yazi';

export type WidgetProps = {
  baslik?: string;
  /**
   * Stands inside the title's own text, after a space; an empty string draws nothing.
   */
  baslikMini?: string;
  baslikOnPress?: BasmaEylemi;
  hLevel?: number;
  isSmall?: boolean;
  noSpace?: boolean;
  className?: string;
  children?: ReactNode;
};

/** A titled block; the title leads to a page of its own, if there is one. */
export function Widget({
  baslik,
  baslikMini,
  baslikOnPress,
  isSmall,
  noSpace,
  className = '',
  children,
}: WidgetProps) {
  // Added only when there is a press action. A small block is rounded at any width, others from
  // the md breakpoint up.
  const basili = `hover:bg-button-hover active:bg-button-selected ${isSmall ? 'rounded-2' : 'md:rounded-2'}`;
  return (
    <Kap className={`w-full ${noSpace ? '' : 'mv-4 '}${className}`}>
      <Dugme
        className={`flex-row items-center gap-2 mv-1 pv-1 ${isSmall ? '' : 'ph-4 '}${baslikOnPress ? basili : ''}`}
        onPress={baslikOnPress}
        noPress={!baslikOnPress}
        hitSlop={{ top: 6, bottom: 6 }}
      >
        <Kap className="max-w-yuzde-90">
          <Yazi fb fontSize={16}>
            {baslik}
            {!!baslikMini && (
              <Yazi noTextClass silik fontSize={12}>
                {` ${baslikMini}`}
              </Yazi>
            )}
          </Yazi>
        </Kap>
        {baslikOnPress && <IkonSag />}
      </Dugme>
      {children}
    </Kap>
  );
}
export { Widget as Widget_Eski };
