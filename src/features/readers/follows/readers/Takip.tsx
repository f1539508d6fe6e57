/*
 * Lays out the follows page of one reader: a bar naming the reader above three tabs. All tabs use
 * the same component, OkurTakiplerKopru, which reads the current tab and the id for itself, so
 * nothing is passed down from here.
 */
import { kadiYazisi } from '../../../../base/kadiYazisi';
import { useCeviri } from '../../../../lang/useCeviri';
import { useGetParams } from '../../../../links/page/useGetParams';
import { useGetRouterCache } from '../../../../links/page/useGetRouterCache';
import { useLinkOkurV2Dynamic } from '../../../../links/useLinkOkurV2Dynamic';
import type { Okur } from '../../../../records/okur';
import { Kap } from '../../../../ui/Kap';
import { UstMenu } from '../../../../ui/page/UstMenu';
import { ListeTab } from '../../../../ui/tabs/ListeTab';
import { OkurTakiplerKopru } from './OkurTakiplerKopru';

/** Whom a reader follows, who follows the reader, and whom else they may like. */
export function Takip() {
  const m = useCeviri('ortak');
  const okurLinki = useLinkOkurV2Dynamic();
  const { id } = useGetParams<{ id: string }>();
  // Undefined when the router cache holds no reader for this page. The bar then has neither
  // picture nor link and shows the id from the address.
  const okur = useGetRouterCache<{ okur: Okur }>('[id]/takip')?.okur;
  // The seo values are a contract with OkurTakiplerKopru, which compares them and sends them as
  // turu and bolum; renaming one here alone would break its choices. nativeDefaultTab must name
  // one of them too.
  return (
    <Kap className="flex-1 bg-ana">
      <ListeTab
        ustMenu={
          okur ? (
            <UstMenu
              baslik={okur.adi}
              baslikMini={kadiYazisi(okur.kadi)}
              resimTuru="okur"
              resimAdresi={okur.resim}
              onPress={okurLinki(okur)}
            />
          ) : (
            // An address from outside brings the user name alone.
            <UstMenu baslik={kadiYazisi(id)} />
          )
        }
        nativeScrollEnabled={false}
        nativeDefaultTab="takip"
        tabs={[
          { seo: 'takip', baslik: m.takipEdien, Tab: OkurTakiplerKopru },
          { seo: 'takipcileri', baslik: m.takipcileri, Tab: OkurTakiplerKopru },
          { seo: 'oneriler', baslik: m.oneriler, Tab: OkurTakiplerKopru },
        ]}
      />
    </Kap>
  );
}
