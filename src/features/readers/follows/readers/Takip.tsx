import type { Okur } from '../../../../api/kayit/okur';
import { kadiYazisi } from '../../../../base/kadiYazisi';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkOkurV2Dynamic } from '../../../../nav/links/useLinkOkurV2Dynamic';
import { useGetRouterCache } from '../../../../nav/page/useGetRouterCache';
import { ListeTab } from '../../../../nav/tabs/ListeTab';
import { Kap } from '../../../../ui/Kap';
import { UstMenu } from '../../../../ui/page/UstMenu';
import { OkurTakiplerKopru } from './OkurTakiplerKopru';

/** Whom a reader follows, who follows the reader, and whom else they may like. */
export function Takip() {
  const m = useCeviri('ortak');
  const okurLinki = useLinkOkurV2Dynamic();
  const okur = useGetRouterCache<{ okur: Okur }>('[id]/takip')?.okur;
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
            <UstMenu />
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
