import type { YaziAlaniStili } from './yaziAlaniStiliTuru';

/** Without the browser's frame around the focused field, and as high as its text, as on phones. */
export const yaziAlaniStili: YaziAlaniStili = {
  outlineStyle: 'solid',
  outlineWidth: 0,
  fieldSizing: 'content',
};
