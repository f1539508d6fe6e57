/*
 * Fetches the service's analysis of one post by its id and shows each part of the reply as JSON in
 * a section that can be folded. The fetch runs once when the page opens and again from the refresh
 * button, and the whole page gives way to a spinner meanwhile. The sections are put together at
 * each draw from the reply and from the post that came with the navigation.
 */
import { memo, useEffect, useState } from 'react';
import { useApiGetObj } from '../../../api/useApiGet';
import { doluOgeler } from '../../../base/doluOgeler';
import { emptyObject } from '../../../base/emptyObject';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { pano } from '../../../device/sharing/pano';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetNavParamWithProps } from '../../../links/page/useGetNavParamWithProps';
import type { YolParams } from '../../../links/routes/YolParams';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import { useMesaj } from '../../../state/message/useMesaj';
import { Buton } from '../../../ui/button/Buton';
import { JsonView } from '../../../ui/JsonView';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { UstMenu } from '../../../ui/page/UstMenu';
import { WidgetKapanir } from '../../../ui/page/WidgetKapanir';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { Scroll } from '../../../ui/Scroll';

/**
 * The values are `unknown` because they are only handed on to the JSON view; no code here depends
 * on their shape.
 */
type GonderiAnalizi = ApiCevabi & {
  debuglar?: { baslik?: string; json?: unknown }[] | null;
  puanHesap?: unknown;
  sikayetGecerlilikPuani?: unknown;
  gonderi?: unknown;
  gonderiDebug?: unknown;
};

function GonderiAnalizSonuclariHam(props: YolParams) {
  const m = useCeviri('yonetim');
  const { lutfenBekleyiniz, kopyalandi } = useCeviri('ortak');
  const param = useGetNavParamWithProps(props);
  // Read once, when the page opens, so a refresh asks about the same post. It falls back to 0,
  // which `cek` refuses.
  const [islemId] = useState(() => param<Sayi>('islemId', 0));
  // This post came with the page and not from the analysis: it is shown as its own section, beside
  // what the service answers.
  const gonderi = param<Partial<Gonderi>>('gonderi', {});
  const apiGet = useApiGetObj();
  const { mesajBilgi, mesajHata } = useMesaj();
  const [loading, setLoading] = useState(false);
  const [analiz, setAnaliz] = useState<GonderiAnalizi>();

  const cek = useNonReactiveCallback(async () => {
    // The id may be a number or a text: 0 is falsy by itself, but '0' is truthy and has to be
    // compared.
    if (!islemId || islemId === '0') return mesajHata(m.islemIdYok);
    if (loading) return mesajHata(lutfenBekleyiniz);
    setLoading(true);
    setAnaliz(await apiGet<GonderiAnalizi>({ url: 'gonderi/analiz-sonuclari', data: { islemId } }));
    setLoading(false);
  });
  // `void` keeps the promise from being returned, as React would take a returned value for the
  // effect's cleanup.
  useEffect(() => void cek(), [cek]);

  if (loading) return <Yukleniyor className="flex-1 bg-ana" />;
  // True on the first draw, before the effect has run, and it stays true when the id is missing,
  // since nothing is fetched then.
  if (!analiz) return <MesajYaz />;
  const debuglar = doluOgeler(analiz.debuglar);
  // Debug entries from the service come first, unless the first of them is empty, and five fixed
  // sections follow. With two such entries there are seven sections.
  const bolumler = [
    ...(emptyObject(debuglar[0])
      ? []
      : debuglar.map(({ baslik, json }) => [baslik, json] as const)),
    [m.gonderiPuani, analiz.puanHesap],
    [m.sikayetGecerlilikPuani, analiz.sikayetGecerlilikPuani],
    [m.yonetimGonderiBaslik, gonderi],
    [m.gonderiSql, analiz.gonderi],
    [m.gonderiDebug, analiz.gonderiDebug],
  ] as const;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={m.analizBaslik} />
      <Scroll className="flex-1">
        <Kap className="ph-4 pb-safe">
          <Kap className="flex-row flex-wrap gap-2 pv-3">
            <Buton size="small" onPress={() => void cek()}>
              {m.yenile}
            </Buton>
            <Buton
              size="small"
              onPress={() => {
                // The id may be a number, and the clipboard is given text.
                pano.yaz(String(islemId));
                mesajBilgi(kopyalandi);
              }}
            >
              {m.gonderiIdKopyala(islemId)}
            </Buton>
          </Kap>
          {bolumler.map(([baslik, json], sira) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: titles may repeat, and the order is fixed
            <WidgetKapanir key={sira} baslik={baslik}>
              <JsonView json={json} />
            </WidgetKapanir>
          ))}
        </Kap>
      </Scroll>
    </Kap>
  );
}

/** How the service judges a post, for administrators. */
export const GonderiAnalizSonuclari = memo(GonderiAnalizSonuclariHam);
