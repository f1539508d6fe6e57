/*
 * Renders a labelled, wrapping row of topic links for a book or an author, and nothing when no
 * topics remain after doluOgeler. The count of remaining topics helps to pick the label, and
 * isYazarProfil decides whether a link leads to the 'yazarlar' or the 'kitaplar' section.
 */
import { doluOgeler } from '../../../../base/doluOgeler';
import { useEkMetin } from '../../../../lang/useEkMetin';
import { useLinkKonu } from '../../../../links/useLinkKonu';
import type { Konu } from '../../../../records/konu';
import { useUyeDurum } from '../../../../state/useUyeBilgileri';
import { Kap } from '../../../../ui/Kap';
import { YaziLink } from '../../../../ui/YaziLink';
import { BilgiSatir } from './BilgiSatir';

type Props = { konular?: Konu[] | null; isYazarProfil?: boolean; fontSize?: number };

/** The topics of a book or an author. */
export function Konular({ konular: gelen, isYazarProfil, fontSize }: Props) {
  const ek = useEkMetin();
  const uyeDurum = useUyeDurum();
  const konuLinki = useLinkKonu();
  const konular = doluOgeler(gelen);
  // Stays below the hooks, since React needs the same hook calls on each render.
  if (!konular.length) return null;
  // Two topics give 'konular' and one gives 'konu'. The choice is dropped for 'kitabinKonusu' when
  // both uyeDurum and isYazarProfil are falsy.
  const adi = konular.length > 1 ? 'konular' : 'konu';
  return (
    <BilgiSatir baslik={ek(uyeDurum || isYazarProfil ? adi : 'kitabinKonusu')}>
      <Kap className="flex-row flex-wrap gap-2">
        {konular.map(
          (item) =>
            !!item.adi && (
              <YaziLink
                key={item.seo_adi}
                color="mavi"
                fontSize={fontSize}
                onPress={konuLinki({ item, bolum: isYazarProfil ? 'yazarlar' : 'kitaplar' })}
              >
                {item.adi}
              </YaziLink>
            ),
        )}
      </Kap>
    </BilgiSatir>
  );
}
