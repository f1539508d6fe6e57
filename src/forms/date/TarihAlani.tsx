/*
 * Draws a date from parts that it is given and keeps no state of its own. Each field shows one
 * part, and a call such as `degistir('gun')` returns the handler that writes that part back into
 * the caller's hook; the new parts then come down as props, together with `mesaj`, the text under
 * the frame. A caller may add a second row through `children`. That row ends in an empty column as
 * wide as the year, so that two fields in it stand under day and month.
 */
import type { ReactNode } from 'react';
import { useCeviri } from '../../lang/useCeviri';
import { useEkMetin } from '../../lang/useEkMetin';
import { IkonEtkinlik } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';
import { Input } from '../Input';
import { InputKap, type InputKapProps } from '../InputKap';
import { InputSelectV2 } from '../select/InputSelectV2';
import { useAylarSelectValues, useGunlerSelectValus } from '../select/tarihSecenekleri';
import type { useTarihAlani } from './useTarihAlani';

/**
 * The two base props style the outer box, which also holds the message, and not the labelled frame
 * inside it.
 */
export type TarihKapProps = Pick<
  InputKapProps,
  'baslik' | 'required' | 'bilgi' | 'labelYani' | 'disabled'
> & { baseClassName?: string; baseStyle?: InputKapProps['style'] };

// The names of months are long: days and years leave them the room.
export const tarihSutunu = {
  gun: { baseClassName: 'flex-1 max-w-25', childrenBaseClassName: 'ph-2 pr' },
  ay: { baseClassName: 'flex-2 max-w-40', childrenBaseClassName: 'ph-2' },
  yil: { baseClassName: 'flex-1 max-w-30', childrenBaseClassName: 'ph-2' },
};

/**
 * Built from the hook's own return type, so a caller can spread the hook's result in whole.
 */
type Props = TarihKapProps &
  ReturnType<typeof useTarihAlani> & { yilYazisi: string; children?: ReactNode };

/** The labelled frame of a date: day, month and year, and what stands under them. */
export function TarihAlani({
  parcalar,
  degistir,
  mesaj,
  yilYazisi,
  children,
  baseClassName,
  baseStyle,
  ...kap
}: Props) {
  const { inputDateV3: m } = useCeviri('ortak');
  // Names the year field for assistive technology whatever `yilYazisi` shows, since `InputDateV3`
  // passes only dots there.
  const ek = useEkMetin();
  const gunler = useGunlerSelectValus();
  const aylar = useAylarSelectValues();
  // Read without taking it out of `kap`, because the frame needs it as well.
  const { disabled } = kap;
  return (
    <Kap className={`w-full ${baseClassName ?? ''}`} style2={baseStyle}>
      <InputKap {...kap} noBosluk>
        <Kap className="flex-row items-center pl-4">
          <IkonEtkinlik fontSize={16} silik={disabled} />
          <InputSelectV2
            {...tarihSutunu.gun}
            noBorder
            placeholder={m.gun}
            values={gunler}
            value={parcalar.gun}
            onChangeText={degistir('gun')}
            disabled={disabled}
          />
          <InputSelectV2
            {...tarihSutunu.ay}
            noBorder
            placeholder={m.ay}
            values={aylar}
            value={parcalar.ay}
            onChangeText={degistir('ay')}
            disabled={disabled}
          />
          <Input
            {...tarihSutunu.yil}
            noBorder
            sayi
            placeholder={yilYazisi}
            accessTitle={ek('yil')}
            value={parcalar.yil}
            onChangeText={degistir('yil')}
            disabled={disabled}
          />
        </Kap>
        {!!children && (
          <Kap className="flex-row pl-8">
            {children}
            <Kap className={tarihSutunu.yil.baseClassName} />
          </Kap>
        )}
      </InputKap>
      {!!mesaj && (
        <Yazi fm active fontSize={12} className="pt-1">
          {mesaj}
        </Yazi>
      )}
    </Kap>
  );
}
