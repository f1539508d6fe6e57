/*
 * Lays its children out in one sideways row and scrolls the item at activeIndex towards the middle
 * of the visible box. Two widths feed that calculation: the outer box's, stored after a delay, and
 * the content row's, stored as soon as it is reported. The scroll handler keeps the current offset
 * in a ref, so scrolling causes no render here. An effect tries the centring again when the index
 * or a width changes, because an attempt gives up while either width is still 0.
 */
import { type ReactNode, type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { platformBilgileri } from '../base/config/platformBilgileri';
import { useLog } from '../base/log/useLog';
import { useIsMounted } from '../base/useIsMounted';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { Buton } from './button/Buton';
import { JsonView } from './JsonView';
import { Kap } from './Kap';
import { Scroll, type ScrollRaporu } from './Scroll';
import { scrollToYHooks } from './scrollToYHooks';

type Props = {
  children?: ReactNode;
  className?: string;
  contentClassName?: string;
  cubukGoster?: boolean;
  /** The item to bring into view. */
  activeIndex?: number;
  refs?: RefObject<RefObject<View | null>[]>;
  onScroll?: (rapor: ScrollRaporu) => void;
  debug?: boolean;
  noButon?: boolean;
};

const KUTU_GECIKMESI = 500;

/** A row that scrolls sideways and, on iOS, keeps the chosen item in the middle. */
export function YatayScroll({
  children,
  className = '',
  contentClassName = '',
  cubukGoster = false,
  activeIndex,
  refs,
  onScroll,
  debug = false,
}: Props) {
  const listRef = useRef(null);
  const satirRef = useRef<View>(null);
  const konum = useRef(0);
  const olculdu = useRef(false);
  const gosterildiMi = useIsMounted();
  const log = useLog('YatayScrol2l', debug);
  const [kutuWidth, setKutuWidth] = useState(0);
  const [menuWidth, setMenuWidth] = useState(0);

  // Each resize starts its own timer, and the width counts only once that timer has fired. The row
  // may be gone by then, so gosterildiMi is read inside the timer and not when it is set.
  const kutuOlculdu = useCallback(
    ({ width }: { width: number }) => {
      setTimeout(() => {
        if (gosterildiMi.current) setKutuWidth(width);
        log('kutuWidth', width);
      }, KUTU_GECIKMESI);
    },
    [gosterildiMi, log],
  );

  // Each missing precondition ends the call without scrolling; a width that arrives later brings
  // the effect back here. The item is measured against satirRef, the content row, so x is a
  // position within the whole content and doesn't depend on how far the row is scrolled.
  const seciliyeGit = useNonReactiveCallback((sira: number | undefined, neden: string) => {
    if (platformBilgileri.androidP) return;
    const oge = sira === undefined ? undefined : refs?.current?.[sira]?.current;
    if (!listRef.current || !oge || !satirRef.current) return log('❌❌ listRef, refs yok', neden);
    if (!menuWidth) return log('❌❌ menuWidth yok', neden);
    if (!kutuWidth) return log('❌❌ kutuWidth yok', neden);
    oge.measureLayout(
      satirRef.current,
      (x, _y, w) => {
        olculdu.current = true;
        // True only when the whole item is inside the box. With an offset of 100 and a box of 300,
        // an item at x 250 and 80 wide ends at 330, within 400, so nothing moves. The left
        // comparison is strict: an item exactly at the left edge counts as not visible.
        const gorunur = x > konum.current && konum.current + kutuWidth >= x + w;
        const sinir = Math.max(0, menuWidth - kutuWidth);
        // Half the free space goes to the left of the item, then the result is clamped to what can
        // be scrolled. With a box of 300 and a row of 900 the limit is 600: an item 100 wide at x
        // 400 gives 300, one at 20 gives -80 and so 0, one at 800 gives 700 and so 600.
        const hedef = Math.min(sinir, Math.max(0, x - (kutuWidth - w) / 2));
        log('seciliyeGit', neden, { x, w, hedef, gorunur });
        if (!gorunur) scrollToYHooks(listRef, 0, hedef);
      },
      () => log('❌❌ itemRef.measure yok', neden),
    );
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the widths say when a measurement can succeed
  useEffect(() => {
    // Compared with undefined because index 0 is a valid item.
    if (activeIndex !== undefined) seciliyeGit(activeIndex, 'activeIndex');
  }, [activeIndex, kutuWidth, menuWidth, refs, seciliyeGit]);

  return (
    <Kap className="w-full">
      <Kap className={`w-full ${className}`} onResize={kutuOlculdu}>
        <Scroll
          horizontal
          baseRef={listRef}
          nativeScrollEventThrottle={1}
          scrollCubukGizle={!cubukGoster}
          onScroll={(rapor) => {
            // The report's scrollTop serves as the horizontal offset here; the visibility check
            // compares it with x.
            konum.current = rapor.scrollTop;
            onScroll?.(rapor);
          }}
        >
          <Kap
            className={`flex-row items-center ${contentClassName}`}
            baseRef={satirRef}
            onResize={({ width }) => setMenuWidth(width)}
          >
            {children}
          </Kap>
        </Scroll>
      </Kap>
      {debug && (
        <>
          <JsonView json={{ activeIndex, kutuWidth, menuWidth }} />
          <Buton onPress={() => seciliyeGit(activeIndex, 'debug')}>Seçiliye Git</Buton>
        </>
      )}
    </Kap>
  );
}
