/*
 * Renders the genres in hakkinda.kidDizi as a labelled row of links, or nothing when none remain
 * after doluOgeler. Each link carries seo_adi as the route parameter and hands over the whole
 * genre record beside it.
 */
import { doluOgeler } from '../../../../base/doluOgeler';
import { useEkMetin } from '../../../../lang/useEkMetin';
import { useLinkDynamic } from '../../../../links/useLinkDynamic';
import { useUyeDurum } from '../../../../state/useUyeBilgileri';
import { Kap } from '../../../../ui/Kap';
import { YaziLink } from '../../../../ui/YaziLink';
import { BilgiSatir } from './BilgiSatir';
import type { Hakkinda } from './hakkinda';

/** The genres of a book. */
export function Turler({ hakkinda, fontSize }: { hakkinda: Hakkinda; fontSize?: number }) {
  const ek = useEkMetin();
  const uyeDurum = useUyeDurum();
  const link = useLinkDynamic();
  const turler = doluOgeler(hakkinda.kidDizi);
  // An early return has to follow the three hooks, or their order would change between renders.
  if (!turler.length) return null;
  // The singular label needs both a truthy uyeDurum and exactly one genre. Without uyeDurum, one
  // genre is still headed 'turler'.
  return (
    <BilgiSatir baslik={ek(uyeDurum && turler.length === 1 ? 'tur' : 'turler')}>
      <Kap className="flex-row flex-wrap gap-2">
        {turler.map(
          (kitapTuru) =>
            !!kitapTuru.adi && (
              <YaziLink
                key={kitapTuru.seo_adi}
                color="mavi"
                fontSize={fontSize}
                onPress={link(
                  'kitap-turu/[seo_adi]',
                  { seo_adi: kitapTuru.seo_adi },
                  { kitapTuru },
                )}
              >
                {kitapTuru.adi}
              </YaziLink>
            ),
        )}
      </Kap>
    </BilgiSatir>
  );
}
