import dayjs from 'dayjs';
import { useEffect, useRef, useState } from 'react';
import { objectEsitMi } from '../../base/objectEsitMi';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useCeviri } from '../../lang/useCeviri';
import { useZamanHesapla } from '../../ui/time/useZamanHesapla';
import { bosTarih, type TarihParcalari, tarihiAyir, tarihiDenetle } from './tarihParcalari';

export type TarihAlaniProps = {
  /** "DD.MM.YYYY", with " HH:mm" where the time counts. */
  value?: string | null;
  /** Hears each date that is whole and within the bounds. */
  onChangeText?: (tarih: string) => void;
  /** "DD.MM.YYYY"; the day itself is allowed. */
  minDate?: string | null;
  maxDate?: string | null;
  disabled?: boolean;
  /** Hears why the parts, which are not `value` any more, may not be chosen; the empty text once they may. */
  onHata?: (mesaj: string) => void;
};

/** The parts of a date, and why they are no date that may be chosen. */
export function useTarihAlani(
  { value, onChangeText, minDate, maxDate, disabled, onHata }: TarihAlaniProps,
  saatli = false,
) {
  const { inputDateV3: m } = useCeviri('ortak');
  const zamanHesapla = useZamanHesapla();
  const [parcalar, setParcalar] = useState(() => tarihiAyir(value) ?? bosTarih);
  const [mesaj, setMesaj] = useState('');
  const gosterilen = useRef(value);

  useEffect(() => {
    if (value === gosterilen.current) return;
    gosterilen.current = value;
    const yeni = tarihiAyir(value);
    if (yeni) setParcalar(yeni);
  }, [value]);

  // The owner's handler may be new in every drawing: only a new date is told.
  const denetle = useNonReactiveCallback(() => {
    const sonuc = tarihiDenetle(parcalar, { minDate, maxDate }, saatli);
    if (disabled) return;
    if (!sonuc) {
      // Its owner still holds the date that was whole.
      if (tarihiAyir(value)) setMesaj(m.yanlisTarih);
    } else if ('tarih' in sonuc) {
      setMesaj('');
      gosterilen.current = sonuc.tarih;
      onChangeText?.(sonuc.tarih);
    } else if (sonuc.hata === 'yanlis') {
      setMesaj(m.yanlisTarih);
    } else {
      const { yazi } = zamanHesapla({ input: dayjs(sonuc.sinir), istenen: 'sadeTarih' });
      setMesaj(sonuc.hata === 'max' ? m.maxTarihHatasi(yazi) : m.minTarihHatasi(yazi));
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: what the check reads
  useEffect(() => denetle(), [denetle, parcalar, minDate, maxDate, disabled]);

  const hata = objectEsitMi(parcalar, tarihiAyir(value)) ? '' : mesaj;
  const hatayiBildir = useNonReactiveCallback((yeni: string) => onHata?.(yeni));
  useEffect(() => {
    hatayiBildir(hata);
    return () => hatayiBildir('');
  }, [hatayiBildir, hata]);

  const degistir = (alan: keyof TarihParcalari) => (deger: string) =>
    setParcalar((onceki) => ({ ...onceki, [alan]: deger }));
  return { parcalar, degistir, mesaj };
}
