import { useProfilimiYenile } from '../../../api/useProfilimiYenile';
import { useSetGonderiDegisim } from '../../../api/useSetGonderiDegisim';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useEkraniBitir } from '../../../links/page/useEkraniBitir';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { useLinkGonderi } from '../../../links/useLinkGonderi';
import type { Gonderi } from '../../../records/gonderi';
import { useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';

/** Tells the app of a post that has just been stored, and shows it in the place of the composer. */
export function useGonderiyeGit() {
  const gonderiYayinla = useSetGonderiDegisim();
  const profilimiYenile = useProfilimiYenile();
  const uyeYenile = useUyeBilgileriYenile();
  const linkGonderi = useLinkGonderi();
  const link = useLinkDynamic();
  const bitir = useEkraniBitir();
  return useNonReactiveCallback((gonderi: Gonderi | null | undefined, yeniMi: boolean) => {
    uyeYenile('gonderi-ekle');
    if (gonderi) gonderiYayinla(gonderi);
    if (yeniMi) profilimiYenile();
    // The form closes first: the page of a post that was edited may lie right under it.
    bitir({
      ac: () => (gonderi ? linkGonderi({ islemid: gonderi.id, gonderi }) : link('akis')).onPress(),
    });
  });
}
