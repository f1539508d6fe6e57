import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The phone's player of one file. Times in seconds. */
export type VideoOynatici = {
  muted: boolean;
  readonly playing: boolean;
  readonly duration: number;
  readonly currentTime: number;
  /** -1 when the phone doesn't know how far it has loaded. */
  readonly bufferedPosition: number;
  /** "error" when the file can't be played. */
  readonly status: string;
  play: () => void;
  pause: () => void;
};

export type VideoBaslangici = { saniye: number; muted: boolean; playing: boolean };

/** Makes a player that lives as long as the view; it starts over at the end. */
export type UseVideoOynatici = (video: string, baslangic: VideoBaslangici) => VideoOynatici;

type Dinleyiciler = {
  onDurum: (durum: string, hata?: string) => void;
  /** It began or stopped, whoever made it. */
  onOynuyor: (oynuyor: boolean) => void;
  /** Once a second. */
  onZaman: () => void;
};
/** Returns how to end it. */
export type VideoyuDinle = (oynatici: VideoOynatici, dinleyiciler: Dinleyiciler) => () => void;

export type VideoGorunumu = (props: {
  oynatici: VideoOynatici;
  /** The phone's own buttons. */
  kontroller: boolean;
  style: StyleProp<ViewStyle>;
}) => ReactNode;
