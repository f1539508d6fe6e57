/*
 * Builds the press handler of a profile link. A link whose record came with it leads to a screen
 * of the app; any other goes through baglantiAdresi to an outside address. Whichever way is taken,
 * the press is to be counted, with say as the one place that sends the count.
 */
import { useApiV2Get } from '../../../api/useApiGet';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { LinkNesnesi } from '../../../links/LinkNesnesi';
import { useLinkDis } from '../../../links/useLinkDis';
import { useLinkDisDirekt } from '../../../links/useLinkDisDirekt';
import { useLinkGonderi } from '../../../links/useLinkGonderi';
import { useLinkKitap } from '../../../links/useLinkKitap';
import { useLinkOkur } from '../../../links/useLinkOkur';
import { useLinkYazar } from '../../../links/useLinkYazar';
import type { Baglanti } from './baglanti';
import { baglantiAdresi } from './baglantiAdresi';

type Istek = {
  item: Baglanti;
  /** Closes the sheet that shows the link. */
  setHiddenVisible?: () => void;
};

/** Opens a profile link and counts the press. */
export function useLinkBaglanti() {
  const apiV2Get = useApiV2Get();
  const dis = useLinkDis();
  const disDirekt = useLinkDisDirekt();
  const kitapLinki = useLinkKitap();
  const yazarLinki = useLinkYazar();
  const gonderiLinki = useLinkGonderi();
  const okurLinki = useLinkOkur();

  // Needs both the kind and its record. A book link without its book gives undefined, and the
  // press goes on to look for an address.
  const icHedef = ({ tur, kitap, yazar, gonderi, okur }: Baglanti): LinkNesnesi | undefined => {
    if (tur === 'kitap' && kitap)
      return kitapLinki({ kitap, seo_adi: kitap.seo_adi, id: kitap.id });
    if (tur === 'yazar' && yazar) return yazarLinki({ yazar });
    if (tur === 'gonderi' && gonderi) return gonderiLinki({ gonderi: gonderi as object });
    if (tur === 'lirevo' && okur) return okurLinki({ okur });
    return undefined;
  };
  return useNonReactiveCallback(
    ({ item, setHiddenVisible }: Istek): LinkNesnesi => ({
      // The target is worked out at the press, not while rendering.
      onPress: () => {
        const say = () =>
          void apiV2Get({
            url: 'uyeler/baglantilar/tiklamaEkle',
            data: { id: item.id },
            noMesaj: 1,
          });
        const hedef = icHedef(item);
        if (hedef) {
          // The count is sent without waiting for its reply, then the sheet closes, and only then
          // does the screen change.
          say();
          setHiddenVisible?.();
          return hedef.onPress();
        }
        const adres = baglantiAdresi(item);
        // A value such as "javascript:alert(1)" yields no address: the press is counted and
        // nothing opens.
        if (!adres) return say();
        const link = item.tur === 'baglanti' || item.tur === 'gonderi' ? dis : undefined;
        // say is handed over here and not called, so that this branch does not count the press
        // itself.
        if (!link) return disDirekt(adres, say).onPress();
        say();
        link(adres).onPress();
      },
    }),
  );
}
