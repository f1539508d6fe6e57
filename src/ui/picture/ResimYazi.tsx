/*
 * Stands in for a picture with the first letter of a text, in lower case, on a colour chosen by
 * that letter. The same first letter therefore gets the same colour everywhere.
 */
import { memo } from 'react';
import { metni } from '../../base/metni';
import type { BasmaEylemi } from '../basmaEylemi';
import { Dugme } from '../Dugme';
import { replaceDotForClassName } from '../icon/ikonProps';
import { Yazi } from '../Yazi';
import { useGetRenkCombine } from './renkCombine';

type Props = { baslik?: string; width: number; onPress?: BasmaEylemi; className?: string };

/**
 * The bounds differ in kind: 50 already gives 20, but 30 still gives 12. The title bar's 32 gives
 * 15.
 */
function yaziBoyutu(width: number) {
  if (width > 100) return 24;
  if (width >= 50) return 20;
  if (width > 30) return 15;
  return width >= 24 ? 12 : 10;
}

function ResimYaziHam({ baslik, width, onPress, className = '' }: Props) {
  // Taking the first item of the string keeps an emoji whole, where an index would cut it in half.
  // An empty text becomes '?'.
  const [ilk = '?'] = metni(baslik) || '?';
  const harf = ilk.toLowerCase();
  const { bg, text } = useGetRenkCombine().yaziyaGore(harf);
  return (
    <Dugme
      className={`${bg} wh-${replaceDotForClassName(width, true)} rounded-2 flex-center active:opacity-75 ${className}`}
      onPress={onPress}
      noPress={!onPress}
    >
      <Yazi fb fontSize={yaziBoyutu(width)} color={text}>
        {harf}
      </Yazi>
    </Dugme>
  );
}

/** A letter on a colour, for what has no picture. */
export const ResimYazi = memo(ResimYaziHam);
