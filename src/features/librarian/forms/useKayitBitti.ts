import { useCacheSifirla } from '../../../api/useCacheSil';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { LinkNesnesi } from '../../../links/LinkNesnesi';
import { useEkraniBitir } from '../../../links/page/useEkraniBitir';
import { sayfayaDonuldu } from '../../../lists/useDonunceOku';
import { useLinkIstek } from '../requests/useLinkIstek';

/** What follows a saved book or author: the request that it answers, else its own page. */
export function useKayitBitti(duzenlemeMi: boolean, neden: string) {
  const cacheSifirla = useCacheSifirla();
  const ekraniBitir = useEkraniBitir();
  const istekLinki = useLinkIstek();
  return useNonReactiveCallback((istekId: unknown, icerikLinki?: LinkNesnesi) => {
    cacheSifirla(neden);
    const istek = nu(istekId);
    if (istek) {
      // Who has left the form meanwhile sees that it is done.
      sayfayaDonuldu();
      // A form that adds gives way to the request: from there, "back" must not lead to adding it twice.
      const ac = () => istekLinki({ istekId: istek }).onPress();
      ekraniBitir({ kapanan: duzenlemeMi ? 0 : 1, ac });
    } else if (icerikLinki) {
      ekraniBitir({ kapanan: 2, ac: icerikLinki.onPress });
    }
  });
}
