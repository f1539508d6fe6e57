import { useEffect } from 'react';
import { useAppFocus } from '../state/useAppFocus';
import { type Tema, type TemaAyari, temayiCoz } from './tema';

const ARALIK = 180_000;

/** Applies the setting again: the clock and the phone's own theme go on while the app runs. */
export function useTemaGuncelTut(ayar: TemaAyari | undefined, temaDegistir: (tema: Tema) => void) {
  const onPlanda = useAppFocus();
  useEffect(() => {
    if (ayar && onPlanda) temaDegistir(temayiCoz(ayar));
  }, [ayar, onPlanda, temaDegistir]);

  useEffect(() => {
    const zamanlayici = setInterval(() => {
      if (ayar) temaDegistir(temayiCoz(ayar));
    }, ARALIK);
    return () => clearInterval(zamanlayici);
  }, [ayar, temaDegistir]);
}
