/*
 * Shows the form that creates a topic or edits an existing one, and switches to an error message
 * when the existing values can't be loaded. The address parameter id decides the mode: an empty id
 * starts a new topic, any other id is loaded first and sent back as a hidden field. useKonuFormu
 * builds the configuration, KonuFormu turns it into inputs and a submit button, and the page holds
 * the flag that replaces the form after a failed load. The permission notice sits above the inputs
 * and doesn't hide them.
 */
import { useState } from 'react';
import { useIslemIzni } from '../../../api/useIslemIzni';
import { useIstekGet } from '../../../api/useIstekGet';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { metni } from '../../../base/metni';
import { FormOzuInputRender } from '../../../forms/fields/FormOzuInputRender';
import type { FormConfig, FormDegerleri } from '../../../forms/fields/formConfig';
import { useFormOzu } from '../../../forms/fields/useFormOzu';
import { useFormRender } from '../../../forms/fields/useFormRender';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkraniBitir } from '../../../links/page/useEkraniBitir';
import { useEkranOnde } from '../../../links/page/useEkranOnde';
import { useGeriDurdur } from '../../../links/page/useGeriDurdur';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { useLinkKonu } from '../../../links/useLinkKonu';
import type { Konu } from '../../../records/konu';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { BilgiKutusuV2 } from '../../../ui/page/BilgiKutusuV2';
import { SayfaMesaj } from '../../../ui/page/SayfaMesaj';
import { UstMenu } from '../../../ui/page/UstMenu';
import { KonuKategoriSec } from './KonuKategoriSec';

/**
 * Stays empty until the check that runs on mount has finished, and afterwards too if it found no
 * problem, so the notice doesn't flash while the answer is pending.
 */
function IzinBilgisi() {
  const izin = useIslemIzni({ islem: 'konuOlusturma', isOnMountKontrol: true });
  if (!izin.isKontrolEdildi || !izin.isSorun) return null;
  return (
    <BilgiKutusuV2
      baslik={izin.mesajBaslik}
      tamamYazisi={izin.aksiyonBaslik}
      onTamam={izin.aksiyon}
    >
      {izin.mesaj}
    </BilgiKutusuV2>
  );
}

/**
 * An empty id gives no loader at all. The id is also part of the draft's place, so a new topic
 * uses "konu" and topic 12 uses "konu12", and their drafts don't mix.
 */
function useKonuFormu(id: string, yuklenemedi: () => void): FormConfig {
  const { olustur: m } = useCeviri('konular');
  const istekGet = useIstekGet();
  const degisimYayinla = useSetDataDegisim();
  const konuLinki = useLinkKonu();
  const ondeMi = useEkranOnde();
  const bitir = useEkraniBitir();
  return {
    required: true,
    sayfa: 'konuOlustur',
    initialValuesAsync: id
      ? async (sessiz = false) => {
          const cevap = await istekGet<{ data?: FormDegerleri | null }>(
            'v2/konular/duzenleOncesi',
            { id },
            { noHataMesaji: sessiz, noBilgiMesaji: sessiz },
          );
          const degerler = cevap._sonuc?.data;
          // A silent load that brings no values leaves the form in place; otherwise the page is
          // told to take the form away.
          if (!degerler && !sessiz) yuklenemedi();
          // The id is spread last, so it wins over an id in the answer.
          return degerler && { ...degerler, id };
        }
      : undefined,
    taslak: { yer: `konu${id}`, alanlar: ['adi', 'aciklama'] },
    onSubmitBasarili: ({ _sonuc }) => {
      const item = (_sonuc as { konu?: Konu } | undefined)?.konu;
      // The topic may be open below, under its old name.
      if (id && item) degisimYayinla('konu', item);
      // Saving takes time, and the member may have gone to another screen meanwhile. Then this
      // screen is only ended, because opening the topic would pull them away from where they are.
      if (!ondeMi()) bitir();
      else if (item) konuLinki({ item }).onPress();
    },
    sutunlar: {
      id: { type: 'hidden', required: false, initialValue: id },
      adi: {
        type: 'text',
        baslik: m.konuBasligi,
        placeholder: m.konuPlaceHolder,
        maxUzunluk: 50,
      },
      aciklama: {
        type: 'text',
        cokluSatir: true,
        baslik: m.konuAciklama,
        placeholder: m.aciklamaPlaceHolder,
        maxUzunluk: 150,
      },
      kategorilerId: {
        type: 'custom',
        baslik: m.kategoriler,
        component: (alan) => <KonuKategoriSec {...alan} />,
      },
    },
  };
}

/**
 * Kept apart from the page so that it can be unmounted as a whole when loading fails.
 */
function KonuFormu({ id, yuklenemedi }: { id: string; yuklenemedi: () => void }) {
  const { olustur } = useCeviri('konular');
  const config = useKonuFormu(id, yuklenemedi);
  const form = useFormOzu(config);
  const { inputlar, buton } = useFormRender(config, form, true);
  // A new one is kept as a draft.
  useGeriDurdur(!!id && form.degistiMi && !form.submiting);
  return (
    <>
      <UstMenu solCarpi baslik={olustur.baslik} sagButon={buton} />
      <CrossContentBase>
        <IzinBilgisi />
        <FormOzuInputRender className="ph-4 pv-4" inputlar={inputlar} formOzu={form} />
      </CrossContentBase>
    </>
  );
}

/** Makes a topic, or changes one. */
export function KonuOlusturSayfasi() {
  const { olustur } = useCeviri('konular');
  const id = metni(useGetParamsV2<{ id?: unknown }>('konular/olustur').id);
  // An empty form would overwrite the topic that it could not load.
  const [yuklenemediMi, setYuklenemediMi] = useState(false);
  // Pressing the message clears the flag, which mounts a new KonuFormu with fresh state instead of
  // reviving the failed one.
  return (
    <Kap className="flex-1 bg-ana">
      {yuklenemediMi ? (
        <>
          <UstMenu solCarpi baslik={olustur.baslik} />
          <SayfaMesaj mesajOnPress={() => setYuklenemediMi(false)} />
        </>
      ) : (
        <KonuFormu id={id} yuklenemedi={() => setYuklenemediMi(true)} />
      )}
    </Kap>
  );
}
