/*
 * Shows one shelf of a member's library, with search, filters, sharing and, for the owner, quick
 * adding and bulk editing. The page's parameters are the source of truth: filters and search write
 * to them, `useRafIstegi` turns them into the request, and a changed request gives the list new
 * props. Titles, shelves and filter options come from `useRafBilgileri`, and each successful list
 * reply is handed back to it through `bilgileriAl`. Edit mode belongs to
 * `useKitaplikTopluDuzenle`, which supplies the buttons and wraps each book's row.
 */
import { useMemo, useRef } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import { kadiYazisi } from '../../../base/kadiYazisi';
import { metni } from '../../../base/metni';
import { useDerinSabit } from '../../../base/useDerinSabit';
import { ListeAra } from '../../../forms/ListeAra';
import { useCeviri } from '../../../lang/useCeviri';
import { useParamsV2 } from '../../../links/page/useParamsV2';
import { getHref } from '../../../links/routes/getHref';
import { Liste } from '../../../lists/Liste';
import type { ListeCevabi, ListeIslemleri, RenderItemBilgisi } from '../../../lists/listeTurleri';
import { useDonunceOku } from '../../../lists/useDonunceOku';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import type { Kitap } from '../../../records/kitap';
import type { Okur } from '../../../records/okur';
import { useUyeSec } from '../../../state/useUyeBilgileri';
import { useIsBpUp } from '../../../style/useWindowSizes';
import { DisaridaPaylas } from '../../../ui/button/DisaridaPaylas';
import { IkonDisaridaPaylas } from '../../../ui/icon/platformIkonlari';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { KitapList } from '../KitapList';
import { Filtreler } from './Filtreler';
import { HizliEkle, hizliEklenirMi } from './HizliEkle';
import { ayniSeoMu, type KitaplikBilgileri, type RafParams } from './kitaplikBilgileri';
import { useKitaplikTopluDuzenle } from './useKitaplikTopluDuzenle';
import { useRafBilgileri } from './useRafBilgileri';

const SAYFA = '[id]/kitaplari/[raf]';
/**
 * An empty element rather than `undefined`: it gives `KitapList` something to draw in place of its
 * buttons, whereas `undefined` counts as a prop that was not given.
 */
const butonsuz = <></>;

type Cevap = ListeCevabi & { kitaplikBilgiler?: KitaplikBilgileri; okur?: Partial<Okur> };

/**
 * Builds the request from the address. The address calls the member `id`, the request calls the
 * same value `kadi`, and every field passes through `metni`. A new filter has to be added here
 * too, or choosing it would change the address without changing the request.
 */
function useRafIstegi(params: RafParams) {
  const { id, raf, siralama, yazarId, turId, puan, q, sene } = params;
  const yeni = {
    kadi: metni(id),
    raf: metni(raf),
    siralama: metni(siralama),
    yazarId: metni(yazarId),
    turId: metni(turId),
    puan: metni(puan),
    q: metni(q),
    sene: metni(sene),
  };
  // `yeni` is a new object on each render, so using it directly would renew `apiPropsRef` every
  // time. The default only steps in if the returned array has no first entry.
  const [istek = yeni] = useDerinSabit([yeni]) as [typeof yeni];
  return istek;
}

