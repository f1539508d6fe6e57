/*
 * Reduces a message to a name, a line of text and perhaps a picture, for showing above an answer.
 */
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { Mesaj } from '../../../records/konusma';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { useGetMetinFromParse } from '../../../ui/text/getMetinFromParse';

/** Whose message is answered, and what it said, in a few words. */
export function useYanitOzeti({ uye, turu, mesaj, mesajParse, resim, video }: Mesaj) {
  const { siz, sesliMesaj, fotograf, video: videoYazisi } = useCeviri('ortak').mesajYanitItem;
  const uyeId = useUyeId();
  const metin = useGetMetinFromParse()(mesajParse);
  // Looked up by the kind of message: recordings, pictures and videos get a fixed word, and a kind
  // that isn't listed gives an empty text.
  const yazilar: Record<string, string> = {
    yazi: metin || mesaj,
    bilgi: mesaj,
    ses: sesliMesaj,
    resim: fotograf,
    video: videoYazisi,
  };
  const benimMi = nu(uye?.id) === nu(uyeId);
  // A video's poster goes before the picture, and an empty address becomes `undefined`.
  return {
    benimMi,
    adi: benimMi ? siz : (uye?.adi ?? ''),
    yazi: yazilar[turu] ?? '',
    resim: video?.poster || resim || undefined,
  };
}
