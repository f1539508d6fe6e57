import { useApiPost } from '../../api/useApiPost';
import { gidenIslem, gidenVarMi, useGiden } from '../../base/gidenIslem';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { YaziTaslagi } from '../../forms/yaziTaslagi';
import type { LinkNesnesi } from '../../links/LinkNesnesi';
import { useEkraniBitir } from '../../links/page/useEkraniBitir';
import { sayfayaDonuldu } from '../../lists/useDonunceOku';
import type { Sayi } from '../../records/degerler';
import { useMesajHata } from '../../state/message/useMesaj';

/**
 * Sends an action's form with the words that stand in its draft. When the service has done it, the form and the page that
 * it was opened from give way to a fresh page of the item; without `tamam` the form stays as it was filled in.
 */
export function useIslemTamamla(
  url: string,
  id: Sayi | undefined,
  taslak: YaziTaslagi,
  sonuc: () => LinkNesnesi,
) {
  const apiPost = useApiPost();
  const mesajHata = useMesajHata();
  const ekraniBitir = useEkraniBitir();
  const anahtar = `${url} ${id}`;
  const gonderiyor = !!useGiden(anahtar);
  const gonder = useNonReactiveCallback(async (veri: object) => {
    if (gidenVarMi(anahtar)) return mesajHata('Lütfen bekleyiniz');
    const yazilan = taslak.oku();
    const { tamam } = await gidenIslem(anahtar, true, () => taslak.yolla(() => apiPost(url, veri)));
    // Who has left the form meanwhile sees what it was about.
    sayfayaDonuldu();
    if (!tamam) return;
    ekraniBitir({ kapanan: 2, ac: () => sonuc().onPress() });
    taslak.gonderildi(yazilan);
  });
  return { gonder, gonderiyor };
}
