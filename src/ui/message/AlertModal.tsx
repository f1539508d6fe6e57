import { useEffect, useRef } from 'react';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useCeviri } from '../../lang/useCeviri';
import { Buton } from '../button/Buton';
import { Kap } from '../Kap';
import { AcilirMenu } from '../sheet/AcilirMenu';
import { AcilirMenuScroll } from '../sheet/AcilirMenuScroll';
import type { AcilirMenuIslemleri } from '../sheet/acilirMenuProps';
import { Yazi } from '../Yazi';

type Props = {
  /** Tells one question from the next. */
  id?: string;
  baslik?: string;
  bilgi?: string;
  onTamam?: () => void;
  onVazgec?: () => void;
  visible: boolean;
  noVazgec?: boolean;
  vazgecYazisi?: string;
  tamamYazisi?: string;
  /** The sheet was closed by something else than its buttons. */
  onClose?: () => void;
  noCloseOnPressBackground?: boolean;
};

/** A small question: a title, a text and a button or two. */
export function AlertModal({
  id,
  baslik,
  bilgi,
  onTamam,
  onVazgec,
  visible,
  noVazgec = false,
  vazgecYazisi,
  tamamYazisi,
  onClose,
  noCloseOnPressBackground = false,
}: Props) {
  const { tamam, vazgec } = useCeviri('ortak');
  const islemRef = useRef<AcilirMenuIslemleri>(null);
  const kapanan = useRef<{ id?: string; onClose?: () => void } | null>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the end of one question may ask the next, when the sheet has just gone
  useEffect(() => {
    if (visible) islemRef.current?.setVisible();
    else islemRef.current?.setHiddenVisible();
  }, [visible, id]);

  const kapaniyor = useNonReactiveCallback((kapaniyorMu: boolean) => {
    kapanan.current = kapaniyorMu ? (kapanan.current ?? { id, onClose }) : null;
  });
  const kapandi = useNonReactiveCallback(() => {
    const biten = kapanan.current ?? { id, onClose };
    kapanan.current = null;
    biten.onClose?.();
    // Another question came while this one slid away.
    if (biten.id !== id && visible) islemRef.current?.setVisible();
  });

  return (
    <AcilirMenu
      islemRef={islemRef}
      baskinBg
      nativeIsHasInput={false}
      noCloseOnPressBackground={noCloseOnPressBackground}
      nativeNoCloseOnSwipe={noCloseOnPressBackground}
      onKapaniyor={kapaniyor}
      onClose={kapandi}
      icerik={() => (
        // A long text scrolls: its buttons must stay within reach.
        <AcilirMenuScroll contentClassName="ph-4 pt-4">
          {!!baslik && (
            <Yazi fb fontSize={20}>
              {baslik}
            </Yazi>
          )}
          {!!bilgi && (
            <Yazi silik fontSize={16} className="pv-1">
              {bilgi}
            </Yazi>
          )}
          <Kap className="flex-column-reverse gap-2 pv-2 w-full">
            {!noVazgec && !!onTamam && (
              <Buton variant="mavi-cizgi" size="large" onPress={onVazgec}>
                {vazgecYazisi || vazgec}
              </Buton>
            )}
            <Buton size="large" onPress={onTamam ?? onVazgec}>
              {tamamYazisi || tamam}
            </Buton>
          </Kap>
        </AcilirMenuScroll>
      )}
    />
  );
}
