import { cerezCek, cerezKaydet } from '../../../base/cerez';
import { nu } from '../../../base/nu';
import { magazaYorumuIste } from '../../../device/sharing/magazaYorumu';

const SORULDU = 'storeView-5';
const OKUYAN_SAYFA = 3;

/** Whoever reads on is asked once to rate the app. */
export async function akisStoreView({ sayfa }: { sayfa: unknown }) {
  if (nu(sayfa) !== OKUYAN_SAYFA || (await cerezCek(SORULDU))) return;
  cerezKaydet(SORULDU, '1').catch(() => {});
  magazaYorumuIste().catch(() => {});
}
