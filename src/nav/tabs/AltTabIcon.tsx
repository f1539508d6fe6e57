/*
 * Draws a tab's button with its icon, badges, accessible name and long press. The tab's name
 * selects all of these, and the member's data supplies the picture and the counts. The feed gets a
 * dot for news, messages get a number and a dot, and the account tab shows the member's picture in
 * place of its icon when there is one.
 */
import { memo } from 'react';
import type { AltTabAdi } from '../../base/nativeAltTablar';
import { nu } from '../../base/nu';
import { useAkisYeniVarMi } from '../../features/feed/useAkisYeniVarMi';
import { useCeviri } from '../../lang/useCeviri';
import { useEkMetin } from '../../lang/useEkMetin';
import { useLinkAramaKutusu } from '../../links/useLinkAramaKutusu';
import { useSetCokluHesapMenu } from '../../state/useCokluHesapListe';
import { useTakiplerYeniVarMi } from '../../state/useTakiplerYeniVarMi';
import { useUyeDurum, useUyeSec } from '../../state/useUyeBilgileri';
import { Dugme } from '../../ui/Dugme';
import {
  IkonMtAnaSayfaBos,
  IkonMtAnaSayfaDolu,
  IkonMtHikayelerBos,
  IkonMtHikayelerDolu,
  IkonMtIlgilerBos,
  IkonMtIlgilerDolu,
  IkonMtKisiBos,
  IkonMtKisiDolu,
  IkonMtMesajlarBos,
  IkonMtMesajlarDolu,
  IkonV3KitapBos,
  IkonV3KitapDolu,
} from '../../ui/icon/ikonlar';
import type { IkonTuru } from '../../ui/icon/ikonProps';
import { Kap } from '../../ui/Kap';
import { OkurResmi } from '../../ui/picture/OkurResmi';
import { titretIos } from '../../ui/titret';
import { Yazi } from '../../ui/Yazi';

/**
 * The filled icon comes first, the order in which AltTabIconHam takes the pair apart. The Record
 * type demands a pair for every tab.
 */
const ikonlar: Record<AltTabAdi, [secili: IkonTuru, bos: IkonTuru]> = {
  AkisUst: [IkonMtAnaSayfaDolu, IkonMtAnaSayfaBos],
  KonuUst: [IkonMtIlgilerDolu, IkonMtIlgilerBos],
  KitaplarUst: [IkonV3KitapDolu, IkonV3KitapBos],
  HikayelerUs2t: [IkonMtHikayelerDolu, IkonMtHikayelerBos],
  MesajlarAnaUst: [IkonMtMesajlarDolu, IkonMtMesajlarBos],
  HesapUst: [IkonMtKisiDolu, IkonMtKisiBos],
};

/**
 * Lets touches through, so the dot takes no press away from the button under it.
 */
const Nokta = () => (
  <Kap className="absolute left bottom-1 w-full flex-center pointer-events-none">
    <Kap className="wh-1_5 rounded-full bg-kirmizi" />
  </Kap>
);

/**
 * Notifications light the dot only while another tab is in front. New posts in the feed or from
 * 'takipler' light it even when this tab is focused.
 */
function AkisNoktasi({ focused }: { focused: boolean }) {
  const bildirimVarMi = useUyeSec(({ uye }) => nu(uye.bBSayisi) >= 1);
  const [akisYeniVarMi] = useAkisYeniVarMi();
  const takiplerYeniVarMi = useTakiplerYeniVarMi();
  return akisYeniVarMi || takiplerYeniVarMi || (!focused && bildirimVarMi) ? <Nokta /> : null;
}

/**
 * The two marks are independent: requests alone give the dot, unread messages alone the number,
 * and both can show together. The outer circle in the bar's colour sets the badge off from the
 * icon.
 */
