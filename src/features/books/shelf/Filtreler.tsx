/*
 * Draws the filter chips over a shelf and writes the member's choice into the page's parameters.
 * `useFiltreler` picks the candidate filters by shelf, from option lists that came with the
 * library's details. The component drops those without options and turns the rest into dropdowns.
 * The chosen value is held nowhere here: it is read from `params` and set through `ayarla`, so a
 * press comes back as a new render with another active option.
 */
import type { ReactNode } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { FiltreListe } from '../../../forms/filter/FiltreListe';
import { FiltrelerBase } from '../../../forms/filter/FiltrelerBase';
import { useCeviri } from '../../../lang/useCeviri';
import { useParamsV2 } from '../../../links/page/useParamsV2';
import {
  IkonMtZamanBos,
  IkonSirala,
  IkonTurlerBos,
  IkonV3YazarBos,
  IkonYildizBos,
} from '../../../ui/icon/ikonlar';
import type { IkonTuru } from '../../../ui/icon/ikonProps';
import {
  ayniSeoMu,
  type KitaplikBilgileri,
  type KitaplikFiltreSecenegi,
  type RafParams,
} from './kitaplikBilgileri';

type Filtre = {
  baslik: string;
  Ikon: IkonTuru;
  /**
   * The name serves twice: to read the current value from `params` and to write the pressed one,
   * so it must be a key of `RafParams`.
   */
  param: 'siralama' | 'puan' | 'yazarId' | 'turId' | 'sene';
  secenekler?: KitaplikFiltreSecenegi[] | null;
};

function useFiltreler(raf: string, b: KitaplikBilgileri, sene: unknown): Filtre[] {
  const { puanlar } = useCeviri('ortak');
  const m = useCeviri('bolumler');
  const sirala = (secenekler: Filtre['secenekler']): Filtre => ({
    baslik: m.siralama,
    Ikon: IkonSirala,
    param: 'siralama',
    secenekler,
  });
  switch (raf) {
    case 'okuduklari': {
      // The chip for years carries the chosen year as its own heading. With `nu(sene)` falsy the
      // plain heading stays, even if some entry happened to match.
      const senesi = doluOgeler(b.seneler).find(({ seo }) => nu(seo) === nu(sene));
      return [
        sirala(b.okuduklariSirala),
        { baslik: m.yazarlar, Ikon: IkonV3YazarBos, param: 'yazarId', secenekler: b.yazarlar },
        { baslik: m.turler, Ikon: IkonTurlerBos, param: 'turId', secenekler: b.turler },
        {
          baslik: (nu(sene) && senesi?.baslik) || m.yillar,
          Ikon: IkonMtZamanBos,
          param: 'sene',
          secenekler: b.seneler,
        },
      ];
    }
    case 'okuyacaklari':
      return [sirala(b.okuyacaklarSirala)];
    case 'yarimBiraktiklari':
      return [sirala(b.yarimBiraktiklariSirala)];
    case 'kutuphanesi':
      return [sirala(b.kutuphanesiSirala)];
    case 'puanlamalari':
      return [
        sirala(b.puanSiralamalari),
        { baslik: puanlar, Ikon: IkonYildizBos, param: 'puan', secenekler: b.puanlar },
      ];
    default:
      return [];
  }
}

type Props = { kitaplikBilgiler: KitaplikBilgileri; raf: string; ekstra?: ReactNode };

/** The chips above a list of a member's library. */
export function Filtreler({ kitaplikBilgiler, raf, ekstra }: Props) {
  const [params, ayarla] = useParamsV2<RafParams>('[id]/kitaplari/[raf]');
  // The option lists may be null or missing; such a filter is left out rather than shown as a chip
  // that opens on nothing.
  const filtreler = useFiltreler(raf, kitaplikBilgiler, params.sene).filter(
    ({ secenekler }) => doluOgeler(secenekler).length,
  );
  if (!filtreler.length && !ekstra) return null;
  return (
    <FiltrelerBase>
      {ekstra}
      {filtreler.map(({ baslik, Ikon, param, secenekler }) => {
        // The chip shows the title of the active option, or its heading when none is active. A
        // parameter that matches no option therefore keeps the heading, yet the chip is still
        // marked active as long as `metni` gives it a text.
        const liste = doluOgeler(secenekler).map((secenek) => ({
          title: secenek.baslik ?? '',
          bilgi: secenek.bilgi,
          resim: secenek.resim,
          // Nothing chosen is not the choice of "all".
          active: params[param] !== undefined && ayniSeoMu(params[param], secenek.seo),
          onPress: ayarla({ [param]: metni(secenek.seo) }),
        }));
        return (
          <FiltreListe
            key={param}
            Ikon={Ikon}
            listeBaslik={baslik}
            baslik={liste.find(({ active }) => active)?.title || baslik}
            active={!!metni(params[param])}
            liste={liste}
          />
        );
      })}
    </FiltrelerBase>
  );
}
