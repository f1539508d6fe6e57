/*
 * Builds the action rows of a content page's menu as plain data, which IcerikMenuIcerik turns into
 * menu items. Some rows are present for everyone, and the others are added when the matching right
 * is truthy. Nearly every difference between a book and an author comes down to turu, which
 * selects the texts, screens, links and record. Rights decide here which rows are shown; the
 * actions themselves go through link hooks, the clipboard or apiGet.
 */
import { useApiGet } from '../../../../api/useApiGet';
import { derlemeBilgileri } from '../../../../base/config/derlemeBilgileri';
import { useCeviri } from '../../../../lang/useCeviri';
import { kitap_site_link } from '../../../../links/routes/kitap_site_link';
import { yazar_site_link } from '../../../../links/routes/yazar_site_link';
import { useLinkDis } from '../../../../links/useLinkDis';
import { useLinkGecmis } from '../../../../links/useLinkGecmis';
import { useLinkIstekGonder } from '../../../../links/useLinkIstekGonder';
import { useLinkKitapEkle } from '../../../../links/useLinkKitapEkle';
import { useLinkModal } from '../../../../links/useLinkModal';
import { useLinkSabitEkran } from '../../../../links/useLinkSabitEkran';
import { useLinkYazarEkle } from '../../../../links/useLinkYazarEkle';
import type { Sayi } from '../../../../records/degerler';
import { useSetAlertModal } from '../../../../state/message/useSetAlertModal';
import { useUyeAnaYetki } from '../../../../state/useUyeBilgileri';
import type { BasmaEylemi } from '../../../../ui/basmaEylemi';
import {
  IkonBarcode,
  IkonDisLink2,
  IkonKalemDolu,
  IkonKamera,
  IkonMtCopKutusuBos,
  IkonMtEkle,
  IkonMtKopyalaBos,
  IkonMtSaatGecmis,
} from '../../../../ui/icon/ikonlar';
import type { IkonTuru } from '../../../../ui/icon/ikonProps';
import { useYaziKopyala } from '../../../../ui/useYaziKopyala';
import type { IcerikMenuProps, MenuYetkileri } from './icerikMenusu';

/**
 * Sent as turId by the row for reporting missing or wrong information.
 */
const BILGI_HATASI = 4;

type Islem = {
  /**
   * Also serves as the React key in IcerikMenuIcerik, so two rows of one menu must not share a
   * title.
   */
  title: string;
  IkonR: IkonTuru;
  onPress: BasmaEylemi;
  /** Needs a right of its own. */
  active?: boolean;
};
/**
 * Missing rights count as an empty object, which leaves the rows that need none.
 */
type Istek = IcerikMenuProps & { id: Sayi; yetkiler?: MenuYetkileri };

/**
 * Truthy in a beta build whoever the member is, and otherwise according to the member's anaYetki.
 * IcerikMenuIcerik uses the same test for its management and refresh rows.
 */
export const useYonetenMi = () => {
  const anaYetki = useUyeAnaYetki();
  return derlemeBilgileri.beta || anaYetki;
};

