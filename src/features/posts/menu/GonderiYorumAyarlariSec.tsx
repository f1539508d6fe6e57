/*
 * Lets a member pick who may comment, in a sheet with four choices. It works in two modes, fixed
 * at mount: with a given value it edits that value, and without one it starts from the choice
 * stored on the device and stores each new one. The present choice lives in useSecim, and the
 * parent hears of it through onValueChange, both after a pick and after a stored choice is
 * restored. The explanations of two choices are completed by a request to the service.
 */
import { memo, type ReactNode, useState } from 'react';
import { useApiGetObj } from '../../../api/useApiGet';
import { dbGetItem, dbSetItem } from '../../../base/db';
import { useIlkEffect } from '../../../base/etkiler';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { type Secenek, SecenekListesi } from './SecenekListesi';
import { type SecimBildirimi, useSecim } from './useSecim';

type Props = {
  /** Draws the trigger. */
  button: (secili: { baslik: string }) => ReactNode;
  soruBaslik: string;
  /** Without it the picker starts with the member's last choice, and keeps the next one. */
  valueProps?: Sayi;
  onValueChange: SecimBildirimi<[value: string, title: string]>;
  onOpen?: () => void;
  disabled?: boolean;
  className?: string;
};

/**
 * The starting choice when no value is given and nothing usable is stored.
 */
const HERKES = '2';
/**
 * Choices already on devices are stored under exactly this key, so changing its spelling would
 * lose them.
 */
const SAKLANAN = 'yorumAuyarlari';

/** Who counts as a close reader, in the service's words. */
function useSikiOkurluk() {
  const apiGet = useApiGetObj();
  // Empty until the answer arrives, so the explanations are first built with undefined and drawn
  // again afterwards.
  const [bilgi, setBilgi] = useState<{ sikiOkurluk?: unknown; sikiTakipcilik?: unknown }>({});
  useIlkEffect(() => {
    void apiGet({ url: 'v2/okurlar/okurluk/bilgicik', noMesaj: 1, noGirisPopup: true }).then(
      ({ sikiOkurluk, sikiTakipcilik }) => setBilgi({ sikiOkurluk, sikiTakipcilik }),
    );
  });
  return bilgi;
}

function GonderiYorumAyarlariSecHam(p: Props) {
  const { button, soruBaslik, valueProps, onOpen, disabled, className = '' } = p;
  const m = useCeviri('ortak');
  const { sikiOkurluk, sikiTakipcilik } = useSikiOkurluk();
  // Taken once at mount. A valueProps that arrives or changes later doesn't switch the mode, and
  // one that nu turns into 0 counts as not given.
  const [verildi] = useState(!!nu(valueProps));
  const { secili, setSecili, sec } = useSecim(verildi ? String(valueProps) : HERKES);
  const onValueChange = useNonReactiveCallback(p.onValueChange);
  const secenekler: Secenek[] = [
    { value: HERKES, title: m.yorumButunOkurlar, bilgi: m.yorumButunOkurlarBilgi },
    { value: '3', title: m.sadeceTakipEttiklerim },
    {
      value: '4',
      title: m.sadeceTakipEttiklerimSikiTakipcilerim,
      bilgi: m.sadeceTakipEttiklerimSikiTakipcilerimBilgi(sikiTakipcilik),
    },
    { value: '5', title: m.sadesiisiki, bilgi: m.sadesiisikiBilgi(sikiOkurluk) },
  ];
  // Both sides go through nu, so the stored form of a value needn't match letter for letter. An
  // unknown value gives an empty title, which the restore below uses as its test.
  const baslikBul = (value: string) =>
    secenekler.find((secenek) => nu(secenek.value) === nu(value))?.title ?? '';

  // A stored 4 becomes '4', finds its title, is selected and is announced to the parent, which
  // would otherwise not know of it. A stored 9 finds no title and is ignored, so HERKES stays. In
  // that case the parent hears nothing and has to start from '2' by itself.
  useIlkEffect(() => {
    if (verildi) return;
    void dbGetItem(SAKLANAN).then((saklanan) => {
      const value = String(saklanan ?? '');
      const title = baslikBul(value);
      if (!title) return;
      setSecili(value);
      onValueChange(value, title);
    });
  });

  return (
    <AcilirMenu
      baslik={soruBaslik}
      className={className}
      onOpen={onOpen}
      disabled={disabled}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuScroll contentClassName="ph-4 gap-1">
          <SecenekListesi
            secenekler={secenekler}
            secili={secili}
            setHiddenVisible={setHiddenVisible}
            onSec={({ value, title }) => {
              // Only the mode without a given value writes here, so editing one post's setting
              // leaves the member's usual choice alone. The write doesn't wait for the outcome of
              // sec.
              if (!verildi) void dbSetItem(SAKLANAN, value);
              void sec(value, () => onValueChange(value, title));
            }}
          />
        </AcilirMenuScroll>
      )}
    >
      {button({ baslik: baslikBul(secili) })}
    </AcilirMenu>
  );
}

/** Asks who may comment. */
export const GonderiYorumAyarlariSec = memo(GonderiYorumAyarlariSecHam);
