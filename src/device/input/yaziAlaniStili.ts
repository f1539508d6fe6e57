import type { YaziAlaniStili } from './yaziAlaniStiliTuru';

/** A phone's own text field needs nothing more. */
export const yaziAlaniStili: YaziAlaniStili = {};
