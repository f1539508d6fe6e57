import { type ReactNode, useRef, useState } from 'react';
import { useCeviri } from '../../../../lang/useCeviri';
import { useEkMetin } from '../../../../lang/useEkMetin';
import { useLinkIletiEkle } from '../../../../links/useLinkIletiEkle';
import type { Konu } from '../../../../records/konu';
import { AcilirMenu } from '../../../../ui/sheet/AcilirMenu';
import type { AcilirMenuIslemleri } from '../../../../ui/sheet/acilirMenuProps';
import { titretIos } from '../../../../ui/titret';
import { type KitapIsi, KitapSecimi } from './KitapSecimi';
import { PaylasMenuIcerik } from './PaylasMenuIcerik';

type Props = {
  children?: ReactNode;
  className?: string;
  onOpen?: () => void;
  /** With it the sheet offers only what can stand in the topic. */
  konu?: Konu;
  /** Goes on to the composers. */
  baslik?: string;
};

/** Opens the sheet for everything new that a member can share. */
export function PaylasMenu({ children, className, onOpen, konu, baslik }: Props) {
  const { yeniGonderiPaylasin } = useCeviri('ortak');
  const ek = useEkMetin();
  const iletiEkle = useLinkIletiEkle();
  const aramaRef = useRef<AcilirMenuIslemleri>(null);
  // Closed, the button is all there is: the search for a book comes with the first opening.
  const [is, setIs] = useState<KitapIsi>();
  const kitapSec = (yeni: KitapIsi) => {
    setIs(yeni);
    aramaRef.current?.setVisible();
  };
  return (
    <>
      <AcilirMenu
        className={className}
        accessTitle={ek('yeniGonderi')}
        baslik={yeniGonderiPaylasin}
        onOpen={() => {
          setIs((eski) => eski ?? 'alinti');
          onOpen?.();
        }}
        nativeOnLongPress={() => {
          titretIos('dokunma');
          iletiEkle({});
        }}
        icerik={({ setHiddenVisible }) => (
          <PaylasMenuIcerik
            setHiddenVisible={setHiddenVisible}
            kitapSec={kitapSec}
            konu={konu}
            baslik={baslik}
          />
        )}
      >
        {children}
      </AcilirMenu>
      {!!is && <KitapSecimi is={is} aramaRef={aramaRef} konu={konu} baslik={baslik} />}
    </>
  );
}
