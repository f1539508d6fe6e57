/*
 * Draws the form for a review and leads it from draft to published post. What is typed goes
 * through useIncelemeKaydi into the draft and comes back as its values, so the fields keep no
 * state of their own. The button runs the checks, publishes and stores the post in yayinlanan,
 * after which an effect leaves the form and opens the post. Leaving is held up only for changes
 * that the saving of drafts does not cover: edits of a published review, a save that failed, or a
 * title or topic without a review.
 */
import { useEffect, useRef, useState } from 'react';
import { useIslemIzni } from '../../../api/useIslemIzni';
import { metni } from '../../../base/metni';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { baslikMaxUzunluk } from '../../../forms/baslikMaxUzunluk';
import { Input } from '../../../forms/Input';
import { InputAltButonV2 } from '../../../forms/InputAltButonV2';
import type { InputIslemleri } from '../../../forms/inputProps';
import type { Taslak } from '../../../forms/taslak';
import { InputKonu } from '../../../forms/topic/InputKonu';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkranOnde } from '../../../links/page/useEkranOnde';
import { useGeriDurdur } from '../../../links/page/useGeriDurdur';
import { useLinkGeriGit } from '../../../links/useLinkGeriGit';
import { useLinkGonderi } from '../../../links/useLinkGonderi';
import type { Gonderi } from '../../../records/gonderi';
import { useMesajHata } from '../../../state/message/useMesaj';
import { Buton } from '../../../ui/button/Buton';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { IkonKilitBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { IslemEngeli } from '../../../ui/page/IslemEngeli';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yazi } from '../../../ui/Yazi';
import { YorumAyariAlani } from '../../posts/YorumAyariAlani';
import type { Inceleme, IncelemeVerisi } from './incelemeVerisi';
import { useIncelemeKaydi } from './useIncelemeKaydi';

/**
 * Counted with length, so spaces and line breaks count too: 149 is refused, 150 passes.
 */
const EN_KISA = 150;

type Props = {
  incelemeVeri: IncelemeVerisi;
  kitapId: string;
  taslak: Taslak<Inceleme>;
  /** Until the service has answered, nothing is sent. */
  okunduMu: boolean;
  /** Asks it again. */
  oku: (sessiz?: boolean) => Promise<void>;
};

