/*
 * Lets a member choose whether a post is for all readers or only for its topic, and remembers the
 * answer per topic on the device. On mount, and again when the topic changes, the stored choice is
 * read, selected and reported to the parent. A pick in the sheet is stored and then passed through
 * useSecim to the same callback. The trigger is a tick box with a label unless children replace
 * it.
 */
import { memo, type ReactNode, useEffect } from 'react';
import { dbGetItem, dbSetItem } from '../../../base/db';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { Check } from '../../../forms/Check';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import { IkonMtGormekKilitliBos, IkonMtGozBos } from '../../../ui/icon/ikonlar';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../../ui/Yazi';
import { type Secenek, SecenekListesi } from './SecenekListesi';
import { type SecimBildirimi, useSecim } from './useSecim';

type Props = {
  /** Each topic remembers its own choice: show another topic with another `key`. */
  konuId: Sayi;
  valueProps?: string;
  onValueChange: SecimBildirimi<[value: string]>;
  /** Leaves the remembered choice aside. */
  noFirstCheck?: boolean;
  disabled?: boolean;
  fontSize?: number;
  onOpen?: () => void;
  className?: string;
  /** The trigger, in the place of the tick box. */
  children?: ReactNode;
};

function KonuyaOzguSecHam(p: Props) {
  const { konuId, valueProps = '0', noFirstCheck, disabled, fontSize = 15, children } = p;
  const m = useCeviri('ortak');
  const { secili, setSecili, sec } = useSecim(valueProps);
  const onValueChange = useNonReactiveCallback(p.onValueChange);
  // Topic 7 is stored under konuyaOzguSec-7. When konuId changes, the effect reads the new key,
  // but nothing here resets secili if that key is empty; this is why another topic needs another
  // `key`.
  const saklanan = `konuyaOzguSec-${konuId}`;
  useEffect(() => {
    if (noFirstCheck) return;
    // The read may finish after the topic has changed or the component is gone. Each run of the
    // effect has its own flag, so a late answer can't select or report another topic's choice.
    let gecerli = true;
    void dbGetItem(saklanan).then((deger) => {
      // A stored '0' is treated like no stored value: secili keeps valueProps and the parent isn't
      // called. Only a non-zero choice such as '1' is restored.
      if (!gecerli || !nu(deger)) return;
      // Selecting alone would change just this picker; the parent needs the call below to learn of
      // the restored choice.
      setSecili(String(deger));
      onValueChange(String(deger));
    });
    return () => {
      gecerli = false;
    };
  }, [saklanan, noFirstCheck, setSecili, onValueChange]);

  const secenekler: Secenek[] = [
    { value: '0', title: m.butunOkurlar, bilgi: m.butunOkurlarBilgi, IkonR: IkonMtGozBos },
    { value: '1', title: m.konuyaOzgu, bilgi: m.konuyaOzguBilgi, IkonR: IkonMtGormekKilitliBos },
  ];
  return (
    <AcilirMenu
      baslik={m.gonderiAyarlari}
      disabled={disabled}
      onOpen={p.onOpen}
      className={`flex-row items-center gap-2 ${disabled ? 'opacity-75' : ''} ${p.className ?? ''}`}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuScroll contentClassName="ph-4 gap-1">
          <SecenekListesi
            secenekler={secenekler}
            secili={secili}
            setHiddenVisible={setHiddenVisible}
            onSec={({ value }) => {
              // Written on each pick, even with noFirstCheck, which only stops the reading. The
              // write happens before the outcome of sec is known.
              void dbSetItem(saklanan, value);
              void sec(value, () => onValueChange(value));
            }}
          />
        </AcilirMenuScroll>
      )}
    >
      {children ?? (
        <>
          <Check small variant="mavi" active={!!nu(secili)} disabled={disabled} />
          <Yazi fb fontSize={fontSize} color={disabled ? 'silik' : 'mavi'}>
            {m.konuyaOzgu}
          </Yazi>
        </>
      )}
    </AcilirMenu>
  );
}

/** Asks whether a post stays within its topic. */
export const KonuyaOzguSec = memo(KonuyaOzguSecHam);
