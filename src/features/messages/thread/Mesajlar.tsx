/*
 * Shows a conversation as an upside-down list between a title bar and an input. useMesajListesi
 * supplies the rows and hands a fetched conversation back through konusmaGeldi, which updates the
 * title and tells the rest of the app. The rows live in a ref with dataDegisim as their version,
 * so renderItem reads them at the time of drawing. The selected message, the scroll position and
 * the editing mode are held here because both list and input depend on them.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { useGetDataDegisimler } from '../../../api/useGetDataDegisimler';
import { nu } from '../../../base/nu';
import { blurHooksInput, focusHooksInput } from '../../../base/odak';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useEkraniBitir } from '../../../links/page/useEkraniBitir';
import { useGetRouterCache } from '../../../links/page/useGetRouterCache';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { ListeHam } from '../../../lists/ListeHam';
import type { ListeRenderItem } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import type { Sayi } from '../../../records/degerler';
import type { Konusma, Mesaj as MesajKaydi } from '../../../records/konusma';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { IkonSag } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { scrollToYHooks } from '../../../ui/scrollToYHooks';
import { Zaman } from '../../../ui/time/Zaman';
import { Yazi } from '../../../ui/Yazi';
import { bosKonusma } from '../core/bosMesaj';
import { gruplariTani, type MesajlarIslemRef } from '../core/mesajlarSoketi';
import { useKonusmaGuncel } from '../core/useKonusmaGuncel';
import { useSetKonusmaDegisim } from '../core/useMesajDegisim';
import { Mesaj } from './Mesaj';
import { MesajlarInput } from './MesajlarInput';
import { MesajSwipeAlani } from './MesajSwipeAlani';
import { bitisikMi, satirVarMi } from './mesajSatirlari';
import { useKonusmaBasligi } from './useKonusmaBasligi';
import { useMesajEmojile } from './useMesajEmojile';
import { useMesajListesi } from './useMesajListesi';
import { useMesajlarTopluDuzenle } from './useMesajlarTopluDuzenle';

/**
 * The list is inverted, so the offset counts from the newest message: at 99 the reader is still
 * near it, at 100 away.
 */
const UZAK = 100;

type Props = { konusmaId: Sayi; mesajlarIslemRef: MesajlarIslemRef };

