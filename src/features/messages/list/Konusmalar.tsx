/*
 * Shows the conversations of a folder and keeps them right while things change elsewhere. A change
 * to a conversation can move its row to the top; where a row is lacking, `eksikMi` notes that a
 * reading is owed. `eksigiCek` pays that debt, but just while the page has focus and the list is
 * near its top, which is why focus, scrolling, a renewed connection and the end of a loading all
 * call it. After a loading, the ids of the rows are used to join their socket rooms.
 */
import { useEffect, useMemo, useRef } from 'react';
import { useGetDataDegisimler } from '../../../api/useGetDataDegisimler';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { Liste } from '../../../lists/Liste';
import type { ListeIslemleri, ListeRenderItem, ListeSatiri } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { useNativeIsFocused } from '../../../lists/useNativeIsFocused';
import type { Konusma as KonusmaKaydi } from '../../../records/konusma';
import { useUyeSec } from '../../../state/useUyeBilgileri';
import { IkonMtEkle } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { HeaderButon } from '../../../ui/page/HeaderButon';
import { UstMenu } from '../../../ui/page/UstMenu';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import { CokluHesapUstMenu } from '../../settings/CokluHesapUstMenu';
import { gruplariTani, okunanlariBildir, useMesajlarSocket } from '../core/mesajlarSoketi';
import { getSocket } from '../core/soketIstemcisi';
import { useKacanSorulunca } from '../core/useKacanSorulunca';
import { YeniMesajAraVeSecModal } from '../YeniMesajAraVeSecModal';
import { KlasorMenusu } from './KlasorMenusu';
import { Konusma } from './Konusma';
import { KonusmalarHeader } from './KonusmalarHeader';
import { useKlasor } from './useKlasor';

/**
 * Scrolled less than this, the list still counts as being at its top.
 */
const UZAK = 100;
/** The list may begin another refresh only a moment after the last one. */
const YENILEME_ARASI = 250;
const grupla = { yeniGrupLusturLinki: '1' };
/**
 * Rows that are not conversations may have no id and are known by their place.
 */
const anahtar = ({ konusmaid }: ListeSatiri, sira: number) => String(konusmaid ?? sira);

