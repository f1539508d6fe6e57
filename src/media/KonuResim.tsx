/*
 * Chooses by konu.resim how a topic is drawn: a picture goes to YazarResmi, and a missing or empty
 * one leaves the name to ResimYazi. Both get the same width, press action and classes.
 */
import type { Konu } from '../records/konu';
import type { BasmaEylemi } from '../ui/basmaEylemi';
import { ResimYazi } from '../ui/picture/ResimYazi';
import { YazarResmi } from '../ui/picture/YazarResmi';

type Props = {
  konu: Partial<Konu>;
  onPress?: BasmaEylemi;
  width: number;
  className?: string;
};

/** A topic's picture, or its first letter. */
export const KonuResim = ({ konu, onPress, width, className = '' }: Props) =>
  konu.resim ? (
    <YazarResmi
      fromKonu
      r={konu.resim}
      w={width}
      alt={konu.adi}
      onPress={onPress}
      className={className}
    />
  ) : (
    <ResimYazi baslik={konu.adi} width={width} onPress={onPress} className={className} />
  );
