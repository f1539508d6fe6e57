/*
 * Shows the form for the goal of one year. It starts from the given record, asks the server for
 * the newest one, and lays a draft kept per year over it. After a save the changed post is
 * published, the member's own data is refreshed and the parent is told.
 */
import { memo, useState } from 'react';
import { useApiGetObj } from '../../../api/useApiGet';
import { useProfilimiYenile } from '../../../api/useProfilimiYenile';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { FormV2 } from '../../../forms/columns/FormV2';
import type { FormV2Props } from '../../../forms/columns/formV2Props';
import { formV2Sutun } from '../../../forms/columns/formV2Sutun';
import { TaslakBilgisi } from '../../../forms/columns/TaslakBilgisi';
import { useFormTaslagi } from '../../../forms/columns/useFormTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Gonderi } from '../../../records/gonderi';
import type { OkumaHedefi } from '../../../records/okumaHedefi';
import { useOneGelince } from '../../../state/useOneGelince';
import { useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';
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

/**
 * Stands for a missing veri: without an id the button offers to save rather than update, and the
 * year comes from varsayilanSene.
 */
const bosHedef: OkumaHedefi = {};

function OkumaHedefiOlusturHam(p: Props) {
  const { onHedefiDuzenle } = p;
  const m = useCeviri('okumaHedefleri');
  const apiGet = useApiGetObj();
  // The prop is read only on the first render, so a parent that switches to another goal has to
  // change the key. soruldu stays 0 until the server has given a goal.
  const [{ veri, soruldu }, setOkunan] = useState({ veri: p.veri ?? bosHedef, soruldu: 0 });
  const degisimYayinla = useSetDataDegisim();
  const profilimiYenile = useProfilimiYenile();
  const uyeYenile = useUyeBilgileriYenile();
  const sene = nu(veri.sene) || varsayilanSene();
  // The year is part of the draft's name, so what was typed for one year does not turn up in
  // another.
  const taslak = useFormTaslagi(`okumaHedefi-${sene}`, false, soruldu);
  // The current year gets the wording for the future. The same text is the placeholder and the
  // value of required for the goal field.
  const istem =
    sene < new Date().getFullYear() ? m.hedefPlaceholderGecmis : m.hedefPlaceholderGelecek;

  // What was not touched here follows what another phone has changed.
  useOneGelince(async () => {
    // Noted before the request: the answer cannot be older than this moment, whereas a time taken
    // afterwards could hide a change made in between.
    const okunan = { soruldu: Date.now() };
    const { gonderi } = await apiGet<ApiCevabi & { gonderi?: Gonderi | null }>({
      url: 'okuma-hedefleri/sene-detay',
      data: { sene },
      noMesaj: true,
      noGirisPopup: true,
    });
    const yeni = gonderi?.alt?.okuma_hedefleri;
    // With no goal in the answer, the values already shown stay.
    if (yeni) setOkunan({ ...okunan, veri: yeni });
  });
  const kaydedildi = useNonReactiveCallback<NonNullable<FormV2Props['onSubmitBasarili']>>(
    ({ sonuclar }) => {
      // Published only when the answer holds a post; the refreshes and the callback below run
      // either way.
      if (sonuclar.gonderi) degisimYayinla('gonderi', sonuclar.gonderi);
      profilimiYenile();
      uyeYenile('okumaHedefiOlustur');
      onHedefiDuzenle();
    },
  );
  // Nothing is drawn until the draft is ready. From then on taslak.surum is the form's key, so a
  // new value mounts the form afresh with the defaults of that moment.
  if (!taslak.hazirMi) return null;
  return (
    <>
      {taslak.geriGeldiMi && <TaslakBilgisi onTemizle={taslak.temizle} />}
      <FormV2
        key={taslak.surum}
        noKapsayici={p.noKapsayici}
        defaultBilgiler={{ hedef: veri.hedef, metin: veri.metinOrj }}
        submitUrl="okumaHedefiKaydet"
        submitYazi={veri.id ? m.hedefiGuncelle : m.hedefiKaydet}
        onBilgiCekildi={taslak.onBilgiCekildi}
        gonder={taslak.gonder}
        onSubmitBasarili={kaydedildi}
        sutunlar={() =>
          taslak.sutunlariIzle([
            {
              // The heading names the same year that the hidden sene column below sends along with
              // the form.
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
              autoFocus: p.autoFocus,
            }),
            formV2Sutun({
              sutun: 'metin',
              baslik: m.mesajBaslik,
              placeholder: m.mesajPlaceholder,
              cokluSatir: true,
            }),
          ])
        }
      />
    </>
  );
}

/** Sets or changes the goal of a year. */
export const OkumaHedefiOlustur = memo(OkumaHedefiOlusturHam);
