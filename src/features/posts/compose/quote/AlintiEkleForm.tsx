/*
 * Collects a quote from a book and either publishes it, keeps it as a draft or updates an existing
 * one. The words and the topic live in the taslak store, which the fields write to and read back
 * from, while the comment setting stays in the form. A press on one of the buttons checks the
 * quote, builds a flat record from the words, the book and the ids, and gives it to
 * useAlintiGonder. The store's giden marks a send under way and locks the fields and buttons.
 */
import { useRef, useState, useSyncExternalStore } from 'react';
import type { IslemIzniSonucu } from '../../../../api/useIslemIzni';
import { baslikMaxUzunluk } from '../../../../forms/baslikMaxUzunluk';
import { CevapsizNotu } from '../../../../forms/CevapsizNotu';
import { Input } from '../../../../forms/Input';
import type { InputIslemleri } from '../../../../forms/inputProps';
import { InputKonu } from '../../../../forms/topic/InputKonu';
import { konuYaz } from '../../../../forms/topic/taslakKonusu';
import { ulasmisOlabilir } from '../../../../forms/ulasmisOlabilir';
import { useCeviri } from '../../../../lang/useCeviri';
import { useGeriDurdur } from '../../../../links/page/useGeriDurdur';
import { useMesaj } from '../../../../state/message/useMesaj';
import { Buton } from '../../../../ui/button/Buton';
import { CrossContentBase } from '../../../../ui/CrossContentBase';
import { Kap } from '../../../../ui/Kap';
import { IslemEngeli } from '../../../../ui/page/IslemEngeli';
import { UstMenu } from '../../../../ui/page/UstMenu';
import { YorumAyariAlani } from '../../YorumAyariAlani';
import { AlintiDugmeleri } from './AlintiDugmeleri';
import { AlintiKitabi } from './AlintiKitabi';
import type { AlintiBaslangici, AlintiMetinleri } from './alintiAlanlari';
import { linkIceriyorMu } from './linkIceriyorMu';
import { useAlintiGonder } from './useAlintiGonder';

/**
 * Shortest quote in characters, spaces included: 10 pass, 9 are refused.
 */
const EN_KISA = 10;

type Props = {
  /** The quote that is edited. */
  id: string;
  /**
   * The kept draft that is being continued; empty when there is none.
   */
  taslakId: string;
  sayfaBasligi: string;
  baslangic: AlintiBaslangici;
  /** The member's last extra facts about this book. */
  oncekiEkBilgi: string;
  engel?: IslemIzniSonucu;
};

