import type { ReactNode } from 'react';
import { AcilirMenu } from './AcilirMenu';
import { AcilirMenuItem, type AcilirMenuItemProps } from './AcilirMenuItem';
import { AcilirMenuScroll } from './AcilirMenuScroll';
import type { AcilirMenuProps } from './acilirMenuProps';

type Props = Omit<AcilirMenuProps, 'icerik'> & {
  liste: AcilirMenuItemProps[];
  ekstra?: () => ReactNode;
};

/** A sheet made of a list of rows; each closes it before it acts. */
export function AcilirMenuListe({ liste, ekstra, ...menu }: Props) {
  return (
    <AcilirMenu
      {...menu}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuScroll contentClassName="pt-2 ph-4 gap-1">
          {liste.map((satir, sira) => (
            <AcilirMenuItem
              // biome-ignore lint/suspicious/noArrayIndexKey: the rows have no identity of their own
              key={sira}
              {...satir}
              setHiddenVisible={setHiddenVisible}
            />
          ))}
          {ekstra?.()}
        </AcilirMenuScroll>
      )}
    />
  );
}
