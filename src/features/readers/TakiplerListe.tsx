/*
 * Shows what the member follows, either as one stream of posts or as channel rows. TakiplerListe
 * picks the screen from the member's state and the saved setting: a login prompt, a waiting
 * screen, a prompt to choose a mode, or the list. TakiplerListesi turns the mode into a path and
 * request parameters and wires up the refresh check. The settings sheet is opened through one ref,
 * by the prompt as well as by the filter bar, so it is mounted beside both.
 */
import { useCallback, useMemo, useRef } from 'react';
import { useCeviri } from '../../lang/useCeviri';
import { useEkMetin } from '../../lang/useEkMetin';
import { useGetNavParam } from '../../links/page/useGetNavParam';
import { useSayfaOnFocus } from '../../links/page/useSayfaOnFocus';
import { useLink } from '../../links/useLink';
import { Liste } from '../../lists/Liste';
import type { BosYolu } from '../../lists/ListeDurumlari';
import type { ListeIslemleri, RenderItemBilgisi } from '../../lists/listeTurleri';
import type { ListeSonucu } from '../../lists/useApiListe';
import { useListeRenderItem } from '../../lists/useListeRenderItem';
import type { TakiplerListeItem as Kanal } from '../../records/takiplerListeItem';
import { useUyeDurum, useUyeSec, useZiyaretciMi } from '../../state/useUyeBilgileri';
import { IkonHataC, IkonMtAyarlarBos } from '../../ui/icon/ikonlar';
import { MesajYaz } from '../../ui/page/MesajYaz';
import { MesajYazGirisYap } from '../../ui/page/MesajYazGirisYap';
import { UyeBekleniyor } from '../../ui/page/UyeBekleniyor';
import { AcilirMenu } from '../../ui/sheet/AcilirMenu';
import type { AcilirMenuIslemleri } from '../../ui/sheet/acilirMenuProps';
import { useNativeStickyContext } from '../../ui/tabs/NativeStickyContext';
import { listeRenderGonderi } from '../posts/listeRenderGonderi';
import { TakiplerAyarIcerik } from './follows/TakiplerAyarIcerik';
import { TakiplerFiltreleri } from './follows/TakiplerFiltreleri';
import { TakiplerListeItem } from './follows/TakiplerListeItem';
import { useTakiplerListeYenile } from './follows/useTakiplerListeYenile';

type Props = {
  /** Followed topics as channels, whatever the member has chosen. */
  forceKanalKonu?: boolean;
};

/**
 * Sends channel rows and posts to their own renderers and everything else to the general one. The
 * callback changes only when the general renderer does, so the list isn't handed a new function on
 * each render.
 */
function useTakiplerRenderItem() {
  const renderItem = useListeRenderItem();
  return useCallback(
    (bilgi: RenderItemBilgisi) => {
      const { item, turu } = bilgi;
      if (turu === 'takiplerListeItem') return <TakiplerListeItem item={item as Kanal} />;
      if (turu !== 'gonderi') return renderItem(bilgi);
      return listeRenderGonderi(bilgi);
    },
    [renderItem],
  );
}

/**
 * Where an empty list leads: to discovering topics when topics are forced, otherwise to the
 * readers.
 */
function useBosYolu(forceKanalKonu: boolean): BosYolu {
  const { takiplerKanal, konular, okurlar } = useCeviri('ortak');
  const ek = useEkMetin();
  const konulara = useLink('konular/kesfet');
  const okurlara = useLink('okurlar');
  return forceKanalKonu
    ? {
        Ikon: IkonHataC,
        bilgi: takiplerKanal.konular.bosMesajBilgi,
        butonBaslik: konular,
        butonOnPress: konulara,
      }
    : { bilgi: ek('takipEdin'), butonBaslik: okurlar, butonOnPress: okurlara };
}

type ListeProps = { mod?: string; forceKanalKonu: boolean; ayarAc: () => void };

