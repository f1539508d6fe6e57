/*
 * Joins the date hook to the shared date frame and adds a second row with hour and minute. Both
 * rows write into the same parts, so a change of the hour checks the whole date again and tells it
 * together with its time.
 */
import { memo } from 'react';
import { useEkMetin } from '../../lang/useEkMetin';
import { InputSelectV2 } from '../select/InputSelectV2';
import { TarihAlani, type TarihKapProps, tarihSutunu } from './TarihAlani';
import { type TarihAlaniProps, useTarihAlani } from './useTarihAlani';

type Props = TarihAlaniProps & TarihKapProps;

const ikiHaneliler = (adet: number) =>
  Array.from({ length: adet }, (_, sira) => String(sira).padStart(2, '0'));
/**
 * "00" to "23", the two-digit form in which `tarihiAyir` leaves the hour, unlike the day, which
 * loses its leading zero.
 */
const saatler = ikiHaneliler(24);
const dakikalar = ikiHaneliler(60);

function InputDateTimeHam({ value, onChangeText, minDate, maxDate, ...kap }: Props) {
  const ek = useEkMetin();
  const { disabled } = kap;
  // `true` makes the told text end in the time, as in "05.03.2024 18:30".
  const tarih = useTarihAlani({ value, onChangeText, minDate, maxDate, disabled }, true);
  const { parcalar, degistir } = tarih;
  return (
    <TarihAlani {...kap} {...tarih} yilYazisi={ek('yil')}>
      <InputSelectV2
        {...tarihSutunu.gun}
        noBorder
        placeholder={ek('saat')}
        values={saatler}
        value={parcalar.saat}
        onChangeText={degistir('saat')}
        disabled={disabled}
      />
      <InputSelectV2
        {...tarihSutunu.ay}
        noBorder
        placeholder={ek('dakika')}
        values={dakikalar}
        value={parcalar.dakika}
        onChangeText={degistir('dakika')}
        disabled={disabled}
      />
    </TarihAlani>
  );
}

/** A day and a time. */
export const InputDateTime = memo(InputDateTimeHam);
