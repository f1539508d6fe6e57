/*
 * Builds the rows of the sheet that opens on a reader. Sharing, copying and the QR code do not
 * depend on who is looking, whereas other rows depend on whether the profile is someone else's, on
 * the member's rights or on a beta build. The last group follows the rights in `bilgi.menu`.
 * Toggles and follower removal arrive ready from the parent, and most rows get `setHiddenVisible`
 * to pass on to the sheet's item.
 */
import { apiUrl } from '../../../../base/config/adresler';
import { derlemeBilgileri } from '../../../../base/config/derlemeBilgileri';
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { okur_site_link } from '../../../../links/routes/okur_site_link';
import { useLinkDis } from '../../../../links/useLinkDis';
import { useLinkModal } from '../../../../links/useLinkModal';
import { useLinkOkurBildir } from '../../../../links/useLinkOkurBildir';
import { useLinkYonetimOkur } from '../../../../links/useLinkYonetimOkur';
import type { ListIslemRef } from '../../../../lists/listeTurleri';
import { useUyeAnaYetki } from '../../../../state/useUyeBilgileri';
import { DisaridaPaylas } from '../../../../ui/button/DisaridaPaylas';
import {
  IkonBarcode,
  IkonDisLink2,
  IkonDongu,
  IkonMesajGonder,
  IkonMtBayrakBos,
  IkonMtKisiSilBos,
  IkonMtKopyalaBos,
  IkonYonetim,
} from '../../../../ui/icon/ikonlar';
import { IkonDisaridaPaylas } from '../../../../ui/icon/platformIkonlari';
import { AcilirMenuItem } from '../../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../../../ui/sheet/AcilirMenuScroll';
import { useYaziKopyala } from '../../../../ui/useYaziKopyala';
import { YeniMesajAraVeSecModal } from '../../../messages/YeniMesajAraVeSecModal';
import { IcerikKG } from '../../IcerikKG';
import type { ProfilOkuru } from '../profilOkuru';
import { useBenMiyim } from '../useBenMiyim';
import { DugmeSatiri } from './DugmeSatiri';
import { OkurMenuSunucu } from './OkurMenuSunucu';
import type { useOkurMenuBilgisi } from './useOkurMenuBilgisi';
import type { OkurMenuDugmeleri } from './useOkurMenuDugmeleri';

type Props = {
  okur: ProfilOkuru;
  /**
   * Derived from the hook, so a field added there reaches this type without an edit here. The
   * import is type-only, as the hook itself runs in the parent.
   */
  bilgi: ReturnType<typeof useOkurMenuBilgisi>;
  dugmeler: OkurMenuDugmeleri;
  /**
   * `loading` disables the row while a removal is under way, so a second press cannot start
   * another.
   */
  takipciCikar: { cikar: () => void; loading: boolean };
  /**
   * A ref and not the list's functions, so that a press reaches whatever list is attached at that
   * moment.
   */
  listIslemRef: ListIslemRef;
  setHiddenVisible: () => void;
};

// The sheet is still sliding away when the row's own delay has passed.
const SITE_GECIKMESI = 500;

/** The rows that tools of the app's makers and administrators add. */
function YonetimSatirlari({ okur, bilgi, listIslemRef, setHiddenVisible }: Props) {
  // The row that refreshes the menu needs a beta build, even for a member with `anaYetki`. The
  // other rows here show whenever this component is rendered.
  const m = useCeviri('okurlar');
  const kopyala = useYaziKopyala();
  const dis = useLinkDis();
  const { id = '' } = okur;
  return (
    <>
      <AcilirMenuItem
        addTimeOut
        title={m.sitedeAc}
        IkonR={IkonDisLink2}
        setHiddenVisible={setHiddenVisible}
        onPress={() => {
          // The link is built and its `onPress` called by hand when the timer fires, 500 ms after
          // this handler runs. The timer is not tied to the component, so it still fires once the
          // sheet has dropped its rows.
          setTimeout(() => dis(okur_site_link({ okur })).onPress(), SITE_GECIKMESI);
        }}
      />
      <AcilirMenuItem
        title={m.apiUrlKopyala}
        setHiddenVisible={setHiddenVisible}
        onPress={() => kopyala(`${apiUrl}/okurCekV2?id=${id}`)}
      />
      <AcilirMenuItem
        title={m.idKopyala(id)}
        setHiddenVisible={setHiddenVisible}
        onPress={() => kopyala(id)}
      />
      {derlemeBilgileri.beta && (
        <AcilirMenuItem
          title={m.menuYenile}
          IkonR={IkonDongu}
          ikonFontSize={20}
          setHiddenVisible={setHiddenVisible}
          onPress={bilgi.yenile}
        />
      )}
      <AcilirMenuItem
        title={m.listeYenile}
        IkonR={IkonDongu}
        ikonFontSize={20}
        setHiddenVisible={setHiddenVisible}
        onPress={() => listIslemRef.current?.usteCikVeYenile?.()}
      />
    </>
  );
}

