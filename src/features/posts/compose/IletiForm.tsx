/*
 * Shows the fields for a new post, a post that quotes another, or a post being edited, and sends
 * what was written. Title, text and topic live in the taslak store that comes with baslangic: a
 * change goes in through yaz and comes back through useSyncExternalStore, which redraws the
 * fields. Photos stand beside the words in ekler, and their upload is reached through a ref when
 * the post is sent. While giden is set a send is under way, and the inputs, the send button and
 * the back guard follow it.
 */
import { useRef, useState, useSyncExternalStore } from 'react';
import type { IslemIzniSonucu } from '../../../api/useIslemIzni';
import { nu } from '../../../base/nu';
import { KlavyeUstu } from '../../../device/input/klavye';
import { baslikMaxUzunluk } from '../../../forms/baslikMaxUzunluk';
import { CevapsizNotu } from '../../../forms/CevapsizNotu';
import { InputAltButonV2, inputAltButonHeightSpacing } from '../../../forms/InputAltButonV2';
import { InputField } from '../../../forms/InputField';
import type { InputIslemleri } from '../../../forms/inputProps';
import { InputKonuField } from '../../../forms/topic/InputKonuField';
import { ulasmisOlabilir } from '../../../forms/ulasmisOlabilir';
import { useCeviri } from '../../../lang/useCeviri';
import { useGeriDurdur } from '../../../links/page/useGeriDurdur';
import type { Konu } from '../../../records/konu';
import { useMesaj } from '../../../state/message/useMesaj';
import { Buton } from '../../../ui/button/Buton';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { IslemEngeli } from '../../../ui/page/IslemEngeli';
import { UstMenu } from '../../../ui/page/UstMenu';
import { GonderiMinimalBase } from '../GonderiMinimalBase';
import { IletiAyarlari } from './IletiAyarlari';
import { type FotografIslemleri, FotografPaylasimiButon } from './photos/FotografPaylasimiButon';
import type { IletiBaslangici } from './useIletiBaslangici';
import { useIletiGonder } from './useIletiGonder';

type Props = {
  /** Empty for a new post. */
  id: string;
  sayfaBasligi: string;
  /**
   * Brings the draft store, what stands beside it and the quoted post; the form keeps no second
   * copy of title, text or topic.
   */
  baslangic: IletiBaslangici;
  /** Why the member may not write now. */
  engel?: IslemIzniSonucu;
};

/**
 * Topics are compared by this text, so two objects with the same id count as one topic. No topic,
 * or one whose id nu finds empty or zero, gives '' and so equals "none chosen".
 */
const idMetni = (konu?: Konu) => (nu(konu?.id) ? String(konu?.id) : '');