/** The conversations of a folder. */
export function Konusmalar() {
  const m = useCeviri('ortak');
  const ek = useEkMetin();
  const klasor = useKlasor();
  const soket = useMesajlarSocket();
  const kadi = useUyeSec(({ uye }) => uye.kadi);
  // Both counts are joined into one text because a new object at each call would look like a
  // change; '2 0' and '2 0' are equal, '3 0' is not.
  const yeniSayisi = useUyeSec(({ uye }) => `${nu(uye.bMSayisi)} ${nu(uye.digerMesajSayisi)}`);
  const listeRef = useRef<Partial<ListeIslemleri>>(null);
  const yeniMesajRef = useRef<AcilirMenuIslemleri>(null);
  const ortakRenderItem = useListeRenderItem();
  const apiPropsRef = useRef({ arsiv: '', diger: '' });
  // Filled at each drawing, so a request reads the folder of that moment. The requests folder
  // sends `arsiv` '0' and `diger` '1', the archive the reverse, the inbox '0' for both.
  apiPropsRef.current = {
    arsiv: klasor === 'arsiv' ? '1' : '0',
    diger: klasor === 'istekler' ? '1' : '0',
  };

  // The count at the first drawing is taken as seen; otherwise the effect would refresh a list
  // that is just being read for the first time.
  const gorulenSayi = useRef(yeniSayisi);
  useEffect(() => {
    if (gorulenSayi.current === yeniSayisi) return;
    gorulenSayi.current = yeniSayisi;
    listeRef.current?.yenile?.();
  }, [yeniSayisi]);

  // One that was begun, answered or taken out of the archive has no row yet; a message brings a removed one back, and
  // any to the top.
  const odakta = useNativeIsFocused();
  // Refs and not states: these notes steer when to read and change nothing on the screen by
  // themselves.
  const eksikMi = useRef(false);
  const ustteMi = useRef(true);
  useGetDataDegisimler(([turu, degisim]) => {
    // The requests folder doesn't follow changes and relies on its own readings.
    if (turu !== 'konusma' || klasor === 'istekler') return;
    const { konusmaid, arsiv, diger, mesaj } = degisim as Partial<KonusmaKaydi>;
    const satirlar = listeRef.current?.getData?.() ?? [];
    // Compared as text, since an id may be a number on one side and a text on the other.
    const satir = satirlar.find((biri) => `${biri.konusmaid}` === `${konusmaid}`);
    const digerleri: Partial<KonusmaKaydi>[] = satirlar.filter((biri) => biri !== satir);
    // An ad may stand first.
    const zaman = nu(mesaj?.tarihsaatTime);
    // With a message of time 500, other rows at 400 and 500 let it go to the top, while one at 600
    // keeps the order as it is. A change without a message moves nothing.
    const yeniMi = !!zaman && digerleri.every((biri) => nu(biri.mesaj?.tarihsaatTime) <= zaman);
    // From an ad, A and B, a message in B makes B, the ad and A. A row that stands first already
    // needs no new data.
    if (satir && satir !== satirlar[0] && yeniMi) {
      listeRef.current?.setData?.([satir, ...digerleri]);
    }
    // `arsiv` must be given, or the folder is unknown: '0' belongs to the inbox, '1' to the
    // archive, and one with `diger` to neither.
    const buradaMi = arsiv !== undefined && !nu(diger) && !!nu(arsiv) === (klasor === 'arsiv');
    // A row that exists is owed a reading just when a message arrives for a removed conversation,
    // which its row doesn't draw. Without a row, the folder decides. `||=` keeps a debt noted
    // earlier, even if this change adds none.
    eksikMi.current ||= satir ? !!mesaj && !!nu(satir.silinme) : buradaMi;
    eksigiCek();
  }, 'konusmalar');
  // Whoever reads further down keeps their place until they are back at the top.
  const eksigiCek = useNonReactiveCallback(() => {
    // The note is not cleared here but in `onYenile`, so it outlasts a call on which the list
    // doesn't act.
    if (odakta && eksikMi.current && ustteMi.current) listeRef.current?.yenileSade?.();
  });
  // The first connection follows upon the first reading: nothing is missing, if that was answered.
  const baglaninca = useRef(!!getSocket()?.connected);
  useKacanSorulunca(() => {
    // If the socket was not connected when the page opened, the first call here finds false and
    // asks for nothing; later ones find true and note that messages may have been missed.
    eksikMi.current ||= baglaninca.current;
    baglaninca.current = true;
    // The service hears first what was read: told later, what has come since would show as read, too.
    void okunanlariBildir().then(eksigiCek);
  });
  // Pays on return what came up while another page was in front.
  useEffect(() => {
    if (odakta) eksigiCek();
  }, [odakta, eksigiCek]);

  const renderItem = useMemo<ListeRenderItem>(
    () => (bilgi) =>
      bilgi.turu === 'konusma' ? (
        <Konusma veri={bilgi.item as KonusmaKaydi & ListeSatiri} />
      ) : (
        ortakRenderItem(bilgi)
      ),
    [ortakRenderItem],
  );
  // Runs after each loading, since new rows bring conversations whose rooms were not joined yet.
  // Rows without an id are left out.
  const odalaraKatil = () => {
    const satirlar = listeRef.current?.getData?.() ?? [];
    const idler = satirlar.flatMap(({ konusmaid }) => (konusmaid ? [konusmaid as string] : []));
    gruplariTani(satirlar);
    soket.current.joinToplu(idler);
    // A change may have come in while the list was loading, and what it lacks is still owed.
    if (eksikMi.current) setTimeout(eksigiCek, YENILEME_ARASI);
  };
  // The inbox needs no title here, as its header shows the account menu instead.
  const basliklar = { gelen: '', arsiv: m.arsiv, istekler: m.mesajlarIstekler };
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        geriYok={klasor === 'gelen'}
        baslik={klasor === 'gelen' ? <CokluHesapUstMenu baslik={kadi} /> : basliklar[klasor]}
        onPress={() => listeRef.current?.usteCik?.()}
        sagButon={
          klasor !== 'istekler' && (
            <Kap className="flex-row">
              <YeniMesajAraVeSecModal yeniMesajInitial="" ekParams={grupla} menuRef={yeniMesajRef}>
                <HeaderButon
                  IkonComponent={IkonMtEkle}
                  ikonFontSize={24}
                  accessTitle={m.mesajAra.yeMeGonder}
                />
              </YeniMesajAraVeSecModal>
              <KlasorMenusu klasor={klasor} yenile={() => listeRef.current?.yenile?.()} />
            </Kap>
          )
        }
      />
      <Liste
        url="mesajlar"
        apiPropsRef={apiPropsRef}
        apiPropsDegisim={klasor}
        veriYokMetni={ek('yeniMesajYok')}
        bosYolu={
          klasor === 'gelen'
            ? {
                butonBaslik: m.mesajAra.yeMeGonder,
                // Opens the same window as the button in the header, through the shared ref.
                butonOnPress: () => yeniMesajRef.current?.setVisible(),
              }
            : undefined
        }
        keyExtractor={anahtar}
        renderItem={renderItem}
        listIslemRef={listeRef}
        onYenile={() => {
          // The refresh brings whatever was owed until now.
          eksikMi.current = false;
        }}
        onApiBasarisiz={() => {
          // Nothing was read, so even the first connection must count as a reason to fetch the
          // list.
          baglaninca.current = true;
        }}
        onYuklendi={odalaraKatil}
        onScroll={(y) => {
          // At 99 the list is at its top, at 100 it is not. The call after it costs little: it
          // returns at once unless something is owed.
          ustteMi.current = y < UZAK;
          eksigiCek();
        }}
        header={<KonusmalarHeader klasor={klasor} />}
      />
    </Kap>
  );
}
