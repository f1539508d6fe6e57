/*
 * Holds the form for a new video or for the text of a stored one. Topic, title and description
 * live in the draft store, which the form subscribes to, while the chosen file and the comment
 * setting live in the component. Typing writes to the draft, the draft's change draws the fields
 * again, and a press on the button checks the values before sending them. While `giden` is set, a
 * send is under way and the fields are locked.
 */
import { useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import type { IslemIzniSonucu } from '../../../../api/useIslemIzni';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import { basladigiyla } from '../../../../forms/basladigiyla';
import { baslikMaxUzunluk } from '../../../../forms/baslikMaxUzunluk';
import { CevapsizNotu } from '../../../../forms/CevapsizNotu';
import { InputAltButonV2 } from '../../../../forms/InputAltButonV2';
import { InputField } from '../../../../forms/InputField';
import type { InputIslemleri } from '../../../../forms/inputProps';
import { metniBasla } from '../../../../forms/metniBasla';
import type { Taslak } from '../../../../forms/taslak';
import { InputKonuField } from '../../../../forms/topic/InputKonuField';
import { konuYaz } from '../../../../forms/topic/taslakKonusu';
import { ulasmisOlabilir } from '../../../../forms/ulasmisOlabilir';
import { useCeviri } from '../../../../lang/useCeviri';
import { useGeriDurdur } from '../../../../links/page/useGeriDurdur';
import { useMediaSelect } from '../../../../media/pick/useMediaSelect';
import type { Sayi } from '../../../../records/degerler';
import { useMesaj } from '../../../../state/message/useMesaj';
import { Buton } from '../../../../ui/button/Buton';
import { CrossContentBase } from '../../../../ui/CrossContentBase';
import { IkonMtYorumBos } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { IslemEngeli } from '../../../../ui/page/IslemEngeli';
import { UstMenu } from '../../../../ui/page/UstMenu';
import { Yazi } from '../../../../ui/Yazi';
import { GonderiYorumAyarlariSec } from '../../menu/GonderiYorumAyarlariSec';
import { useVideoGonder, type VideoMetinleri } from './useVideoGonder';
import { VideoSecimi } from './VideoSecimi';

/**
 * Whether `id` is set separates editing from adding, and the checks, the chosen file and the
 * visible fields depend on it.
 */
type Props = {
  /** The video that is edited. */
  id?: Sayi;
  sayfaBasligi: string;
  /** Why the member may not add a video now. */
  engel?: IslemIzniSonucu;
  /** The stored file. */
  video?: string;
  /** What the service had when it was asked, or what a new one begins with. */
  ilk: VideoMetinleri;
  /**
   * Time of the reading that `ilk` comes from. A new value makes the form take over `ilk` again;
   * for a new video it stays undefined.
   */
  soruldu?: number;
  /**
   * The caller owns the store and has to pass one that exists, since the form reads from it on the
   * first render.
   */
  taslak: Taslak<VideoMetinleri>;
};

/**
 * One hour, handed to the picker as its upper limit.
 */
const EN_UZUN_VIDEO_SN = 3600;

export function VideoEkleForm({ id, sayfaBasligi, engel, video, ilk, soruldu, taslak }: Props) {
  const m = useCeviri('videolar').ekleForm;
  const { bekleyiniz } = useCeviri('ortak');
  const { mesajBilgi, mesajHata } = useMesaj();
  // The store lies outside React, so this subscription is what redraws the form after
  // `taslak.yaz`.
  const durum = useSyncExternalStore(taslak.dinle, taslak.oku);
  const { degerler, degistiMi, giden } = durum;
  // The defaults cover the first render, before `basla` has put the starting values into the
  // draft.
  const { baslik = '', aciklama = '', konuId = '', konu } = degerler;
  // Editing passes the time of the reading along with the service's text, and names `aciklama` as
  // the text field; a new video starts from `ilk` together with what the draft has.
  const basla = useNonReactiveCallback(() => {
    if (id) metniBasla(taslak, 'aciklama', ilk, soruldu);
    else taslak.basla(basladigiyla(taslak, ilk));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each reading is taken over once
  useLayoutEffect(() => basla(), [basla, soruldu]);
  // This choice is not part of the draft, so it begins at '0' again whenever the form is mounted.
  const [yorumAyari, setYorumAyari] = useState('0');
  const baslikAlani = useRef<Partial<InputIslemleri>>(null);
  const aciklamaAlani = useRef<Partial<InputIslemleri>>(null);
  const { selectedMedia, selectFromGallery } = useMediaSelect({
    mediaTypes: ['videos'],
    maxSaniye: EN_UZUN_VIDEO_SN,
    nativeAllowEditing: true,
  });
  // One video is sent at most, so the first selected item counts; with nothing chosen `secilen` is
  // undefined.
  const [secilen] = selectedMedia;
  const gonder = useVideoGonder(taslak);
  // `giden` comes from the draft and not from local state, so a form that is mounted again during
  // a send is locked as well.
  const gonderiliyor = !!giden;
  // Marks a new video whose earlier send may have reached the service although no answer came. It
  // shows the note above the form and lifts the stop on going back; editing does not use it.
  const cevapsizMi = !id && ulasmisOlabilir(durum, baslik);
  // The words wait while their writer looks whether they have arrived.
  useGeriDurdur(degistiMi && !gonderiliyor && !cevapsizMi, taslak.vazgec);

  // The checks run in order and the first failure ends the press with one message. Nothing is sent
  // until all of them have passed.
  const gonderBasildi = async () => {
    // Title errors also move the focus to the title field, so that the writer can correct it at
    // once.
    const baslikHatasi = (mesaj: string) => {
      mesajHata(mesaj);
      baslikAlani.current?.focus?.();
    };
    // The store is read afresh because `gonderiliyor` belongs to the last render; a second press
    // before the next render would still see it as false.
    if (taslak.oku().giden) return mesajBilgi(bekleyiniz);
    // The button is disabled in this case too; the check holds the rule for the handler itself.
    if (engel) return mesajHata(m.birSorunOlustu);
    // A title of exactly the maximum length passes, one character more is refused.
    if (baslik.length > baslikMaxUzunluk) return baslikHatasi(m.baslikSinir(baslikMaxUzunluk));
    if (!baslik) return baslikHatasi(m.baslikYok);
    // Editing needs no file, because the stored video stays as it is.
    if (!id && !secilen) return mesajHata(m.videoSeciniz);
    // A new video is sent with an empty string as its id, not with a missing field.
    const alanlar = { id: id ?? '', konuId, aciklama, baslik, yorumAyari };
    // The file goes along for a new video and is left out when editing.
    await gonder(alanlar, id ? undefined : secilen);
  };

  // An obstacle replaces all fields, while the header stays with its button disabled. When
  // editing, `VideoSecimi` gets no `sec`, so the file is shown without a way to change it, and the
  // comment setting is not offered.
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={sayfaBasligi}
        sagButon={
          <Buton
            size="small"
            className="mr-4"
            loading={gonderiliyor}
            disabled={gonderiliyor || !!engel}
            onPress={() => void gonderBasildi()}
          >
            {id ? m.GUNCELLE : m.GONDER}
          </Buton>
        }
      />
      {cevapsizMi && (
        <Kap className="ph-4 pt-2">
          <CevapsizNotu metin="gonderiCevapsiz" />
        </Kap>
      )}
      <CrossContentBase contentClassName="ph-4 pt-4 gap-4">
        {engel ? (
          <IslemEngeli engel={engel} />
        ) : (
          <>
            <VideoSecimi
              video={id ? video : secilen?.uri}
              sec={id || gonderiliyor ? undefined : selectFromGallery}
            />
            <InputKonuField
              secili={konu}
              disabled={gonderiliyor}
              onChangeText={(_, yeni) => konuYaz(taslak, yeni)}
            />
            <InputField
              islemRef={baslikAlani}
              value={baslik}
              onChangeText={(yeni) => taslak.yaz({ baslik: yeni })}
              disabled={gonderiliyor}
              fontSize={18}
              className="font-bold"
              placeholder={m.inputBaslikBaslik}
              returnKeyType="next"
              onSubmitEditing={() => aciklamaAlani.current?.focus?.()}
            />
            <InputField
              islemRef={aciklamaAlani}
              value={aciklama}
              onChangeText={(yeni) => taslak.yaz({ aciklama: yeni })}
              disabled={gonderiliyor}
              fontSize={18}
              cokluSatir
              className="min-h-30"
              placeholder={m.aciklamaPlaceholder}
            />
            <InputAltButonV2
              inputIslemRef={aciklamaAlani}
              disabled={gonderiliyor}
              className="ml-eksi-3 md-:ml-eksi-6"
            />
            {!id && (
              <GonderiYorumAyarlariSec
                soruBaslik={m.kimlerYorumYapabilir}
                onValueChange={(secim) => setYorumAyari(secim)}
                disabled={gonderiliyor}
                className="self-start max-w-full"
                button={({ baslik: secim }) => (
                  <Kap className="flex-row items-center gap-2 min-h-10">
                    <IkonMtYorumBos fontSize={18} />
                    <Yazi fm className="shrink-1">
                      {secim}
                    </Yazi>
                  </Kap>
                )}
              />
            )}
          </>
        )}
      </CrossContentBase>
    </Kap>
  );
}
