/*
 * Wraps any trigger in a menu that lists the editions of a book and reports the one that is
 * picked. The list is keyed by the book, so its search starts afresh when the book changes.
 */
import type { ReactNode } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import type { Kitap } from '../../../records/kitap';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { BaskiListesi } from './BaskiListesi';

type Props = {
  kitapId?: Sayi;
  /** The trigger. */
  children?: ReactNode;
  className?: string;
  /**
   * Without it the menu takes the general heading from the translations.
   */
  baslik?: string;
  onBaskiSecildi: (basim: Kitap) => void;
};

/** Asks which edition of a book is meant. */
export function KitapBaskiSec({ kitapId, children, className, baslik, onBaskiSecildi }: Props) {
  const { baskiSec } = useCeviri('kitaplar');
  return (
    <AcilirMenu
      className={className}
      baslik={baslik ?? baskiSec}
      nativeIsHasInput
      icerik={({ setHiddenVisible }) => (
        <BaskiListesi
          key={kitapId}
          kitapId={kitapId}
          onSec={(basim) => {
            // The choice is reported first and the menu closed second, so the caller has the
            // edition before the list goes away.
            onBaskiSecildi(basim);
            setHiddenVisible();
          }}
        />
      )}
    >
      {children}
    </AcilirMenu>
  );
}
