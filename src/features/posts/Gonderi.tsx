import { memo } from 'react';
import { GonderiKart } from './card/GonderiKart';
import type { GonderiProps } from './card/gonderiProps';
import { useGonderiKok } from './card/useGonderiKok';
import { useGonderiStyle } from './useGonderiStyle';

function GonderiHam({ isOnEkran, isOnEkranaYakin, ekranIzle, ...p }: GonderiProps) {
  const { gonderiVeri: gonderi, uxTuru = 'normal', uxYer } = p;
  const styles = useGonderiStyle(uxTuru);
  const yerine = useGonderiKok({ gonderi, isOnEkran, ekranIzle, styles, uxYer });
  if (yerine) return yerine;
  // Only these follow the screen: any other card is not drawn again when it scrolls past.
  const { videolar, gonderi_alintilamalar } = gonderi.alt ?? {};
  const ekran = (videolar || gonderi_alintilamalar) && { isOnEkran, isOnEkranaYakin };
  return <GonderiKart {...p} {...ekran} uxTuru={uxTuru} styles={styles} />;
}

/** A post, wherever one appears. */
export const Gonderi = memo(GonderiHam);
