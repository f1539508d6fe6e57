/*
 * Lets a member write an appeal against a complaint, or read and withdraw one that exists.
 * ItirazEt takes the parameters from navigation and ItirazEtForm fetches the current record, whose
 * itiraz value picks the mode. Without an appeal the fields are open, backed by a draft, and the
 * send button shows. With one the fields are locked, the result column appears and GeriAlButonu
 * takes the place of the send button. Sending and withdrawing both end in ekraniBitir.
 */
import { useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { sayisi } from '../../../base/sayisi';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { platformAlert } from '../../../device/screen/platformAlert';
import { FormV2 } from '../../../forms/columns/FormV2';
import { formV2Sutun } from '../../../forms/columns/formV2Sutun';
import { useFormTaslagi } from '../../../forms/columns/useFormTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useEkraniBitir } from '../../../links/page/useEkraniBitir';
import { useGetNavParamWithProps } from '../../../links/page/useGetNavParamWithProps';
import type { YolParams } from '../../../links/routes/YolParams';
import type { Sayi } from '../../../records/degerler';
import { useMesajHata } from '../../../state/message/useMesaj';
import { ButonWithIkon } from '../../../ui/button/ButonWithIkon';
import { IkonMtCopKutusuBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { useBildirimSutunlari } from './useBildirimSutunlari';

/**
 * Goes to useBildirimSutunlari as minUzunluk of the explanation. A plain report passes no such
 * limit.
 */
const EN_KISA = 5;
/**
 * The one test for the form's mode, used for locking, the result column and the choice of button,
 * so these three agree. An itiraz of 1 gives true; a missing one gives false.
 */
const itirazVarMi = ({ itiraz }: { itiraz?: unknown }) => !!sayisi(itiraz);

function GeriAlButonu({ sikayetId }: { sikayetId?: Sayi }) {
  const { evet, hayir } = useCeviri('gonderiler');
  const { lutfenBekleyiniz, geriAl: geriAlYazisi } = useCeviri('ortak');
  const ek = useEkMetin();
  const apiGet = useApiGet();
  const mesajHata = useMesajHata();
  const ekraniBitir = useEkraniBitir();
  const [loading, setLoading] = useState(false);
  // The button is disabled during a withdrawal, but a dialog that is already open can still be
  // confirmed. This check then shows the please-wait message instead of sending a second request.
  const geriAl = useNonReactiveCallback(async () => {
    if (loading) return mesajHata(`${lutfenBekleyiniz}.`);
    setLoading(true);
    await apiGet('gonderiBildirItirazSil', { id: sikayetId });
    ekraniBitir({ kapanan: 1 });
    setLoading(false);
  });
  // Pressing the button only asks; the request starts from the "evet" answer.
  const sor = () =>
    platformAlert(
      geriAlYazisi,
      ek('devamSorusu'),
      [
        { text: hayir, style: 'cancel' },
        { text: evet, onPress: () => void geriAl() },
      ],
      { cancelable: true },
    );
  const yazi = ek('itiraziGeriAl');
  return (
    <Kap className="ph-4 pv-2 items-end">
      <ButonWithIkon Ikon={IkonMtCopKutusuBos} disabled={loading} onPress={sor}>
        {loading ? `${yazi}...` : yazi}
      </ButonWithIkon>
    </Kap>
  );
}

type Itiraz = { sikayetId?: Sayi; nedenBaslik?: string };

function ItirazEtForm({ sikayetId, nedenBaslik }: Itiraz) {
  const sutunlar = useBildirimSutunlari(nedenBaslik, EN_KISA);
  const ek = useEkMetin();
  const ekraniBitir = useEkraniBitir();
  // The complaint's id is part of the draft's key, so appeals against different complaints keep
  // separate texts: sikayetId 4 gives "itiraz-4".
  const taslak = useFormTaslagi(`itiraz-${sikayetId}`, true);
  // The form is mounted only when the draft is ready. Its key is taslak.surum, so a change of that
  // value makes React mount a fresh form.
  if (!taslak.hazirMi) return <Yukleniyor className="pv-25" />;
  return (
    <FormV2
      key={taslak.surum}
      bilgiUrl="gonderiBildirItirazBilgi"
      bilgiData={{ sikayetId }}
      submitUrl="gonderiBildirItirazEt"
      // An appeal that was made can be read, and withdrawn.
      onBilgiCekildi={(kayitlar) => {
        const varMi = itirazVarMi(kayitlar.bilgiler);
        // Called with false as well as true: a later fetch has to unlock the form when the appeal
        // was withdrawn elsewhere.
        kayitlar.setFormDisabled(varMi);
        // The draft hears of a fetched record only while no appeal exists. Otherwise the form
        // shows the appeal that was sent, and the member's unsent words stay in the draft until
        // the form opens again.
        if (!varMi) taslak.onBilgiCekildi(kayitlar);
      }}
      sutunlar={({ bilgiler }) => [
        formV2Sutun({
          sutun: 'sikayetId',
          baslik: 'sikayetId',
          hidden: true,
          required: true,
          defaultValue: sikayetId,
        }),
        ...taslak.sutunlariIzle(sutunlar),
        formV2Sutun({
          sutun: 'sonuc',
          baslik: ek('itirazSonucu'),
          disabled: true,
          hidden: !itirazVarMi(bilgiler),
        }),
      ]}
      butonRender={({ bilgiler, buton }) =>
        itirazVarMi(bilgiler) ? (
          <GeriAlButonu sikayetId={sikayetId} />
        ) : (
          <Kap className="ph-4 pv-2">{buton}</Kap>
        )
      }
      gonder={taslak.gonder}
      onSubmitBasarili={() => ekraniBitir({ kapanan: 1 })}
    />
  );
}

/** The author of a removed post disagrees. */
export function ItirazEt(props: YolParams) {
  const { bildir } = useCeviri('gonderiler');
  const param = useGetNavParamWithProps(props);
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={bildir.itirazEtBaslik} />
      <ItirazEtForm sikayetId={param('sikayetId')} nedenBaslik={param('nedenBaslik')} />
    </Kap>
  );
}