function MesajSayilari({ sayi, zemin }: { sayi: number; zemin: string }) {
  const istekVarMi = useUyeSec(({ uye }) => nu(uye.digerMesajSayisi) >= 1);
  return (
    <>
      {istekVarMi && <Nokta />}
      {sayi >= 1 && (
        <Kap className="absolute top-2 left w-full flex-center pl-8 pointer-events-none">
          <Kap className={`wh-7 rounded-full flex-center ${zemin}`}>
            <Kap className="wh-6 rounded-full bg-kirmizi flex-center">
              <Yazi fb tekSatir fontSize={11} nativeEnCokKat={1} color="beyaz-gunduz">
                {sayi}
              </Yazi>
            </Kap>
          </Kap>
        </Kap>
      )}
    </>
  );
}

type Props = {
  baslik: AltTabAdi;
  focused: boolean;
  /** Over a video the bar is black. */
  isForceSiyah: boolean;
  onPress: () => void;
};

function AltTabIconHam({ baslik, focused, isForceSiyah, onPress }: Props) {
  const resim = useUyeSec(({ uye }) => uye.resim);
  const uyeDurum = useUyeDurum();
  const setHesapMenusu = useSetCokluHesapMenu();
  const aramaLinki = useLinkAramaKutusu('KonuUst');
  // Other tabs read 0, so the unread count enters only the message tab's accessible name.
  const okunmamis = useUyeSec(({ uye }) => (baslik === 'MesajlarAnaUst' ? nu(uye.bMSayisi) : 0));
  const metinler = useCeviri('ortak');
  const ek = useEkMetin();
  const zemin = isForceSiyah ? 'bg-siyah-gunduz' : 'bg-ana';
  const [Secili, Bos] = ikonlar[baslik];
  const Ikon = focused ? Secili : Bos;

  // Tabs without an entry here have no long press.
  const uzunBasmalar: Partial<Record<AltTabAdi, () => void>> = {
    KonuUst: () => {
      // Takes the ordinary press first, then opens the search with an empty query.
      onPress();
      aramaLinki({ q: '' }).onPress();
    },
    HesapUst: () => {
      // Without a member status there is no account menu to open, so a long press acts like a
      // short one.
      if (!uyeDurum) return onPress();
      titretIos('dokunma');
      setHesapMenusu(true);
    },
  };
  const adlar: Record<AltTabAdi, string> = {
    AkisUst: metinler.akis,
    KonuUst: metinler.konular,
    KitaplarUst: metinler.kitapligim,
    HikayelerUs2t: metinler.Hikayeler,
    MesajlarAnaUst: metinler.mesajlar,
    HesapUst: metinler.profil,
  };
  return (
    <Dugme
      className="flex-1 min-w-12 flex-center active:opacity-50"
      style2={enAz}
      onPress={onPress}
      nativeOnLongPress={uzunBasmalar[baslik]}
      accessTitle={
        okunmamis >= 1 ? `${adlar[baslik]}, ${ek('okunmamis')(okunmamis)}` : adlar[baslik]
      }
      seciliSekme={focused}
    >
      {baslik === 'HesapUst' && resim ? (
        <Kap className={`wh-7 rounded-full flex-center ${focused ? 'bg-ana-ters' : zemin}`}>
          <OkurResmi r={resim} w={24} noAccess />
        </Kap>
      ) : (
        <Ikon
          fontSize={baslik === 'HikayelerUs2t' ? 26 : 25}
          color={isForceSiyah ? 'beyaz-gunduz' : 'siyah'}
        />
      )}
      {baslik === 'AkisUst' && <AkisNoktasi focused={focused} />}
      {baslik === 'MesajlarAnaUst' && <MesajSayilari sayi={okunmamis} zemin={zemin} />}
    </Dugme>
  );
}
/**
 * Kept outside the component, so every render passes the same object. Standing below it is fine,
 * as it is read only on render.
 */
const enAz = { minHeight: 56 };

/** One button of the tab bar. */
export const AltTabIcon = memo(AltTabIconHam);
