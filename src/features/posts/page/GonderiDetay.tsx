/*
 * Shows a post above its comments and the field to write one, or in a sheet the comments and the
 * field without the post. The list asks for the comments with apiPropsRef; its reply comes back
 * through cevapGeldi, which renews the post, the order titles and the notices that the header and
 * the field show. The post also follows changes published elsewhere, and a new gonderiDetayYenile
 * among them makes the list read again in place. Refs tie the parts together: the list, the
 * writing field and the replies sheet are driven through them.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useGuncelKayit } from '../../../api/useGuncelKayit';
import { useSetGonderiDegisim } from '../../../api/useSetGonderiDegisim';
import { nu } from '../../../base/nu';
import { objectEsitMi } from '../../../base/objectEsitMi';
import { focusHooksInput } from '../../../base/odak';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { KlavyeUstu } from '../../../device/input/klavye';
import { analizLog } from '../../../device/reports/analizLog';
import type { InputIslemleri } from '../../../forms/inputProps';
import { useCeviri } from '../../../lang/useCeviri';
import { useAcilirMenuIsIc } from '../../../links/page/AcilirMenuIcContext';
import { useLinkGonderiYorum } from '../../../links/useLinkGonderiYorum';
import type { ListeCevabi, ListeIslemleri, ListeRenderItem } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import type { Yorum as YorumKaydi } from '../../../records/yorum';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { SayfaYukleniyor } from '../../../ui/page/SayfaYukleniyor';
import { GonderiYorumYaz } from '../comments/GonderiYorumYaz';
import { useSatirGonderisi } from '../comments/useSatirGonderisi';
import { Yorum } from '../comments/Yorum';
import { YorumListesi } from '../comments/YorumListesi';
import { YorumYazContext } from '../footer/YorumYazContext';
import { GonderiDetayHeader } from './GonderiDetayHeader';
import { GonderiDetayUst } from './GonderiDetayUst';
import { IlkYorum } from './IlkYorum';
import { useGonderiDetaySirala } from './useGonderiDetaySirala';
import { type YanitlarIslemleri, YanitlarMenusu } from './YanitlarMenusu';

type Props = {
  gonderi?: Gonderi;
  islemId?: Sayi;
  /** Where the reader came from. */
  kaynak?: string;
  /**
   * Goes into the request for the comments as it is, as '' when the caller gives none.
   */
  tamaminiOku?: string;
  yorumYazFocus?: boolean;
};

/** What a page of comments says beside them. */
type Ekler = { siralaBasliklar: string[]; yorumYapDisable: string; yorumYapBilgi: string };
/**
 * One shared object for the time before the first reply, so the header gets the same empty array
 * on each render until then.
 */
const eksiz: Ekler = { siralaBasliklar: [], yorumYapDisable: '', yorumYapBilgi: '' };

