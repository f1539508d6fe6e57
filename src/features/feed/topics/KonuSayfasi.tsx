import { useMemo, useRef, useState } from 'react';
import type { Konu } from '../../../api/kayit/konu';
import { config } from '../../../base/config/config';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { Liste } from '../../../lists/Liste';
import type { ListeCevabi } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { useLinkKonu } from '../../../nav/links/useLinkKonu';
import { useGetRouterCache } from '../../../nav/page/useGetRouterCache';
import { konularDefaultBolum } from '../../../nav/routes/routerDefaultParams';
import { Kap } from '../../../ui/Kap';
import { Menu } from '../../../ui/page/Menu';
import { UstMenu } from '../../../ui/page/UstMenu';
import { useIcerikHeader } from '../../../ui/page/useIcerikHeader';
import { KonuTakipButon } from '../KonuTakipButon';
import { KonuBolumNotu } from './KonuBolumNotu';
import { KonuIletiButon } from './KonuIletiButon';
import { KonuProfilFiltreler } from './KonuProfilFiltreler';
import { KonuProfilMenu } from './KonuProfilMenu';
import { KonuProfilUst } from './KonuProfilUst';
import { gonderiBolumuMu, konuBolumleri, konuSekmesi } from './konuBolumleri';
import { useKonuIstegi } from './useKonuIstegi';

const BASLIK_GORUNUR = 50;
const HER_KARE = 16;

type Cevap = ListeCevabi & { konu?: Konu | null };

const bosKonu = (seo_adi: string) => ({
  id: '',
  adi: '',
  seo_adi,
  resim: '',
  aciklama: '',
  gundemSayisi: 0,
  uyeSayisi: 0,
  isTakip: false,
  [config.fromCacheKey]: true,
});

/** A topic and what readers write about it. */
export function KonuSayfasi() {
  const m = useCeviri('bolumler');
  const { konu: konuYazisi } = useCeviri('konular');
  const verilen = useGetRouterCache<{ item: Konu }>('konu/[seo_adi]')?.item;
  const istek = useKonuIstegi();
  const { bolum, seo_adi } = istek;
  const [konu, setKonu] = useState<Konu>(() =>
    verilen && nu(verilen.id) ? verilen : bosKonu(seo_adi),
  );
  const [loading, setLoading] = useState(true);
  const [kaydiMi, setKaydiMi] = useState(false);
  const listRef = useRef<unknown>(null);
  const apiPropsRef = useMemo(() => ({ current: istek }), [istek]);
  const renderItem = useListeRenderItem('konu');
  const konuLinki = useLinkKonu();
  const menu = useMemo(() => konuBolumleri.map((seo) => ({ seo, baslik: m[seo] })), [m]);

  const cevapGeldi = ({ sonuclar }: { sonuclar: Cevap }) => {
    if (sonuclar.konu) setKonu(sonuclar.konu);
    setLoading(false);
  };
  const { render, fadeAnim } = useIcerikHeader({
    header: <KonuProfilUst konu={konu} loading={loading} setKonu={setKonu} />,
    menu: (
      <Menu
        menu={menu}
        seo={konuSekmesi(bolum)}
        itemOnPress={(seo) => konuLinki({ item: konu, bolum: seo })}
      />
    ),
    listRef,
    paramsBolum: konuSekmesi(bolum),
    defaultBolum: konularDefaultBolum,
  });

  const baslikVarMi = kaydiMi && !loading;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={baslikVarMi ? konu.adi || konuYazisi : ''}
        resimAdresi={baslikVarMi ? konu.resim || konu.adi : undefined}
        resimTuru={konu.resim ? 'yazar' : 'yazi'}
        sagButon={
          !loading && (
            <Kap className="flex-row items-center gap-1 pr-2">
              {kaydiMi && !!konu.id && (
                <>
                  <KonuTakipButon key={konu.id} konu={konu} setKonu={setKonu} />
                  <KonuIletiButon konu={konu} />
                </>
              )}
              <KonuProfilMenu konu={konu} />
            </Kap>
          )
        }
      />
      <Liste
        url="konu"
        apiPropsRef={apiPropsRef}
        onApiSonuclandi={cevapGeldi}
        renderItem={renderItem}
        listRef={listRef}
        nativeListe="animatedFlashlist"
        animatedVal={fadeAnim}
        scrollEventThrottle={HER_KARE}
        onScroll={(y) => setKaydiMi(y > BASLIK_GORUNUR)}
        header={
          <>
            {render}
            {gonderiBolumuMu(bolum) ? (
              <KonuProfilFiltreler bolum={bolum} konu={konu} />
            ) : (
              <KonuBolumNotu bolum={bolum} />
            )}
          </>
        }
      />
    </Kap>
  );
}
