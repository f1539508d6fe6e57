import { memo } from 'react';
import { useProfilimiYenile } from '../../../api/useProfilimiYenile';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { dbGetItem } from '../../../base/db';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { FormV2 } from '../../../forms/columns/FormV2';
import type { FormV2Props } from '../../../forms/columns/formV2Props';
import { formV2Sutun } from '../../../forms/columns/formV2Sutun';
import { yaziTaslagi } from '../../../forms/yaziTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import type { OkumaHedefi } from '../../../records/okumaHedefi';
import { useUyeBilgileriYenile, useUyeId } from '../../../state/useUyeBilgileri';
import { Yazi } from '../../../ui/Yazi';
import { varsayilanSene } from './varsayilanSene';

type Props = {
  /** The goal to change, or just the year of a new one. */
  veri?: OkumaHedefi;
  /** Called when it is saved, also if the form has gone by then. */
  onHedefiDuzenle: () => void;
  noKapsayici?: boolean;
  autoFocus?: boolean;
};

const bosHedef: OkumaHedefi = {};

function OkumaHedefiOlusturHam(p: Props) {
  const { veri = bosHedef, onHedefiDuzenle } = p;
  const m = useCeviri('okumaHedefleri');
  const uyeId = useUyeId();
  const degisimYayinla = useSetDataDegisim();
  const profilimiYenile = useProfilimiYenile();
  const uyeYenile = useUyeBilgileriYenile();
  const sene = nu(veri.sene) || varsayilanSene();
  const anahtar = `okumaHedefi-${uyeId}-${sene}`;
  const istem =
    sene < new Date().getFullYear() ? m.hedefPlaceholderGecmis : m.hedefPlaceholderGelecek;

  // The message that was written here and never sent.
  const mesajiGetir = useNonReactiveCallback<NonNullable<FormV2Props['onBilgiCekildi']>>(
    async ({ veriler, setVeriler, setLoaded }) => {
      const taslak = yaziTaslagi(anahtar);
      taslak.basla(veri.metinOrj ?? '');
      await dbGetItem(anahtar);
      setVeriler({ ...veriler, metin: taslak.oku() });
      setLoaded(true);
    },
  );
  const kaydedildi = useNonReactiveCallback<NonNullable<FormV2Props['onSubmitBasarili']>>(
    ({ veriler, sonuclar }) => {
      yaziTaslagi(anahtar).gonderildi(String(veriler.metin ?? ''));
      if (sonuclar.gonderi) degisimYayinla('gonderi', sonuclar.gonderi);
      profilimiYenile();
      uyeYenile('okumaHedefiOlustur');
      onHedefiDuzenle();
    },
  );
  return (
    <FormV2
      key={`${sene}-${veri.id ?? ''}`}
      noKapsayici={p.noKapsayici}
      submitUrl="okumaHedefiKaydet"
      submitYazi={veri.id ? m.hedefiGuncelle : m.hedefiKaydet}
      onBilgiCekildi={mesajiGetir}
      onSubmitBasarili={kaydedildi}
      sutunlar={() => [
        {
          component: () => (
            <Yazi fb fontSize={17} className="w-full pt-4 pb-3">
              {m.okumaHedefiBaslik(sene)}
            </Yazi>
          ),
        },
        formV2Sutun({
          sutun: 'sene',
          baslik: 'sene',
          hidden: true,
          required: true,
          defaultValue: sene,
        }),
        formV2Sutun({
          sutun: 'hedef',
          baslik: m.hedefBaslik,
          placeholder: istem,
          required: istem,
          sayi: true,
          defaultValue: veri.hedef ?? '',
          autoFocus: p.autoFocus,
        }),
        formV2Sutun({
          sutun: 'metin',
          baslik: m.mesajBaslik,
          placeholder: m.mesajPlaceholder,
          cokluSatir: true,
          defaultValue: veri.metinOrj ?? '',
          onChangeText: (metin) => yaziTaslagi(anahtar).yaz(metin),
        }),
      ]}
    />
  );
}

/** Sets or changes the goal of a year. */
export const OkumaHedefiOlustur = memo(OkumaHedefiOlusturHam);
