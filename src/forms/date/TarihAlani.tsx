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

export type TarihKapProps = Pick<
  InputKapProps,
  'baslik' | 'required' | 'bilgi' | 'labelYani' | 'disabled'
> & { baseClassName?: string; baseStyle?: InputKapProps['style'] };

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
  const ek = useEkMetin();
  const gunler = useGunlerSelectValus();
  const aylar = useAylarSelectValues();
  const { disabled } = kap;
  return (
    <Kap className={`w-full ${baseClassName ?? ''}`} style2={baseStyle}>
      <InputKap {...kap} noBosluk>
        <Kap className="flex-row items-center pl-4">
          <IkonEtkinlik fontSize={16} silik={disabled} />
          <InputSelectV2
            noBorder
            baseClassName="flex-1 max-w-25"
            placeholder={m.gun}
            values={gunler}
            value={parcalar.gun}
            onChangeText={degistir('gun')}
            disabled={disabled}
          />
          <InputSelectV2
            noBorder
            baseClassName="flex-1 max-w-30"
            placeholder={m.ay}
            values={aylar}
            value={parcalar.ay}
            onChangeText={degistir('ay')}
            disabled={disabled}
          />
          <Input
            noBorder
            sayi
            baseClassName="flex-1 max-w-30"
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
            <Kap className="flex-1 max-w-30" />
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
