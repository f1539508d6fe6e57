/*
 * Shows a heading with a button that opens or closes the content below it. Closing unmounts the
 * children, so state kept inside them is lost and they start afresh at the next opening.
 */
import { type ReactNode, useState } from 'react';
import { useCeviri } from '../../lang/useCeviri';
import { useEkMetin } from '../../lang/useEkMetin';
import { Kap } from '../Kap';
import { BaslikV2 } from './BaslikV2';

type Props = {
  baslik?: string;
  children?: ReactNode;
  isInitialOpen?: boolean;
  /**
   * Either this or isSmall takes away the margins together with the line below.
   */
  noBottom?: boolean;
  isSmall?: boolean;
  className?: string;
  kontrol?: unknown;
};

/** A section that opens and closes; closed, its content does not exist. */
export function WidgetKapanir({
  baslik,
  children,
  isInitialOpen = false,
  noBottom,
  isSmall,
  className = '',
}: Props) {
  // isInitialOpen is read at the first render only; changing it later neither opens nor closes the
  // section.
  const [acik, setAcik] = useState(isInitialOpen);
  const { kapat } = useCeviri('ortak');
  const ek = useEkMetin();
  return (
    <Kap
      className={`${noBottom || isSmall ? '' : 'mb-4 mt-2 border-b border-cizgi pb-3 '}${className}`}
    >
      <BaslikV2 sagDugmeBaslik={acik ? kapat : ek('ac')} sagDugmeOnPress={() => setAcik(!acik)}>
        {baslik}
      </BaslikV2>
      {acik && children}
    </Kap>
  );
}