function TakiplerListesi({ mod, forceKanalKonu, ayarAc }: ListeProps) {
  const { takiplerBosMesaji, takiplerKanal } = useCeviri('ortak');
  const sticky = useNativeStickyContext();
  const renderItem = useTakiplerRenderItem();
  const secilenTur = useGetNavParam()('tur', '');
  // Forced topics ignore the 'tur' in the page's parameters, so a filter chosen elsewhere can't
  // empty this tab.
  const tur = forceKanalKonu ? 'konular' : secilenTur;
  const kanalMi = mod === 'kanal';
  const listeMi = mod === 'liste';
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  // The hook gets the list's ref to act on it, and is told whether the list is in channel mode at
  // all.
  const { bak, onScroll, setListeKey } = useTakiplerListeYenile(listIslemRef, kanalMi);
  // The follows tab asks by itself when it is entered.
  useSayfaOnFocus(() => {
    // Only the forced topics tab asks on focus; the ordinary page doesn't do so from here.
    if (forceKanalKonu) bak();
  });
  // The object is rebuilt only when the mode or the filter changes. In mode 'kanal' with the
  // filter 'konular' it holds { tur: 'konular', ayar: 'kanal' }; in mode 'liste' it holds only
  // oneCikanMi, as the stream has no filter by kind.
  const apiPropsRef = useMemo(
    () => ({ current: listeMi ? { oneCikanMi: '0' } : { tur, ayar: mod } }),
    [listeMi, tur, mod],
  );
  return (
    <Liste
      {...sticky}
      url={listeMi ? 'akis' : 'v2/takipler/liste'}
      apiPropsRef={apiPropsRef}
      renderItem={renderItem}
      listIslemRef={listIslemRef}
      veriYokMetni={forceKanalKonu ? takiplerKanal.konular.bosMesajBaslik : takiplerBosMesaji}
      bosYolu={useBosYolu(forceKanalKonu)}
      header={!forceKanalKonu && <TakiplerFiltreleri kanalMi={kanalMi} tur={tur} ayarAc={ayarAc} />}
      onScroll={kanalMi ? onScroll : undefined}
      onApiBasarili={({ sonuclar }: ListeSonucu) => {
        // The key in the reply is kept as a string for the refresh check, and only for channels; a
        // reply without one leaves the earlier key in place.
        if (kanalMi && sonuclar.listeKey) setListeKey(String(sonuclar.listeKey));
      }}
    />
  );
}

/** What the member follows: one stream of posts, or a row for each reader, book, author and topic. */
export function TakiplerListe({ forceKanalKonu = false }: Props) {
  const m = useCeviri('ortak');
  const uyeDurum = useUyeDurum();
  const ziyaretciMi = useZiyaretciMi();
  const ayar = useUyeSec(({ uye }) => uye.takiplerAyar);
  // Forcing wins over the saved setting, so the 'belirsiz' prompt below can't appear on the topics
  // tab.
  const mod = forceKanalKonu ? 'kanal' : ayar;
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  const ayarAc = useCallback(() => menuRef.current?.setVisible(), []);
  // The visitor check comes before the wait, since a visitor would otherwise be left waiting for
  // member details. Both returns stand after the hooks, which must run in the same order on every
  // render.
  if (ziyaretciMi) return <MesajYazGirisYap />;
  if (!uyeDurum) return <UyeBekleniyor />;
  return (
    <>
      {mod === 'belirsiz' ? (
        <MesajYaz
          Ikon={IkonMtAyarlarBos}
          baslik={m.takiplerMesajBaslik}
          bilgi={m.takiplerMesajBilgi}
          butonBaslik={m.takiplerSec}
          butonOnPress={ayarAc}
        />
      ) : (
        <TakiplerListesi mod={mod} forceKanalKonu={forceKanalKonu} ayarAc={ayarAc} />
      )}
      <AcilirMenu
        islemRef={menuRef}
        icerik={({ setHiddenVisible }) => (
          <TakiplerAyarIcerik setHiddenVisible={setHiddenVisible} />
        )}
      />
    </>
  );
}
