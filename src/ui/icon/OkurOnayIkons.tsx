/*
 * Chooses which badges follow a name and sizes them against its text. OkurOnayIkons decides from
 * okur, then PremiumIkonu and OnayIkonu check their own value again, so they can also be used
 * alone.
 */
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { nu } from '../../base/nu';
import type { Okur } from '../../records/okur';
import { IkonPremiumV2 } from './IkonPremiumV2';
import { IkonMtHesapOnayDolu } from './ikonlar';

type RozetProps = { fontSize?: number; top?: number };

/**
 * The star is one larger than the text, 17 for 16, while its box keeps the line height of 16.
 */
export function PremiumIkonu({
  fontSize = 16,
  premium,
  top,
}: RozetProps & { premium?: number | string }) {
  if (!nu(premium)) return null;
  return (
    <IkonPremiumV2
      fontSize={fontSize + 1}
      fontSizeForHeight={fontSize}
      left={1}
      top={top}
      color="mavi"
    />
  );
}

export function OnayIkonu({ fontSize = 16, onay, top }: RozetProps & { onay?: number | string }) {
  if (!nu(onay)) return null;
  return (
    <IkonMtHesapOnayDolu
      fontSize={fontSize - 2}
      fontSizeForHeight={fontSize}
      left={1}
      top={top}
      color="mavi"
    />
  );
}

type Props = RozetProps & {
  okur?: Partial<Pick<Okur, 'onay' | 'premium'>> | null;
  /** A verified reader who is also a member shows both badges. */
  multi?: boolean;
  debug?: boolean;
};

/** The badges after a reader's name. */
export function OkurOnayIkons({ okur, fontSize = 16, multi = false, top, debug }: Props) {
  // debug forces both badges, even without an okur, but only in a beta build.
  const hepsi = !!debug && derlemeBilgileri.beta;
  if (!okur && !hepsi) return null;
  // With both values 1 and multi false, only the onay badge shows.
  const onay = hepsi ? 1 : nu(okur?.onay);
  const premium = hepsi ? 1 : nu(okur?.premium);
  return (
    <>
      {!!premium && (!onay || multi || hepsi) && (
        <PremiumIkonu fontSize={fontSize} premium={premium} top={top} />
      )}
      {!!onay && <OnayIkonu fontSize={fontSize} onay={onay} top={top} />}
    </>
  );
}