export function IletiForm({ id, sayfaBasligi, baslangic, engel }: Props) {
  const m = useCeviri('iletiler');
  const { bekleyiniz } = useCeviri('ortak');
  const { kaldir } = useCeviri('alintilar');
  const { mesajBilgi, mesajHata } = useMesaj();
  const { taslak, ekler, gonderi, gonderiId, alintiyiBirak } = baslangic;
  // Both functions are passed bare, so they must work without their object as this. React also
  // needs oku to return the same object until something changes, or it would render without end.
  const durum = useSyncExternalStore(taslak.dinle, taslak.oku);
  const { degerler, kayitli, degistiMi, giden } = durum;
  const { baslik, ileti, konu } = degerler;
  // This and konuyaOzgu are held by the form alone, not by the draft, so they start again at '0'
  // whenever the form is mounted.
  const [yorumAyari, setYorumAyari] = useState('0');
  const [konuyaOzgu, setKonuyaOzgu] = useState('0');
  const iletiAlani = useRef<Partial<InputIslemleri>>(null);
  const fotograflar = useRef<FotografIslemleri | null>(null);
  const gonder = useIletiGonder(taslak, ekler);

  const konuId = idMetni(konu);
  const yeniMi = !id;
  const gonderiliyor = !!giden;
  // Only an edited post with changes holds the member back; a new one can be left at any time.
  // During a send the guard is off as well.
  useGeriDurdur(!yeniMi && degistiMi && !gonderiliyor, taslak.vazgec);

  const konuSecildi = (yeni?: Konu) => {
    // Choosing the same topic again stops here, so the konuyaOzgu choice for it survives.
    if (idMetni(yeni) === konuId) return;
    // Going back to the saved topic writes the saved object itself, not a new one with the same
    // id. With 7 saved, choosing 9 and then 7 puts kayitli.konu back.
    taslak.yaz({ konu: idMetni(yeni) === idMetni(kayitli.konu) ? kayitli.konu : yeni });
    // What was chosen for one topic says nothing about another.
    setKonuyaOzgu('0');
  };
  const gonderBasildi = async () => {
    const eksik = (mesaj: string) => {
      mesajHata(mesaj);
      iletiAlani.current?.focus?.();
    };
    // Asks the store, not the giden of this render: a second press can come before the redraw that
    // disables the button.
    if (taslak.oku().giden) return mesajBilgi(bekleyiniz);
    if (engel) return mesajHata(m.genel_hata);
    // A title of exactly baslikMaxUzunluk characters still passes; one more is refused.
    if (baslik.length > baslikMaxUzunluk) return eksik(m.form_hata_baslik_sinir(baslikMaxUzunluk));
    // A quoted post can go out without words of its own, so the text is required only when
    // gonderiId is empty.
    if (!gonderiId && !ileti) return eksik(m.form_hata_bos_ileti);
    const alanlar = { id, konuId, gonderiId, ileti, baslik, yorumAyari, konuyaOzgu };
    // Must be set before the send starts. ekler belongs to the draft and not to this form, so the
    // quoted post stays reachable there if the page is left meanwhile.
    ekler.gonderi = gonderi;
    // The photo ref is null for an edited post, because the photo row is drawn only for a new one.
    await gonder(alanlar, fotograflar.current);
  };

  // The settings and the photo row look at gonderiliyor alone, since they are not drawn at all
  // when engel is set.
  const yazilamaz = !!engel || gonderiliyor;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={sayfaBasligi}
        sagButon={
          <Buton
            size="small"
            className="mr-4"
            variant={degistiMi ? undefined : 'gri'}
            loading={gonderiliyor}
            disabled={!degistiMi || gonderiliyor}
            onPress={() => void gonderBasildi()}
          >
            {id ? m.buton_gonder : m.buton_paylas}
          </Buton>
        }
      />
      {yeniMi && ulasmisOlabilir(durum, ileti) && (
        <Kap className="ph-4 pt-2">
          <CevapsizNotu metin="gonderiCevapsiz" />
        </Kap>
      )}
      <CrossContentBase contentClassName="ph-4 pt-4 gap-4">
        <IslemEngeli engel={engel} />
        <InputKonuField
          secili={konu}
          disabled={yazilamaz}
          onChangeText={(_, yeni) => konuSecildi(yeni)}
        />
        <InputField
          value={baslik}
          onChangeText={(yeni) => taslak.yaz({ baslik: yeni })}
          disabled={yazilamaz}
          fontSize={18}
          className="font-bold"
          placeholder={m.form_label_baslik}
          returnKeyType="next"
          onSubmitEditing={() => iletiAlani.current?.focus?.()}
        />
        <InputField
          islemRef={iletiAlani}
          value={ileti}
          onChangeText={(yeni) => taslak.yaz({ ileti: yeni })}
          disabled={yazilamaz}
          fontSize={18}
          cokluSatir
          className="min-h-30"
          placeholder={m.form_placeholder_ileti}
        />
        {yeniMi && !engel && (
          <>
            <IletiAyarlari
              konuId={konuId}
              disabled={gonderiliyor}
              onYorumAyari={setYorumAyari}
              onKonuyaOzgu={setKonuyaOzgu}
            />
            <FotografPaylasimiButon ekler={ekler} islemRef={fotograflar} disabled={gonderiliyor} />
          </>
        )}
        {!!alintiyiBirak && (
          <Buton
            variant="text"
            size="small"
            className="self-end"
            disabled={gonderiliyor}
            onPress={alintiyiBirak}
          >
            {kaldir}
          </Buton>
        )}
        {!!gonderi && <GonderiMinimalBase gonderi={gonderi} disabled isOnEkran isOnEkranaYakin />}
        <Kap className={`h-${inputAltButonHeightSpacing}`} />
      </CrossContentBase>
      <KlavyeUstu>
        <Kap className="bg-ana border-t border-cizgi-thin pb-safe">
          <InputAltButonV2 inputIslemRef={iletiAlani} disabled={yazilamaz} />
        </Kap>
      </KlavyeUstu>
    </Kap>
  );
}
