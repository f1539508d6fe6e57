import { useApiPost } from '../../api/useApiPost';
import { gidenIslem, gidenVarMi, useGiden } from '../../base/gidenIslem';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { LinkNesnesi } from '../../links/LinkNesnesi';
import { useEkraniBitir } from '../../links/page/useEkraniBitir';
import type { Sayi } from '../../records/degerler';
import { useMesajHata } from '../../state/message/useMesaj';

/**
 * Sends an action's form. When the service has done it, the form and the page that it was opened from give way to a fresh
 * page of the item; without `tamam` the form stays as it was filled in. `gonder` tells whether it is done.
 */
export function useIslemTamamla(url: string, id: Sayi | undefined, sonuc: () => LinkNesnesi) {
  const apiPost = useApiPost();
  const mesajHata = useMesajHata();
  const ekraniBitir = useEkraniBitir();
  const anahtar = `${url} ${id}`;
  const gonderiyor = !!useGiden(anahtar);
  const gonder = useNonReactiveCallback(async (veri: object): Promise<boolean> => {
    if (gidenVarMi(anahtar)) {
      mesajHata('Lütfen bekleyiniz');
      return false;
    }
    let oldu = false;
    await gidenIslem(anahtar, true, async () => {
      oldu = !!(await apiPost(url, veri)).tamam;
    });
    if (oldu) ekraniBitir({ kapanan: 2, ac: () => sonuc().onPress() });
    return oldu;
  });
  return { gonder, gonderiyor };
}
