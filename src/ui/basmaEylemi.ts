import type { GestureResponderEvent } from 'react-native';
import type { LinkNesnesi } from '../links/LinkNesnesi';

/** What a press does: a function, or a link that is followed. */
export type BasmaEylemi = ((olay: GestureResponderEvent) => void) | LinkNesnesi;

export const basmaIslevi = (
  eylem: BasmaEylemi | undefined,
): ((olay: GestureResponderEvent) => void) | undefined =>
  typeof eylem === 'function' ? eylem : eylem?.onPress;
