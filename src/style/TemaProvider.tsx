import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { cerezKaydet } from '../app/cerez';
import { useLog } from '../app/useLog';
import { useNonReactiveCallback } from '../app/useNonReactiveCallback';
import { ilkTemaAyariniOku, type Tema, type TemaAyari, temaAyariCerezKey } from './tema';
import { MevcutTemaContext, TemaAyariContext, TemaDegistirContext } from './temaContext';
import { useTemaGuncelTut } from './useTemaGuncelTut';

/** The day or night theme of everything below. */
export function TemaProvider({ children, tema }: { children: ReactNode; tema?: Tema }) {
  const [mevcutTema, setMevcutTema] = useState<Tema>(tema ?? 'gunduz');
  const [ilkTema, setIlkTema] = useState(tema);
  const [ayar, setAyar] = useState<TemaAyari>();
  const log = useLog('TemaProvide2r', false);

  // The first theme is read while the tree below waits; the first screen must be drawn in it.
  if (tema && !ilkTema) {
    setIlkTema(tema);
    setMevcutTema(tema);
  }

  useEffect(() => {
    ilkTemaAyariniOku().then((okunan) => {
      log('İlk tema ayarı cerezden yüklendi:', okunan);
      setAyar((simdiki) => simdiki ?? okunan);
    });
  }, [log]);

  const ayarla = useNonReactiveCallback((yeni: TemaAyari) => {
    if (yeni === ayar) return;
    log('Tema ayarı değişti:', yeni);
    cerezKaydet(temaAyariCerezKey, yeni).catch(() => {});
    setAyar(yeni);
  });
  useTemaGuncelTut(ayar, setMevcutTema);

  const ayarDegeri = useMemo<[TemaAyari | undefined, (yeni: TemaAyari) => void]>(
    () => [ayar, ayarla],
    [ayar, ayarla],
  );
  return (
    <TemaDegistirContext value={setMevcutTema}>
      <TemaAyariContext value={ayarDegeri}>
        <MevcutTemaContext value={mevcutTema}>{children}</MevcutTemaContext>
      </TemaAyariContext>
    </TemaDegistirContext>
  );
}
