/*
 * Feeds the date hook and hands its result to the shared date frame, with today as the upper bound
 * when the owner names none.
 */
import dayjs from 'dayjs';
import { memo } from 'react';
import { tarihLxFormat } from '../../ui/time/tarihBicimleri';
import { TarihAlani, type TarihKapProps } from './TarihAlani';
import { type TarihAlaniProps, useTarihAlani } from './useTarihAlani';

type Props = TarihAlaniProps & TarihKapProps;

function InputDateV3Ham({ value, onChangeText, minDate, maxDate, onHata, ...kap }: Props) {
  // Only `undefined` brings in today: null or an empty text pass through and leave the date
  // without an upper bound.
  const tarih = useTarihAlani({
    value,
    onChangeText,
    minDate,
    maxDate: maxDate === undefined ? dayjs().format(tarihLxFormat) : maxDate,
    disabled: kap.disabled,
    onHata,
  });
  return <TarihAlani {...kap} {...tarih} yilYazisi="• • • •" />;
}

/** A day, up to today unless told otherwise. */
export const InputDateV3 = memo(InputDateV3Ham);
export { InputDateV3 as InputDateV3_eski };