export function OkurMenuIcerik(props: Props) {
  // `props` is kept whole as well as unpacked, because `YonetimSatirlari` takes the same set.
  // While `bilgi.bilinmiyorMu` holds, the save row is left out and the row that hides reposts is
  // shown disabled, as both depend on a value not yet known.
  const { okur, bilgi, dugmeler, takipciCikar, setHiddenVisible } = props;
  const m = useCeviri('okurlar');
  const { okuruSikayetEt } = useCeviri('ortak');
  const kopyala = useYaziKopyala();
  const modal = useLinkModal();
  const yonetim = useLinkYonetimOkur();
  const okurBildir = useLinkOkurBildir();
  const anaYetki = useUyeAnaYetki();
  // Blocking, muting, hiding reposts, removing a follower and reporting make sense only on someone
  // else's profile. Removing a follower also needs `seniTakipEdiyor` to be set, since otherwise
  // there is nothing to remove.
  const baskasiMi = !useBenMiyim(okur);
  // Wider than `anaYetki`: a beta build turns it on whatever the member's rights. Such a member
  // without `anaYetki` gets the management row and the tool rows, but not `IcerikKG`, which tests
  // `anaYetki` itself.
  const yonetenMi = derlemeBilgileri.beta || anaYetki;
  // `id` falls back to an empty string because later rows pass it on as text. The management row
  // and `IcerikKG` also test `nu(id)`, so they stay out for a reader without a usable id.
  const { id = '', kadi } = okur;
  // Built once and used for sharing, the message, the copied text and the QR code, so that all of
  // them lead to the same address.
  const adres = okur_site_link({ okur });
  return (
    <AcilirMenuScroll>
      <DisaridaPaylas link={adres} onOpen={setHiddenVisible}>
        <AcilirMenuItem title={m.profiliDisaridaPaylas} IkonR={IkonDisaridaPaylas} />
      </DisaridaPaylas>
      <YeniMesajAraVeSecModal yeniMesajInitial={adres}>
        <AcilirMenuItem title={m.profiliMesajOlarakGonder} IkonR={IkonMesajGonder} />
      </YeniMesajAraVeSecModal>
      <AcilirMenuItem
        title={m.profilBaglantisiniKopyala}
        bilgi={adres}
        IkonR={IkonMtKopyalaBos}
        setHiddenVisible={setHiddenVisible}
        onPress={() => kopyala(adres)}
      />
      {!!nu(id) && yonetenMi && (
        <AcilirMenuItem
          title={m.yonetim}
          IkonR={IkonYonetim}
          ikonFontSize={18}
          setHiddenVisible={setHiddenVisible}
          onPress={yonetim({ okur })}
        />
      )}
      {!!nu(id) && anaYetki && <IcerikKG id={id} isKonu={false} />}
      {!bilgi.bilinmiyorMu && (
        <DugmeSatiri
          durum={dugmeler.kaydet}
          active={dugmeler.kaydet.isActive}
          disabled={dugmeler.kaydet.loading}
          setHiddenVisible={setHiddenVisible}
        />
      )}
      {baskasiMi && <DugmeSatiri durum={dugmeler.engelle} setHiddenVisible={setHiddenVisible} />}
      {baskasiMi && !!nu(okur.seniTakipEdiyor) && (
        <AcilirMenuItem
          title={m.takipciCikar}
          IkonR={IkonMtKisiSilBos}
          disabled={takipciCikar.loading}
          setHiddenVisible={setHiddenVisible}
          onPress={takipciCikar.cikar}
        />
      )}
      <AcilirMenuItem
        title={m.profilinQrKodunuAl}
        IkonR={IkonBarcode}
        setHiddenVisible={setHiddenVisible}
        onPress={() =>
          modal({ href: 'IcerikQrKodu', props: { baslik: `@${kadi ?? ''}`, url: adres } })
        }
      />
      {baskasiMi && (
        <>
          <DugmeSatiri durum={dugmeler.sessizeAl} setHiddenVisible={setHiddenVisible} />
          <DugmeSatiri
            durum={dugmeler.paylasimGizle}
            disabled={bilgi.bilinmiyorMu}
            setHiddenVisible={setHiddenVisible}
          />
          <AcilirMenuItem
            kirmizi
            title={okuruSikayetEt}
            IkonR={IkonMtBayrakBos}
            setHiddenVisible={setHiddenVisible}
            onPress={() => okurBildir({ okurId: id })}
          />
        </>
      )}
      {yonetenMi && <YonetimSatirlari {...props} />}
      <OkurMenuSunucu
        okur={okur}
        menu={bilgi.menu}
        loading={bilgi.loading}
        reklamlar={dugmeler.reklamlar}
        setHiddenVisible={setHiddenVisible}
      />
    </AcilirMenuScroll>
  );
}
