/*
 * Shows the settings in two columns: the menu on the left and, on the right, the section whose
 * `seo` equals the `bolum` of the address. The matching table entry is spread into Bolum, which
 * puts a top bar and a scrolling frame around its Component as the entry's flags ask.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParams } from '../../../links/page/useGetParams';
import { useOrtaGenislik } from '../../../style/getOrtaGenislik';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { IkonAyarlar } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { OrtaBuyuk } from '../../../ui/OrtaBuyuk';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Ayarlar } from './Ayarlar';
import type { AyarBolumu } from './ayarBolumleri';
import { useAyarlarListesi } from './useAyarlarListesi';

function Bolum({ baslik, Component, isListe, isNoUstMenu }: AyarBolumu) {
  const width = useOrtaGenislik();
  return (
    <Kap className="flex-1 bg-ana">
      {!isNoUstMenu && <UstMenu baslik={baslik} />}
      {isListe ? (
        <Component ayarlar />
      ) : (
        <CrossContentBase contentClassName="items-center">
          <Kap style2={{ width }}>
            <Component ayarlar />
          </Kap>
        </CrossContentBase>
      )}
    </Kap>
  );
}

/** The settings: their menu, one of them, or both side by side. */
export function AyarlarRouterHam() {
  const { ayar_secin } = useCeviri('ayarlar');
  const { bolum = '' } = useGetParams<{ bolum: string }>();
  // The lookup doesn't heed `gizle`, so `sil` opens from its address. An unknown key gives
  // undefined and the prompt to choose. `seo` is also the React key, so another section starts
  // with fresh state.
  const secili = useAyarlarListesi()().find(({ seo }) => seo === bolum);
  return (
    <OrtaBuyuk
      seciliSutun={bolum ? 'sag' : 'sol'}
      sol={<Ayarlar />}
      sag={
        secili ? (
          <Bolum key={secili.seo} {...secili} />
        ) : (
          <MesajYaz Ikon={IkonAyarlar} baslik={ayar_secin} />
        )
      }
    />
  );
}