/** The thread of one conversation, the newest message at the bottom. */
export function Mesajlar({ konusmaId, mesajlarIslemRef }: Props) {
  const gelen = useGetRouterCache<{ konusma: Konusma; yeniMesaj: string }>('mesajlar/[id]');
  const link = useLinkDynamic();
  // The record brought by the opening link fills the title at once; without one an empty
  // conversation with this id stands in until the real one arrives.
  const [konusma, setKonusma] = useKonusmaGuncel<Konusma>(
    () => gelen?.konusma ?? bosKonusma(konusmaId),
  );
  // Whoever has left the group, or removed the conversation, has no thread to go back to.
  const bitir = useEkraniBitir();
  // Ids are compared as text, since one side may be a number and the other a string. Only a change
  // that carries silinme and lacks arsiv closes the page.
  useGetDataDegisimler(([turu, degisim]) => {
    if (turu !== 'konusma') return;
    const { konusmaid, silinme, arsiv } = degisim as Partial<Konusma>;
    // A whole record is the service's: it may still say so of one that the member begins anew.
    if (`${konusmaid}` === `${konusmaId}` && nu(silinme) && arsiv === undefined) bitir();
  }, 'mesajlar');
  const [baslikBilgi, setBaslikBilgi] = useState('');
  const [uzakta, setUzakta] = useState(false);
  const listRef = useRef<unknown>(null);
  const inputRef = useRef<unknown>(null);
  const [seciliMesaj, setSeciliMesaj] = useState<MesajKaydi>();
  const { duzenleRef, duzenle } = useMesajlarTopluDuzenle();
  const uyeId = useUyeId();
  const emojile = useMesajEmojile();
  // Made once, so that the rows get the same object at every drawing. A new one each time would
  // change renderItem and the props of each message.
  const [islemler] = useState(() => ({ setSeciliMesaj, duzenleRef, emojile }));
  const blurInput = useNonReactiveCallback(() => blurHooksInput(inputRef));
  // The effect follows the id and not the record: a new object for the same message doesn't take
  // the focus again, and clearing the choice doesn't either.
  const yanitlanan = seciliMesaj?.id;
  useEffect(() => {
    if (yanitlanan) focusHooksInput(inputRef);
  }, [yanitlanan]);
  const konusmaDegisti = useSetKonusmaDegisim();
  const ortakRenderItem = useListeRenderItem();
  const { kapaliMi, ...baslik } = useKonusmaBasligi(konusma, baslikBilgi);

  const enYeniyeGit = useNonReactiveCallback((canli = true) =>
    scrollToYHooks(listRef, 0, 0, canli),
  );
  // Someone reading older messages is left where they are; only a reader within UZAK of the foot
  // is taken to the newest.
  const yakindaysaGit = useNonReactiveCallback(() => {
    if (!uzakta) enYeniyeGit();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: any change of the conversation counts
  useEffect(() => yakindaysaGit(), [konusma, yakindaysaGit]);
  const konusmaGeldi = useNonReactiveCallback((yeni: Konusma, bilgi: string) => {
    setKonusma(yeni);
    setBaslikBilgi(bilgi);
    // Runs before the change is announced below, with the whole record. What is announced
    // afterwards lacks the last messages and the read and seen marks.
    gruplariTani([yeni]);
    // The thread tells of its rows itself, and whether the reader has seen them.
    const { sonMesajlar: _, mesaj: _son, okunma: _okunma, gorulme: _gorulme, ...kalan } = yeni;
    konusmaDegisti(kalan);
  });
  const kaydirma = { enYeniyeGit, uzakta };
  const liste = useMesajListesi({ konusmaId, ilkKonusma: konusma, konusmaGeldi, ...kaydirma });
  const { dataRef2, dataDegisim, odakta, mesajEkle, sayfaDurumu } = liste;
  // Lets code outside the thread add a message to it. The id goes along, so that the holder of the
  // ref can tell which conversation is open.
  useEffect(() => {
    mesajlarIslemRef.current = { konusmaId, mesajEkle };
  }, [mesajlarIslemRef, konusmaId, mesajEkle]);

  // What was taken back is quoted no more.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the rows live in a ref; their version tells of a change
  useEffect(() => {
    // Returning the same record leaves the state as it is, so the effect settles although it
    // depends on seciliMesaj. A row counts as present by its id alone.
    setSeciliMesaj((secilen) =>
      secilen && satirVarMi(dataRef2.current, secilen) ? secilen : undefined,
    );
  }, [seciliMesaj, dataDegisim]);

  const grupMu = !!nu(konusma.isGrup);
  const istekMi = !!nu(konusma.diger);
  const { duzenleModu } = duzenle;
  // Undefined outside the editing mode, which makes renderItem return the plain message.
  const secilir = duzenleModu ? duzenle.renderItem : undefined;
  const renderItem = useCallback<ListeRenderItem>(
    (bilgi) => {
      const { item, index, turu } = bilgi;
      // While editing, only messages can be picked: times and other rows are drawn as nothing, but
      // keep their index in the list.
      if (duzenleModu && turu !== 'mesaj') return null;
      if (turu === 'zaman') {
        return (
          <Yazi silik fontSize={12} className="text-center pt-4">
            <Zaman tarihSaat={item.tarihsaat as string} />
          </Yazi>
        );
      }
      if (turu !== 'mesaj') return ortakRenderItem(bilgi);
      // Read from the ref on each call, so the rows needn't be a dependency and a new message
      // doesn't give the list a new renderItem. Newest comes first: index + 1 is the older row
      // above on the screen, index - 1 the newer one below. Past either end the row is undefined,
      // which bitisikMi takes as not touching.
      const satirlar = dataRef2.current;
      const mesaj = (
        <Mesaj
          islemler={islemler}
          blurInput={blurInput}
          veri={item as unknown as MesajKaydi}
          uyeId={uyeId}
          ustBitisik={bitisikMi(item, satirlar[index + 1])}
          altBitisik={bitisikMi(item, satirlar[index - 1])}
          isSon={index === 0}
          isAdiGoster={grupMu}
          diger={istekMi}
          odakta={odakta}
        />
      );
      // A removed message can't be picked. One still being sent is shown as pickable but disabled.
      if (!secilir || nu(item.silindi)) return mesaj;
      return secilir({ children: mesaj, id: item.id ?? '', disabled: !!item.isGonderiliyor });
    },
    [
      dataRef2,
      ortakRenderItem,
      uyeId,
      grupMu,
      istekMi,
      odakta,
      islemler,
      blurInput,
      duzenleModu,
      secilir,
    ],
  );

  // Without a title the conversation isn't known yet: there is no link to its details and no
  // input. Once there is a title and the page has come, an empty thread shows nothing in place of
  // its rows.
  const baslikVarMi = !!baslik.baslik;
  const gelmediMi = sayfaDurumu === 'gelmedi';
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        {...baslik}
        IkonSag={baslikVarMi ? IkonSag : undefined}
        onPress={
          baslikVarMi ? link('mesajlar/[id]/bilgiler', { id: konusmaId }, { konusma }) : undefined
        }
      />
      <MesajSwipeAlani>
        <ListeHam
          inverted
          // No message follows whether it can be seen.
          noAnaliz
          nativeNoReklam
          listRef={listRef}
          listIslemRef={liste.listeRef}
          dataRef2={dataRef2}
          dataDegisim={dataDegisim}
          keyExtractor={liste.keyExtractor}
          renderItem={renderItem}
          onScrollAlt={liste.onScrollAlt}
          // Upside down: what stands first is at the foot.
          header={gelmediMi && liste.renderUstHata}
          footer={liste.renderFooter}
          bosRender={baslikVarMi && sayfaDurumu === 'geldi' ? null : liste.bosRender}
          nativeContentClassName="pt-2"
          keyboardDismissMode="none"
          keyboardShouldPersistTaps="handled"
          onScroll={(y) => setUzakta(y >= UZAK)}
        />
      </MesajSwipeAlani>
      {duzenleModu && (
        <Kap className="flex-row justify-between border-t border-cizgi ph-4 pv-2">
          {duzenle.butonlar}
        </Kap>
      )}
      {baslikVarMi && (
        <MesajlarInput
          gizli={gelmediMi || duzenleModu}
          seciliMesaj={seciliMesaj}
          setSeciliMesaj={setSeciliMesaj}
          konusma={konusma}
          yeniMesaj={gelen?.yeniMesaj}
          konusmaYok={kapaliMi}
          isAsagiGitButonu={uzakta}
          asagiGit={() => enYeniyeGit()}
          inputRef={inputRef}
        />
      )}
    </Kap>
  );
}
