/*
 * Puts the comment field into a sheet, which opens by a press on the trigger or through
 * `islemRef`. The title follows from what the field is given: changing a comment goes before
 * answering one, and answering before writing a new one. After a successful sending the caller
 * gets the comment first, and then the sheet closes.
 */
import type { ReactNode, RefObject } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import type { HikayeBolumYorum } from '../../../records/hikayeBolumYorum';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import { BolumYorumYaz, type BolumYorumYazProps } from './BolumYorumYaz';
import { BolumYorumYazSahte } from './BolumYorumYazSahte';

type Props = Pick<
  BolumYorumYazProps,
  'bolumItem' | 'ustYorumItem' | 'initialValue' | 'duzenleId' | 'onBak'
> & {
  /**
   * Called also when the sheet was closed before the answer came.
   */
  onBasarili: (yorum: HikayeBolumYorum) => void;
  /**
   * Lets the parent open the sheet, which is the way in when `children` is null and there is
   * nothing to press.
   */
  islemRef?: RefObject<AcilirMenuIslemleri | null>;
  className?: string;
  /** The trigger; null for none, and a row that looks like a field if nothing is given. */
  children?: ReactNode;
};

/** The sheet in which a comment is written. Only its own buttons close it. */
export function BolumYorumYazMenu({ onBasarili, islemRef, className, children, ...yaz }: Props) {
  const m = useCeviri('ortak').hikayeYorumYaz;
  const yanitMi = !!yaz.ustYorumItem?.id;
  return (
    <AcilirMenu
      islemRef={islemRef}
      className={className}
      baslik={(yaz.duzenleId && m.duzenle) || (yanitMi ? m.yanitla : m.yorumYaz)}
      nativeIsHasInput
      noCloseOnPressBackground
      nativeNoCloseOnSwipe
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuScroll contentClassName="ph-4 pt-1">
          <BolumYorumYaz
            {...yaz}
            onVazgec={setHiddenVisible}
            onBasarili={(yorum, acikMi) => {
              onBasarili(yorum);
              // If the writer has closed the box meanwhile, there is nothing left to close here.
              if (acikMi) setHiddenVisible();
            }}
          />
        </AcilirMenuScroll>
      )}
    >
      {children === undefined ? <BolumYorumYazSahte isSmall={yanitMi} /> : children}
    </AcilirMenu>
  );
}
