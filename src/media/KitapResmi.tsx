/*
 * Draws a book cover at a given width and puts the default cover in for a missing one. While
 * loading without an address it passes no source, so the default doesn't show for a cover that may
 * still come.
 */
import type { BasmaEylemi } from '../ui/basmaEylemi';
import { replaceDotForClassName } from '../ui/icon/ikonProps';
import { Resim } from '../ui/picture/Resim';
import { varsayilanResimler } from './varsayilanResimler';

type Props = {
  r?: string | number | null;
  w?: number;
  alt?: string;
  loading?: boolean;
  onPress?: BasmaEylemi;
  className?: string;
  oncelikli?: boolean;
};

/** A book's cover, half as high again as wide. A missing one has a picture too. */
export function KitapResmi({ r, w = 48, alt, loading, onPress, className = '' }: Props) {
  // The frame and the native image share this class, so they keep the same size.
  const boyut = `whk-${replaceDotForClassName(w, true)}`;
  return (
    <Resim
      src={r || (loading ? undefined : varsayilanResimler.kitap)}
      width={w}
      alt={alt}
      loading={loading}
      onPress={onPress}
      className={`rounded overflow-hidden ${boyut} ${className}`}
      nativeImgClassName={boyut}
    />
  );
}