export function UyeKitapIncelemeSayfa({ incelemeVeri, kitapId, taslak, okunduMu, oku }: Props) {
  // Missing when the form was opened from words on the phone, as incelemeVeri is then an empty
  // object. The header has to do without a title and a cover.
  const { kitap } = incelemeVeri;
  const m = useCeviri('ortak');
  const { incelemeMinimumKarakterUyarisi } = useCeviri('kitaplar');
  const mesajHata = useMesajHata();
  const izin = useIslemIzni({ islem: 'incelemePaylasma', isOnMountKontrol: true });
  // An unread review is passed as undefined and not as the empty object, because the hook takes
  // any object as the answer of the service and would begin to save drafts.
  const kayit = useIncelemeKaydi({
    kitapId,
    taslak,
    okunan: okunduMu ? incelemeVeri : undefined,
    oku,
  });
  // The first two are not opposites. Both are false while the service has not answered, while the
  // review is empty, and after a publishing that got no reply, so each part of the page tests the
  // one it means.
  const { yayindaMi, taslakMi, degistiMi, yaz } = kayit;
  const { inceleme, baslik, konu, islemId } = kayit.degerler;
  // Shared by the text field, the row of buttons under it and the length check, which puts the
  // cursor back into a text that is too short.
  const incelemeAlani = useRef<Partial<InputIslemleri>>(null);

  const geriGit = useLinkGeriGit();
  const linkGonderi = useLinkGonderi();
  const ondeMi = useEkranOnde();
  // Kept as state because the guard below reads it at render. Calling geriGit straight after the
  // save would still meet the guard of the render before.
  const [yayinlanan, setYayinlanan] = useState<Gonderi>();
  // A title or a topic without a review has no draft that would keep it.
  useGeriDurdur(!yayinlanan && degistiMi && (yayindaMi || kayit.hataMi || !inceleme), () => {
    // Words that could not be saved stay on the phone.
    if (yayindaMi || !inceleme) taslak.vazgec();
  });
  // The form is left first and the post opened second, so that going back from the post does not
  // lead into the form again.
  const gonderiyeGit = useNonReactiveCallback((gonderi: Gonderi) => {
    geriGit();
    linkGonderi({ islemid: gonderi.id, gonderi }).onPress();
  });
  useEffect(() => {
    // Only now the page lets itself be closed without asking.
    if (yayinlanan) gonderiyeGit(yayinlanan);
  }, [yayinlanan, gonderiyeGit]);

  // The checks run from the general to the particular, and the first that fails ends the press
  // with its own message.
  const kaydetBasildi = async () => {
    // Read from the draft itself and not from the last render, so a draft save that has just left
    // counts as well. Two sends of one review must not overlap.
    if (taslak.oku().giden) return mesajHata(m.bekleyiniz);
    // The press is not lost on an unread review: it asks the service again, this time with its
    // messages shown. The member has to press once more after the answer.
    if (!okunduMu) {
      mesajHata(m.bekleyiniz);
      return oku();
    }
    if (!inceleme) return mesajHata(m.incelemeyiYazmadiniz);
    // With 120 characters the message is given 150 and 120, and the field takes the focus.
    if (inceleme.length < EN_KISA) {
      mesajHata(incelemeMinimumKarakterUyarisi(EN_KISA, inceleme.length));
      return incelemeAlani.current?.focus?.();
    }
    // Gives undefined when the save was refused or not answered. The page then stays open with the
    // words in it.
    const gonderi = await kayit.kaydet();
    // Asked after the wait, since the member may have gone elsewhere in the meantime. The post is
    // published all the same, but the page no longer pulls them to it.
    if (gonderi && ondeMi()) setYayinlanan(gonderi);
  };

  // Only a publishing locks the fields. While a draft is being saved the member can type on, and
  // the hook sends the newer words afterwards.
  const yayinlaniyor = kayit.giden === 'inceleme';
  // A save under way goes before the note that the last one is done. With neither, the value is
  // false and the header shows nothing.
  const taslakDurumu = kayit.giden ? m.kaydediliyor : kayit.kaydedildiMi && m.taslakKaydedildi;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={m.incelemeniz}
        baslikMini={metni(kitap?.adi)}
        resimAdresi={metni(kitap?.resim)}
        resimTuru="kitap"
        sagButon={
          taslakMi &&
          !!taslakDurumu && (
            <Yazi silik fontSize={13} className="mr-4 max-w-30 text-right">
              {taslakDurumu}
            </Yazi>
          )
        }
      />
      {taslakMi && (
        <Kap className="flex-row items-center gap-2 ph-4 pv-2 bg-gri">
          <IkonKilitBos fontSize={14} silik />
          <Yazi silik fontSize={13} className="shrink-1">
            {m.incelemeyiHenuzYayinlamadiniz}
          </Yazi>
        </Kap>
      )}
      <CrossContentBase contentClassName="ph-4 pt-4 gap-5">
        <Kap className="gap-2">
          <Yazi fb fontSize={18}>
            {m.incelemeniz}
          </Yazi>
          <Input
            inputFieldIslemRef={incelemeAlani}
            value={inceleme}
            onChangeText={(yeni) => yaz({ inceleme: yeni })}
            disabled={yayinlaniyor}
            cokluSatir
            nativeScrollEnabled={false}
            className="min-h-40 max-h-auto"
            placeholder={m.incelemeBilgi}
            accessTitle={m.incelemeniz}
          />
          <InputAltButonV2
            inputIslemRef={incelemeAlani}
            disabled={yayinlaniyor}
            className="ml-eksi-3 md-:ml-eksi-6"
          />
        </Kap>
        <InputKonu
          secili={konu}
          disabled={yayinlaniyor}
          onChangeText={(_, yeni) => kayit.konuSec(yeni)}
        />
        <Input
          baslik={m.baslik}
          value={baslik}
          onChangeText={(yeni) => yaz({ baslik: yeni })}
          disabled={yayinlaniyor}
          maxUzunluk={baslikMaxUzunluk}
        />
        {!yayindaMi && (
          <YorumAyariAlani onValueChange={kayit.yorumAyariSec} disabled={yayinlaniyor} />
        )}
        {!yayindaMi && <IslemEngeli engel={izin.isSorun ? izin : undefined} />}
        <Kap className="flex-row flex-wrap justify-end items-center gap-3">
          {yayindaMi && (
            <Buton variant="text" onPress={linkGonderi({ islemid: islemId })}>
              {m.incelemeyeGit}
            </Buton>
          )}
          {(!yayindaMi || degistiMi) && (
            <Buton
              loading={yayinlaniyor}
              disabled={yayinlaniyor}
              onPress={() => void kaydetBasildi()}
            >
              {yayindaMi ? m.INCELEMEYIGUNCELLE : m.INCELEMEYIKAYDET}
            </Buton>
          )}
        </Kap>
        {!!incelemeVeri.aciklama && (
          <Kap className="bg-text-silik-gunduz rounded-2 ph-4 pv-3">
            <Yazi color="beyaz-gunduz" fontSize={14}>
              {metni(incelemeVeri.aciklama)}
            </Yazi>
          </Kap>
        )}
        <Kap className="h-20" />
      </CrossContentBase>
    </Kap>
  );
}
