import type { BasmaEylemi } from '../basmaEylemi';
import { replaceDotForClassName } from '../icon/ikonProps';
import { Resim } from './Resim';

export type KareResimProps = {
  r?: string | number | null;
  w?: number;
  alt?: string;
  loading?: boolean;
  noAccess?: boolean;
  onPress?: BasmaEylemi;
  className?: string;
};

/** A picture as high as wide, cut by the given corners. */
export function KareResim({
  r,
  w = 48,
  className = '',
  kose,
  ...digerleri
}: KareResimProps & { kose: string }) {
  const boyut = `wh-${replaceDotForClassName(w, true)}`;
  const kutu = `${kose} ${boyut} ${className}`;
  // Only what is pressed, or waits for its picture, needs a box around it.
  const kutuluMu = !!digerleri.onPress || digerleri.loading;
  return (
    <Resim
      {...digerleri}
      src={r}
      width={w}
      className={kutuluMu ? `${kutu} overflow-hidden` : undefined}
      nativeImgClassName={kutuluMu ? boyut : kutu}
    />
  );
}
