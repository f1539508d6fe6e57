/*
 * Builds the app's style engine once, at import, from the sheet factory, the platform and the
 * estimated height of the top bar.
 */
import { StyleSheet } from 'react-native';
import { derlemeBilgileri } from '../base/config/derlemeBilgileri';
import { platformBilgileri } from '../base/config/platformBilgileri';
import { getStyleStyles } from './getStyleStyles';
import { stilMotoru } from './stilMotoru';
import { ustMenuConfig } from './ustMenuConfig';

/** The styles of this run, shared by all views. */
export const { ortamBul, stilBul, clearStyleCache } = stilMotoru({
  sayfa: getStyleStyles,
  iosP: platformBilgileri.iosP,
  ustMenuYuksekligi: ustMenuConfig.yukseklikTahmini,
  // StyleSheet.create takes a table of named styles, so the single style goes in under one key and
  // is taken out again.
  kaydet: (stil) => StyleSheet.create({ stil }).stil,
  konsol: derlemeBilgileri.beta ? console : undefined,
});