/** One list of a member's library. */
export function RafDetay() {
  const { aramaPlaceholder, yenidenDene, kitapligim, birHataOlustu } = useCeviri('ortak');
  const [params, ayarla] = useParamsV2<RafParams>(SAYFA);
  const istek = useRafIstegi(params);
  const { kadi, raf } = istek;
  // The list's props change their identity together with `istek`, so a new filter or search word
  // reaches the list as a new object.
  const apiPropsRef = useMemo(() => ({ current: istek }), [istek]);
  // Without the check on `kadi`, an empty name in the address could equal an empty one in the
  // member's record and pass for the owner.
  const isBen = useUyeSec(({ uye }) => !!kadi && uye.kadi === kadi);
  const bilgiler = useRafBilgileri(kadi);
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  useDonunceOku(listIslemRef, isBen);
  const genisMi = useIsBpUp('xs');
  const genelRenderItem = useListeRenderItem();
  const duzenle = useKitaplikTopluDuzenle({ isBen, raf, listIslemRef });
  const { duzenleModu } = duzenle;

  const { kitaplikBilgiler, okur } = bilgiler;
  // The list is not mounted until the details are there, so its replies can refresh them but not
  // bring them first; that first read is up to `useRafBilgileri`. This early return also has to
  // stay below all the hooks, because React needs them called in the same order on each render.
  if (!kitaplikBilgiler) {
    return (
      <Kap className="flex-1 bg-ana">
        <UstMenu baslik={kadiYazisi(kadi) || kitapligim} />
        {bilgiler.gelmediMi ? (
          <MesajYaz
            baslik={birHataOlustu}
            butonBaslik={yenidenDene}
            butonOnPress={bilgiler.yenidenDene}
          />
        ) : (
          <Yukleniyor />
        )}
      </Kap>
    );
  }

  const renderItem = (bilgi: RenderItemBilgisi) => {
    // Rows that are not books cannot be chosen, so edit mode leaves them out; otherwise the
    // general renderer draws them.
    if (bilgi.turu !== 'kitap') return duzenleModu ? null : genelRenderItem(bilgi);
    const kitap = bilgi.item as unknown as Kitap;
    // `duzenle` wraps the row in both modes. While editing, the book itself is disabled and loses
    // its buttons, which leaves the press to the wrapper.
    return duzenle.renderItem({
      id: kitap.id,
      children: (
        <KitapList
          veri={kitap}
          disabled={duzenleModu}
          butonRender={duzenleModu ? butonsuz : undefined}
        />
      ),
    });
  };
  // With no `raf` in the address, the first shelf gives the title. With one, only the shelf whose
  // `seo` matches does, and if there is none `baslik` is undefined.
  const raflar = doluOgeler(kitaplikBilgiler.raflar);
  // A shelf that was just deleted must not pass for the first list, and that for an empty one.
  const baslik = (raf ? raflar.find(({ seo }) => ayniSeoMu(seo, raf)) : raflar[0])?.baslik;
  // Quick adding needs both the owner and a shelf that `hizliEklenirMi` accepts; that check also
  // narrows `raf` to the type `HizliEkle` takes. In edit mode it stays mounted and only its button
  // goes, so requests still under way can finish and reload the list.
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={metni(baslik)}
        baslikMini={kadiYazisi(okur?.kadi)}
        // Beside the owner's buttons a small phone has no room for both the picture and the title.
        resimAdresi={isBen && !genisMi ? undefined : okur?.resim}
        resimTuru="okur"
        sagButon={
          <Kap className="flex-row items-center ml-eksi-3">
            {duzenle.butonlar}
            {isBen && hizliEklenirMi(raf) && (
              <HizliEkle
                raf={raf}
                // The words of the edit mode leave the title no room beside a third one.
                gizli={duzenleModu}
                hemenAc={!!metni(params.hizliEkle)}
                listeyiYenile={() => listIslemRef.current?.yenile?.()}
              />
            )}
            <DisaridaPaylas
              link={getHref(SAYFA, { id: kadi, raf }).href}
              className="w-10 h-9 mr-1 flex-center"
            >
              <IkonDisaridaPaylas fontSize={20} />
            </DisaridaPaylas>
          </Kap>
        }
      />
      <Liste
        url="v2/uyeler/kitaplar/liste"
        apiPropsRef={apiPropsRef}
        renderItem={renderItem}
        listIslemRef={listIslemRef}
        onApiBasarili={({ sonuclar }) => bilgiler.bilgileriAl(sonuclar as Cevap)}
        nativeListe="flatlist"
        nativeNoReklam={duzenleModu}
        header={
          <>
            <Filtreler kitaplikBilgiler={kitaplikBilgiler} raf={raf} />
            <ListeAra
              value={istek.q}
              onValueChange={(q) => ayarla({ q }).onPress()}
              placeholder={aramaPlaceholder}
              barcode
              className="ph-4 pv-2"
            />
          </>
        }
      />
    </Kap>
  );
}
