/*
 * Turns a list of choices into menu rows and marks the present one. It holds no state: the caller
 * owns secili and learns of a pick through onSec.
 */
import { nu } from '../../../base/nu';
import { IkonMtTamam } from '../../../ui/icon/ikonlar';
import type { IkonTuru } from '../../../ui/icon/ikonProps';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';

export type Secenek = { value: string; title: string; bilgi?: string; IkonR?: IkonTuru };

type Props<S> = {
  /**
   * Generic, so onSec gets back the caller's own record with any extra fields. Each value is also
   * the React key and must be unique.
   */
  secenekler: S[];
  secili: string;
  onSec: (secenek: S) => void;
  setHiddenVisible: () => void;
};

/** The choices of a sheet, with a tick at the present one. */
export const SecenekListesi = <S extends Secenek>({
  secenekler,
  secili,
  onSec,
  setHiddenVisible,
}: Props<S>) =>
  secenekler.map((secenek) => {
    // Compared through nu, not as text, so values that nu maps to the same result would all be
    // ticked.
    const seciliMi = nu(secenek.value) === nu(secili);
    return (
      <AcilirMenuItem
        key={secenek.value}
        title={secenek.title}
        bilgi={secenek.bilgi}
        IkonR={secenek.IkonR}
        active={seciliMi}
        SagIkon={seciliMi ? IkonMtTamam : undefined}
        sagIkonFontSize={20}
        onPress={() => onSec(secenek)}
        setHiddenVisible={setHiddenVisible}
      />
    );
  });