export function AlintiEkleForm(p: Props) {
  const { id, taslakId, baslangic, oncekiEkBilgi, engel } = p;
  const { kitap, taslak } = baslangic;
  const m = useCeviri('alintilar');
  const { bekleyiniz } = useCeviri('ortak');
  const { mesajHata } = useMesaj();
  const durum = useSyncExternalStore(taslak.dinle, taslak.oku);
  const { degerler, degistiMi, giden } = durum;
  // The topic is split off, so metinler holds just the plain fields, which can be spread into the
  // record as they are.
  const { konu, ...metinler } = degerler;
  const [yorumAyari, setYorumAyari] = useState('0');
  // Lets the button with the earlier facts fill the field through the field's own setValue.
  const ekBilgiAlani = useRef<Partial<InputIslemleri>>(null);
  const { gonder, taslagiKaldir } = useAlintiGonder(taslak);

  const { soz, ekbilgi } = metinler;
  // A link does not stop the quote. It puts an error text under the field and sets linkIceriyor in
  // the record.
  const linkVarMi = linkIceriyorMu(soz);
  const gonderiliyor = !!giden;
  // Reads the store at the moment of the call. The removal is confirmed in a dialog, and a send
  // may have begun between opening and confirming it, when gonderiliyor of the older render would
  // still be false.
  const mesgulMu = () => !!taslak.oku().giden;
  // Only for a new quote; an edited one never shows the note and keeps its back guard.
  const cevapsizMi = !id && ulasmisOlabilir(durum, soz);
  // The words wait while their writer looks whether they have arrived.
  useGeriDurdur(degistiMi && !gonderiliyor && !cevapsizMi, taslak.vazgec);

  const yazilamaz = gonderiliyor || !!engel;
  // Gives an input its value, its writer and its lock by field name. The topic is left out because
  // it goes through konuYaz.
  const alan = (ad: Exclude<keyof AlintiMetinleri, 'konu'>) => ({
    value: metinler[ad],
    // Writes the one named field: typing 12 into the page field calls yaz({ sayfa: '12' }).
    onChangeText: (yeni: string) => taslak.yaz({ [ad]: yeni }),
    disabled: yazilamaz,
  });
  const gonderBasildi = (taslakMi: 0 | 1) => {
    if (mesgulMu()) return mesajHata(bekleyiniz);
    // An empty quote is caught before the length check, so it gets its own message instead of the
    // one about the minimum.
    if (!soz) return mesajHata(m.alintiyiYazin);
    if (soz.length < EN_KISA) return mesajHata(m.alintiEnAz);
    // Absent ids become 0. A new quote from a book without authors has id 0, taslakId 0 and
    // yazarid 0; with several authors the first is taken.
    const kayit = {
      ...metinler,
      kitapid: kitap.id,
      yazarid: kitap.yazarlar?.[0]?.id ?? 0,
      linkIceriyor: linkVarMi ? 1 : 0,
      taslakId: taslakId || 0,
      taslak: taslakMi,
      id: id || 0,
      yorumAyari,
    };
    // Not awaited: the press ends here, and the progress comes back through the store.
    void gonder(kayit);
  };

  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={p.sayfaBasligi} />
      <CrossContentBase contentClassName="ph-4 pt-4 gap-5">
        <IslemEngeli engel={engel} />
        <AlintiKitabi kitap={kitap} disabled={gonderiliyor} />
        <InputKonu
          secili={konu}
          disabled={gonderiliyor}
          onChangeText={(_, yeni) => konuYaz(taslak, yeni)}
        />
        <Input {...alan('baslik')} baslik={m.baslik} maxUzunluk={baslikMaxUzunluk} />
        <Input
          {...alan('soz')}
          baslik={m.alinti}
          required
          placeholder={m.kitaptanCumleler}
          cokluSatir
          className="min-h-30"
          childrenBaseClassName="bg-alinti"
          autoFocus={!id}
          {...(linkVarMi && { bilgi: m.alintiUrl, bilgiTuru: 'hata' })}
        />
        <Input {...alan('sayfa')} baslik={m.sayfa} placeholder={m.alintiKacSayfa} sayi />
        <Input
          {...alan('ekbilgi')}
          baslik={m.ekBilgi}
          placeholder={m.yayinEVKar}
          inputFieldIslemRef={ekBilgiAlani}
        />
        {!!oncekiEkBilgi && oncekiEkBilgi !== ekbilgi && (
          <Buton
            variant="cizgi"
            className="w-full"
            // The end of a long text tells one edition from another.
            noYaziTekSatir
            disabled={yazilamaz}
            onPress={() => ekBilgiAlani.current?.setValue?.(oncekiEkBilgi)}
          >
            {`${m.oncekiEkBilgiKullan}: ${oncekiEkBilgi}`}
          </Buton>
        )}
        {!id && <YorumAyariAlani onValueChange={setYorumAyari} disabled={yazilamaz} />}
        {cevapsizMi && <CevapsizNotu metin="gonderiCevapsiz" />}
        <AlintiDugmeleri
          id={id}
          taslakId={taslakId}
          disabled={yazilamaz}
          gonderiliyor={gonderiliyor}
          gonder={gonderBasildi}
          kaldir={() => (mesgulMu() ? mesajHata(bekleyiniz) : void taslagiKaldir(taslakId))}
        />
        <Kap className="h-10" />
      </CrossContentBase>
    </Kap>
  );
}
