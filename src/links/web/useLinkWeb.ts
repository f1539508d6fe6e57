/*
 * Links that do nothing: linkYap ignores its argument and returns the one shared bosLink, and git
 * has an empty body.
 */
import type { LinkNesnesi } from '../LinkNesnesi';

type WebLinki = {
  href?: string;
  onPressEk?: () => void;
  scroll?: boolean;
  disLinkForce?: boolean;
  onPress?: () => void;
};

const bosLink: LinkNesnesi = { onPress: () => {} };
const linkYap = (_link?: WebLinki) => bosLink;
const git = (_adres?: string, _secenekler?: object) => {};

export const useLinkWeb = () => linkYap;
export const useLinkNextPush = () => git;