/** A post with its comments; in a sheet the comments alone. */
export function GonderiDetay(p: Props) {
  const { gonderi: ilkGonderi, kaynak = 'belirsiz', tamaminiOku = '' } = p;
  const { detayBulunamadi } = useCeviri('gonderiler');
  const { isMenuIci } = useAcilirMenuIsIc();
  // Taken at the first render and kept: a later islemId does not change which post is asked for.
  // An empty or 0 islemId falls back to the id of the given post.
  const [islemid] = useState(p.islemId || ilkGonderi?.id);
  const [gonderi, setGonderi] = useGuncelKayit('gonderi', ilkGonderi);
  const [ekler, setEkler] = useState(eksiz);
  const satirGonderisi = useSatirGonderisi(gonderi);
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  const gelinceRef = useRef<() => void>(null);
  const yanitlarRef = useRef<YanitlarIslemleri>(null);
  const yorumYazRef = useRef<unknown>(null);
  const yorumYazIslemRef = useRef<Partial<InputIslemleri>>(null);
  const { sirala, setSirala } = useGonderiDetaySirala(listIslemRef);
  // The order of the last reply. While it differs from sirala the rows on screen still stand in
  // the old order, which the header is told as siralaniyor.
  const [gelenSirala, setGelenSirala] = useState(sirala);
  // A new order makes a new object here, and with it a new request; a like of the post leaves it
  // alone.
  const apiPropsRef = useMemo(
    () => ({ current: { islemid, sirala, tamaminiOku } }),
    [islemid, sirala, tamaminiOku],
  );
  const yayinla = useSetGonderiDegisim();
  const yorumLinki = useLinkGonderiYorum();
  const genelRenderItem = useListeRenderItem();

  const ilkKaynak = useRef(kaynak);
  // Logged once per mount with the first source, as the effect has no dependencies.
  useEffect(() => analizLog('gonderiDetay', { kaynak: ilkKaynak.current }), []);

  // The post's menu asks for the comments anew by a new time.
  const yenilemeZamani = gonderi?.gonderiDetayYenile;
  const sonYenileme = useRef<number>(undefined);
  // Remembers the last time it acted on: 100 reads the comments, 100 again does nothing, even if
  // the field was gone in between, and 200 reads them once more. Nothing happens while the list
  // has not yet offered its methods.
  useEffect(() => {
    if (!yenilemeZamani || yenilemeZamani === sonYenileme.current) return;
    sonYenileme.current = yenilemeZamani;
    listIslemRef.current?.yerindeYenile?.();
  }, [yenilemeZamani]);

  // Gives the press action for a comment. In a sheet it opens the replies in a second sheet; on
  // the page it follows the link of the comment, built at the press, with the reply field focused.
  const yanitla = useNonReactiveCallback(
    (yorum: YorumKaydi): BasmaEylemi =>
      () =>
        isMenuIci
          ? yanitlarRef.current?.ac(yorum)
          : yorumLinki({ gonderi, yorum, yanitYazFocus: true }).onPress(),
  );
  // Its identity decides whether the comments are drawn again. That is why the rows get
  // satirGonderisi and not gonderi, whose counts change with each like.
  const renderItem = useCallback<ListeRenderItem>(
    (satir) => {
      if (satir.turu === 'bosYorum') {
        return isMenuIci ? <IlkYorum yorumYazRef={yorumYazRef} /> : null;
      }
      // Rows of other kinds go to the app's general renderer.
      if (satir.turu !== 'gonderiYorum') return genelRenderItem(satir);
      return (
        <Yorum
          yorum={satir.item as YorumKaydi}
          gonderi={satirGonderisi}
          gonderiUyeId={satirGonderisi?.uye?.id}
          onPressYanitla={yanitla}
        />
      );
    },
    [isMenuIci, genelRenderItem, satirGonderisi, yanitla],
  );

  const yorumaOdaklan = useNonReactiveCallback(() => focusHooksInput(yorumYazIslemRef));

  const cevapGeldi = (cevap: ListeCevabi) => {
    // Stands before the check of the post, so that a reply without one also ends the waiting for
    // the new order.
    setGelenSirala(sirala);
    const gelen = cevap.gonderi as Gonderi | undefined;
    if (!gelen?.id) return;
    yayinla(gelen);
    setGonderi(gelen);
    // The cast checks nothing, so the fields are put right below: titles that are no array become
    // an empty one, and missing notices become ''.
    const { siralaBasliklar, yorumYapDisable, yorumYapBilgi } = cevap as Partial<Ekler>;
    const yeni = {
      siralaBasliklar: Array.isArray(siralaBasliklar) ? siralaBasliklar : [],
      yorumYapDisable: yorumYapDisable || '',
      yorumYapBilgi: yorumYapBilgi || '',
    };
    // Equal extras keep the old object and its array. A fresh array with the same titles would
    // defeat the memo of GonderiDetayHeader.
    setEkler((eski) => (objectEsitMi(eski, yeni) ? eski : yeni));
  };

  const yorumSayisi = nu(gonderi?.yorumSayisi);
  // What stands in while the comments load: the page loader as long as the post is unknown, an
  // empty box in a sheet, and nothing on a page that already shows its post.
  const bekleyis = () => {
    if (!gonderi?.id && !isMenuIci) return <SayfaYukleniyor />;
    return isMenuIci && <Kap className="h-100" />;
  };

  // Follows after all hooks, so their order holds when a post is hidden and shown again, as a
  // refused deletion does. The top bar gets no post here and so has no menu.
  if (gonderi?.gizleRender) {
    return (
      <Kap className="flex-1 bg-ana">
        {!isMenuIci && <GonderiDetayUst />}
        <MesajYaz baslik={detayBulunamadi} />
      </Kap>
    );
  }
  return (
    <Kap className="flex-1 bg-ana">
      {!isMenuIci && <GonderiDetayUst gonderi={gonderi} />}
      <Kap className="flex-1">
        <YorumListesi
          url="gonderi"
          apiPropsRef={apiPropsRef}
          header={
            !isMenuIci &&
            !!gonderi?.id && (
              <YorumYazContext value={yorumaOdaklan}>
                <GonderiDetayHeader
                  gonderi={gonderi}
                  sirala={sirala}
                  siralaniyor={gelenSirala !== sirala}
                  siralaBasliklar={ekler.siralaBasliklar}
                  yorumYapBilgi={ekler.yorumYapBilgi}
                  yorumSayisi={yorumSayisi}
                />
              </YorumYazContext>
            )
          }
          sayi={yorumSayisi}
          bekleyis={bekleyis()}
          renderItem={renderItem}
          listIslemRef={listIslemRef}
          onCevap={cevapGeldi}
          gelinceRef={gelinceRef}
        />
      </Kap>
      {isMenuIci && <YanitlarMenusu islemRef={yanitlarRef} gonderi={gonderi} />}
      {!!gonderi?.id && (
        <KlavyeUstu enabled={!isMenuIci}>
          <GonderiYorumYaz
            gonderi={gonderi}
            islemid={gonderi.id}
            yorumYapDisable={ekler.yorumYapDisable}
            setSirala={(yeni) => {
              // Must be set before setSirala: when the order stays the same, that call starts the
              // reading itself, and the first row is to be shown once the rows have come.
              gelinceRef.current = () => listIslemRef.current?.satiriGoster?.(0);
              setSirala(yeni);
            }}
            yorumYazRef={yorumYazRef}
            yorumYazIslemRef={yorumYazIslemRef}
            odaklan={p.yorumYazFocus}
          />
        </KlavyeUstu>
      )}
    </Kap>
  );
}
