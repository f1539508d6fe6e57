/*
 * Draws the filter row above a topic's posts: the reader filter, the sort order, the kind of post
 * and the search box. The current values come from the address, and choosing an order or a kind
 * follows a topic link, so this component keeps no state of its own. The list of kinds is left out
 * for videos, which are not one of the post kinds.
 */
import { Filtre } from '../../../forms/filter/Filtre';
import { FiltreCarpi } from '../../../forms/filter/FiltreCarpi';
import { FiltreListe } from '../../../forms/filter/FiltreListe';
import { FiltrelerBase } from '../../../forms/filter/FiltrelerBase';
import { FiltreParamInput } from '../../../forms/filter/FiltreParamInput';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useParamsV2 } from '../../../links/page/useParamsV2';
import { paramKaldir } from '../../../links/page/useSetParams';
import { useLinkKonu } from '../../../links/useLinkKonu';
import type { Konu } from '../../../records/konu';
import { useUyeDurum } from '../../../state/useUyeBilgileri';
import { IkonMtAraBos, IkonSirala } from '../../../ui/icon/ikonlar';
import { konuGonderiTurleri, konuSiralari } from './konuBolumleri';

type Params = { s?: string; q?: string; uye?: string };

/** Whose posts a topic shows, which, and in what order. */
export function KonuProfilFiltreler({ bolum, konu }: { bolum: string; konu: Partial<Konu> }) {
  const m = useCeviri('bolumler');
  const { ara, gonderilerdeAra } = useCeviri('ortak');
  const ek = useEkMetin();
  const uyeDurum = useUyeDurum();
  const konuLinki = useLinkKonu();
  // While q is set, no order is marked active, even if s still names one. The order links carry
  // the section and the reader but are not given q; the links for kinds are given only the topic
  // and the section.
  const [{ s, q, uye }, paramLinki] = useParamsV2<Params>('konu/[seo_adi]');
  // One handler serves both the name and the cross beside it, so either press removes the reader
  // filter.
  const uyeyiKaldir = paramLinki({ uye: paramKaldir });
  return (
    <FiltrelerBase>
      {!!uye && (
        <>
          <Filtre active baslik={`@${uye}`} onPress={uyeyiKaldir} />
          <FiltreCarpi onPress={uyeyiKaldir} />
        </>
      )}
      <FiltreListe
        Ikon={IkonSirala}
        accessTitle={ek('siralaDugmesi')}
        liste={konuSiralari.map((sirala) => ({
          title: m[sirala],
          active: s === sirala && !q,
          onPress: konuLinki({ item: konu, bolum, sirala, uye }),
        }))}
      />
      {bolum !== 'videolar' && (
        <FiltreListe
          isYatay={!uyeDurum}
          active={bolum !== 'gonderiler'}
          liste={konuGonderiTurleri.map((tur) => ({
            title: tur === 'gonderiler' ? m.herSey : m[tur],
            active: tur === bolum,
            onPress: konuLinki({ item: konu, bolum: tur }),
          }))}
        />
      )}
      <FiltreParamInput
        paramKey="q"
        baslik=""
        menuBaslik={ara}
        placeholder={gonderilerdeAra}
        Ikon={IkonMtAraBos}
        ikonArtiFontSize={2}
      />
    </FiltrelerBase>
  );
}
