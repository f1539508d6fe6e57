/*
 * Builds the rows of a topic's menu. Copying, sharing and sending its address are there from the
 * start, while the picture, editing and history rows wait for menu and its flags. Copying the id
 * and the IcerikKG part depend on the build or on anaYetki instead. Rows that act by themselves
 * receive setHiddenVisible together with their onPress; rows wrapped in another component leave
 * the press to that wrapper.
 */
import { useApiV2Get } from '../../../api/useApiGet';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { konu_site_link } from '../../../links/routes/konu_site_link';
import { useLink } from '../../../links/useLink';
import type { Isaret } from '../../../records/degerler';
import type { Konu } from '../../../records/konu';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { useUyeAnaYetki } from '../../../state/useUyeBilgileri';
import { DisaridaPaylas } from '../../../ui/button/DisaridaPaylas';
import {
  IkonKalemDolu,
  IkonKamera,
  IkonMesajGonder,
  IkonMtKopyalaBos,
  IkonMtSaatGecmis,
} from '../../../ui/icon/ikonlar';
import { IkonDisaridaPaylas } from '../../../ui/icon/platformIkonlari';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { useYaziKopyala } from '../../../ui/useYaziKopyala';
import { YeniMesajAraVeSecModal } from '../../messages/YeniMesajAraVeSecModal';
import { IcerikKG } from '../../readers/IcerikKG';
import { LoglarListe } from './LoglarListe';

/** What the service lets the member do. */
export type KonuMenusu = { resimEkleme?: Isaret; duzenleme?: Isaret; gecmisiGorme?: Isaret };

type Props = {
  konu: Konu;
  /** Missing until the service has told it. */
  menu?: KonuMenusu;
  /**
   * Adds a spinner under the rows; those that need no answer stay usable meanwhile.
   */
  loading: boolean;
  /**
   * Called only when resimEkleme is set; otherwise the member gets an alert.
   */
  resimSec: () => void;
  setHiddenVisible: () => void;
};

export function KonuMenuIcerik({ konu, menu, loading, resimSec, setHiddenVisible }: Props) {
  const m = useCeviri('ortak');
  const { idKopyala } = useCeviri('okurlar');
  const kopyala = useYaziKopyala();
  const apiGet = useApiV2Get();
  const setAlertModal = useSetAlertModal();
  // Shows the id row outside beta builds too, and is required for IcerikKG, which also needs an id
  // that nu does not turn into 0.
  const anaYetki = useUyeAnaYetki();
  const { id } = konu;
  // Hooks must run on every render, so this link is made even when id is empty; the !!id test on
  // the edit row keeps it from being pressed then.
  const duzenle = useLink('konular/olustur', { id });
  const adres = konu_site_link({ item: konu });

  const resimDegistir = () => {
    // The row for changing the picture appears as soon as menu arrives, whatever its flags, so the
    // right is tested at the press. The row for removing it is stricter: it is hidden without the
    // right or without a picture.
    if (nu(menu?.resimEkleme)) resimSec();
    else setAlertModal({ baslik: m.resimDegistir, bilgi: m.yetkisiDuzenlemBilgi });
  };
  // Only opens the question; the request is sent from onTamam, once the member has confirmed.
  const resmiKaldir = () =>
    setAlertModal({
      baslik: m.resimKaldirBaslik,
      bilgi: m.resimKaldirBilgi,
      tamamYazisi: m.tamamYazisi,
      onTamam: () => void apiGet({ url: 'konular/resimKaldir', data: { id } }),
    });
  // The !! in the conditions matters: a bare 0 before && would be handed to React, which renders
  // numbers as text, while false renders nothing.
  return (
    <AcilirMenuScroll>
      <AcilirMenuItem
        title={m.baglantiKopyala}
        IkonR={IkonMtKopyalaBos}
        setHiddenVisible={setHiddenVisible}
        onPress={() => kopyala(adres)}
      />
      <DisaridaPaylas link={adres} onOpen={setHiddenVisible}>
        <AcilirMenuItem title={m.disaridaPaylas} IkonR={IkonDisaridaPaylas} />
      </DisaridaPaylas>
      <YeniMesajAraVeSecModal yeniMesajInitial={adres}>
        <AcilirMenuItem title={m.mesajOlarakGonder} IkonR={IkonMesajGonder} />
      </YeniMesajAraVeSecModal>
      {!!menu && (
        <AcilirMenuItem
          title={m.resimDegistir}
          IkonR={IkonKamera}
          setHiddenVisible={setHiddenVisible}
          onPress={resimDegistir}
        />
      )}
      {!!nu(menu?.resimEkleme) && !!konu.resim && (
        <AcilirMenuItem
          title={m.resmiKaldir}
          IkonR={IkonKamera}
          setHiddenVisible={setHiddenVisible}
          onPress={resmiKaldir}
        />
      )}
      {!!nu(menu?.duzenleme) && !!id && (
        <AcilirMenuItem
          title={m.duzenle}
          IkonR={IkonKalemDolu}
          setHiddenVisible={setHiddenVisible}
          onPress={duzenle}
        />
      )}
      {!!nu(menu?.gecmisiGorme) && !!id && (
        <LoglarListe tablo="konular" icerikId={id} baslik={konu.adi}>
          <AcilirMenuItem title={m.gecmisiGorme} IkonR={IkonMtSaatGecmis} />
        </LoglarListe>
      )}
      {(derlemeBilgileri.beta || anaYetki) && (
        <AcilirMenuItem
          title={idKopyala(id)}
          IkonR={IkonMtKopyalaBos}
          setHiddenVisible={setHiddenVisible}
          onPress={() => kopyala(id)}
        />
      )}
      {anaYetki && !!nu(id) && <IcerikKG id={id} isKonu />}
      {loading && <Yukleniyor />}
    </AcilirMenuScroll>
  );
}
