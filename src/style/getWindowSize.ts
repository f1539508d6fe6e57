import { Dimensions } from 'react-native';
import { logSsr } from '../base/log/logSsr';

const log = logSsr('getWindowSiz2e', true);

/** The window as it is now; the tag only labels a debug line. */
export function getWindowSize(etiket: string, _web?: unknown) {
  const { width, height } = Dimensions.get('window');
  log({ deAdi: 'Dimensions', deAdi2: etiket, width, height });
  return { width, height };
}