/** The rows of a content page's menu that wait for the member's rights. */
export function useIcerikIslemleri({ kitap, yazar, turu, icerikUrl, id, yetkiler = {} }: Istek) {
  const m = useCeviri('icerikler');
  const kitapMi = turu === 'kitaplar';
  const yonetenMi = useYonetenMi();
  const apiGet = useApiGet();
  const setAlertModal = useSetAlertModal();
  const kopyala = useYaziKopyala();
  const modal = useLinkModal();
  const dis = useLinkDis();
  const gecmis = useLinkGecmis();
  const istekGonder = useLinkIstekGonder();
  const kitapEkle = useLinkKitapEkle();
  const yazarEkle = useLinkYazarEkle();
  // The hook runs for both kinds and just the screen name varies, because a hook must not be
  // called conditionally.
  const kaldir = useLinkSabitEkran(kitapMi ? 'KitapYayindanKaldir' : 'YazarYayindanKaldir');
  const geriAl = useLinkSabitEkran(kitapMi ? 'KitapYayinaAl' : 'YazarYayinaAl');
  const [icerigin, icerigi] = kitapMi ? [m.kitabin, m.kitabi] : [m.yazarin, m.yazari];
  // The record goes under the key for its kind, as the remove and restore screens are opened with
  // either kitap or yazar.
  const kayit = kitapMi ? { kitap } : { yazar };

  // Opens a confirmation first; the request is sent from onTamam, so closing the dialog changes
  // nothing.
  const resmiKaldir = () =>
    setAlertModal({
      baslik: m.resminiKaldir(icerigin),
      bilgi: m.devamEtmekEminMisiniz,
      tamamYazisi: m.kaldir,
      onTamam: () =>
        void apiGet(`kutuphanecilik/${turu}/resim-kaldir?id=${encodeURIComponent(id)}`),
    });
  // The address is built from the record by the site link functions, not taken from icerikUrl as
  // in the copy row.
  const qr = {
    baslik: (kitapMi ? kitap : yazar)?.adi,
    url: kitapMi ? kitap_site_link({ kitap }) : yazar_site_link({ yazar }),
  };
  // Returns a list of one row or none, ready to be spread: 1 gives a row, while 0, null and
  // undefined give nothing. The arguments are evaluated even when the row is left out, so calls
  // such as kaldir(kayit) run on each render and may do no more than prepare a handler.
  const yetkili = (acik: unknown, title: string, IkonR: IkonTuru, onPress: BasmaEylemi): Islem[] =>
    acik ? [{ title, IkonR, onPress, active: true }] : [];
  // The order here is the order on screen. An author with duzenleme and sil set, and nothing else,
  // gets six rows: the three open to everyone, edit, add a book, and remove. The same rights on a
  // book give five, as adding a book belongs to authors. Entries of duzLinkler with an empty link
  // are dropped.
  return [
    {
      title: m.baglantisiniKopyala(icerigin),
      IkonR: IkonMtKopyalaBos,
      onPress: () => kopyala(icerikUrl),
    },
    {
      title: m.qrKodunuAl(icerigin),
      IkonR: IkonBarcode,
      onPress: () => modal({ href: 'IcerikQrKodu', props: qr }),
    },
    {
      title: m.eksikVeyaYanlisBilgiBildir,
      IkonR: IkonMtEkle,
      onPress: istekGonder({ turId: BILGI_HATASI, icerikId: id, tabloId: kitapMi ? 1 : 2 }),
    },
    ...yetkili(
      yetkiler.duzenleme,
      m.duzenle(icerigi),
      IkonKalemDolu,
      kitapMi ? kitapEkle({ kitap }) : yazarEkle({ yazar }),
    ),
    ...yetkili(
      yetkiler.duzenleme && !kitapMi,
      m.yazaraKitapEkle,
      IkonMtEkle,
      kitapEkle({ yazarId: id }),
    ),
    ...yetkili(yetkiler.gecmis, m.gecmis, IkonMtSaatGecmis, () => gecmis({ turu, icerikid: id })),
    ...yetkili(yetkiler.sil, m.yayindanKaldir(icerigi), IkonMtCopKutusuBos, kaldir(kayit)),
    ...yetkili(yetkiler.silmeGeriAl, m.tekrarYayinaAl(icerigi), IkonMtCopKutusuBos, geriAl(kayit)),
    ...yetkili(yetkiler.resimKaldir, m.resminiKaldir(icerigin), IkonKamera, resmiKaldir),
    ...(yetkiler.duzLinkler ?? []).flatMap(({ baslik, link }) =>
      yetkili(link, baslik, IkonDisLink2, dis(link)),
    ),
    ...yetkili(yonetenMi, m.idyiKopyala(id), IkonMtKopyalaBos, () => kopyala(id)),
  ] satisfies Islem[];
}
