/*
 * Draws a story's cover through KitapResmi, or its title on a colour through HikayeResimYazi when
 * there is no picture.
 */
import { memo } from 'react';
import { type HikayeResimProps, HikayeResimYazi } from './HikayeResimYazi';
import { KitapResmi } from './KitapResmi';

function HikayeResimHam({ item, width, onPress, className = '' }: HikayeResimProps) {
  // An empty string counts as no cover too.
  if (!item.resim) {
    return <HikayeResimYazi item={item} width={width} onPress={onPress} className={className} />;
  }
  return (
    <KitapResmi
      r={item.resim}
      w={width}
      alt={item.baslik}
      onPress={onPress}
      className={className}
    />
  );
}

/** The cover of a story. */
export const HikayeResim = memo(HikayeResimHam);
