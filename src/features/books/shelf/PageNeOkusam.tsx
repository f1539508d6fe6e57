/*
 * Shows a list of suggested books under a short explanation, with a button in the top bar that
 * leads to the general books page. The page keeps no state: the list fetches its own rows from its
 * `url`, and the texts come from the translations.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useLink } from '../../../links/useLink';
import { Liste } from '../../../lists/Liste';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { ButonWithIkon } from '../../../ui/button/ButonWithIkon';
import { IkonSag } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { useNativeStickyContext } from '../../../ui/tabs/NativeStickyContext';
import { useSetNativeAltTabDefaults } from '../../../ui/tabs/useNativeAltTabDefaults';
import { Yazi } from '../../../ui/Yazi';

/** Books that the member might like to read next. */
export function PageNeOkusam() {
  useSetNativeAltTabDefaults('KitaplarUst');
  const { neOkusam, populer } = useCeviri('ortak');
  const { neOkusamBilgi } = useCeviri('kitaplar');
  // The row renderer is made for 'neOkusam', the same name under which the page's title is
  // translated.
  const renderItem = useListeRenderItem('neOkusam');
  // Spread onto the list ahead of its other props, so `url`, `renderItem` and `header` set here
  // win over anything of the same name in the context.
  const sticky = useNativeStickyContext();
  const kitaplarLinki = useLink('kitaplar');
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={neOkusam}
        sagButon={
          <ButonWithIkon
            size="small"
            variant="cizgi"
            className="mr-4"
            IkonSag={IkonSag}
            onPress={kitaplarLinki}
          >
            {populer}
          </ButonWithIkon>
        }
      />
      <Liste
        {...sticky}
        url="v2/kitaplar/genel-bakis"
        renderItem={renderItem}
        header={
          <Kap className="bg-alinti-acik ph-4 pv-3 md:rounded-2">
            <Yazi fontSize={14}>{neOkusamBilgi.bilgi}</Yazi>
          </Kap>
        }
      />
    </Kap>
  );
}
