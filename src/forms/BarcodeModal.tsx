/*
 * Wraps a trigger in a sheet that shows the scanner. The two selection callbacks are split off and
 * go through Govde to AramaBarcodeBase, while the remaining props describe the trigger and go to
 * AcilirMenu. Govde also gets kapat, which gives the scanner a way to close its sheet.
 */
import type { ReactNode } from 'react';
import { useEkMetin } from '../lang/useEkMetin';
import { useYukseklikHam } from '../style/useWindowSizes';
import { Kap } from '../ui/Kap';
import { AcilirMenu } from '../ui/sheet/AcilirMenu';
import { AcilirMenuView } from '../ui/sheet/AcilirMenuView';
import { AramaBarcodeBase } from './barcode/AramaBarcodeBase';
import type { BarkodSecimi } from './barcode/useKodIsle';

type Props = BarkodSecimi & {
  /** The trigger. */
  children?: ReactNode;
  className?: string;
  hitSlop?: number;
};

function Govde(props: BarkodSecimi & { kapat: () => void }) {
  // The scanner gets a fixed height, half of the measured one: 800 gives 400.
  const height = useYukseklikHam() / 2;
  return (
    <AcilirMenuView>
      <Kap className="w-full" style2={{ height }}>
        <AramaBarcodeBase {...props} />
      </Kap>
    </AcilirMenuView>
  );
}

/** A trigger and the sheet that scans barcodes and QR codes. */
export function BarcodeModal({ onSecildi, onSecildiIsbn, ...tetik }: Props) {
  const ek = useEkMetin();
  return (
    <AcilirMenu
      accessTitle={ek('barkodTara')}
      {...tetik}
      renkTuru="ters"
      nativeIsNoDynamic
      icerik={({ setHiddenVisible }) => (
        <Govde
          onSecildi={onSecildi}
          onSecildiIsbn={onSecildiIsbn}
          kapat={() => setHiddenVisible()}
        />
      )}
    />
  );
}
