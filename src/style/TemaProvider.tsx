/*
 * Holds the drawn theme and the theme setting as two states and hands them down through three
 * contexts. The setting is read after the first render and passed to useTemaGuncelTut together
 * with the callback that switches the drawn theme. The `tema` prop only supplies the first theme.
 */
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { useLog } from '../base/log/useLog';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { ilkTemaAyariniOku, type Tema, type TemaAyari, temaAyariniKaydet } from './tema';
import { MevcutTemaContext, TemaAyariContext, TemaDegistirContext } from './temaContext';
import { useTemaGuncelTut } from './useTemaGuncelTut';

/** The day or night theme of everything below. */
export function TemaProvider({ children, tema }: { children: ReactNode; tema?: Tema }) {
  const [mevcutTema, setMevcutTema] = useState<Tema>(tema ?? 'gunduz');
  const [ilkTema, setIlkTema] = useState(tema);
  const [ayar, setAyar] = useState<TemaAyari>();
  const log = useLog('TemaProvide2r');

  // The first theme is read while the tree below waits; the first screen must be drawn in it.
  if (tema && !ilkTema) {
    // Setting state during render makes React start over before it draws the children. `ilkTema`
    // lets this happen once, so a later change of the prop doesn't undo a switched theme.
    setIlkTema(tema);
    setMevcutTema(tema);
  }

  useEffect(() => {
    ilkTemaAyariniOku().then((okunan) => {
      log('İlk tema ayarı cerezden yüklendi:', okunan);
      // A setting chosen while the read was running wins over the one read.
      setAyar((simdiki) => simdiki ?? okunan);
    });
  }, [log]);

  const temaDegistir = useNonReactiveCallback((yeni: Tema) => {
    if (yeni !== mevcutTema) log('Tema değişti:', yeni);
    setMevcutTema(yeni);
  });
  const ayarla = useNonReactiveCallback((yeni: TemaAyari) => {
    if (yeni === ayar) return;
    log('Tema ayarı değişti:', yeni);
    temaAyariniKaydet(yeni);
    setAyar(yeni);
  });
  useTemaGuncelTut(ayar, temaDegistir);

  // A fresh array on every render would redraw the readers of this context.
  const ayarDegeri = useMemo<[TemaAyari | undefined, (yeni: TemaAyari) => void]>(
    () => [ayar, ayarla],
    [ayar, ayarla],
  );
  return (
    <TemaDegistirContext value={temaDegistir}>
      <TemaAyariContext value={ayarDegeri}>
        <MevcutTemaContext value={mevcutTema}>{children}</MevcutTemaContext>
      </TemaAyariContext>
    </TemaDegistirContext>
  );
}
