/*
 * Sends a picture, sound or video as a multipart form and tells the reader how it went. One shared
 * hook does the work, and a small record for each kind supplies the event name, form field, MIME
 * type and fallback file name. The form is filled first, then uploaded, and the answer is checked
 * before its messages are shown. Errors on that way are caught and come back as a failed reply, so
 * callers look at the result instead of catching.
 */
import { consoleLog } from '../base/log/consoleLog';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { analizLog } from '../device/reports/analizLog';
import { dosyaEkle } from '../device/system/dosyaParcasi';
import { useCeviri } from '../lang/useCeviri';
import type { ApiCevabi } from '../records/ApiCevabi';
import { useMesaj } from '../state/message/useMesaj';
import { useOturumKodu } from '../state/useOturumSuruyorMu';
import { apiHataOlustur } from './apiHataOlustur';
import { cevapMi, cevapsizlik } from './cevapMi';
import { dosyaAdresi, dosyaYukle } from './dosyaYukle';
import { redMetni } from './redMetni';
import { useHataMetni } from './useHataMetni';

type DosyaTuru = { olay: string; alan: string; type: string; varsayilanAd: string };

const resim: DosyaTuru = {
  olay: 'resimPost',
  alan: 'resimadresi',
  type: 'image/jpeg',
  varsayilanAd: 'resim.jpg',
};
const ses: DosyaTuru = {
  olay: 'sesPost',
  alan: 'sesadresi',
  type: 'audio/mpeg',
  varsayilanAd: 'ses.mp3',
};
const video: DosyaTuru = {
  olay: 'videoPost',
  alan: 'videoadresi',
  type: 'video/mp4',
  varsayilanAd: 'video.mp4',
};

/** What a member has begun to send goes on in that member's name, whoever is signed in by now. */
function useDosyaPost({ olay, alan, type, varsayilanAd }: DosyaTuru) {
  const { mesajBilgi, mesajHata } = useMesaj();
  const { birHataOlustu, birHataOlustuTekrarDeneyin } = useCeviri('ortak');
  const hataMetni = useHataMetni(birHataOlustuTekrarDeneyin);
  const oturumKodu = useOturumKodu();

  return useNonReactiveCallback(
    async <S = Record<string, unknown>>(
      sayfa: string,
      adres: string,
      alanlar?: object,
    ): Promise<ApiCevabi<S>> => {
      analizLog(olay);
      try {
        const uri = dosyaAdresi(adres);
        const govde = new FormData();
        await dosyaEkle(govde, alan, { uri, type, name: uri.split('/').pop() || varsayilanAd });
        // Form fields travel as text: 5 goes out as "5" and null as "null", so a field that should
        // be absent has to be left out of `alanlar`.
        for (const [ad, deger] of Object.entries(alanlar ?? {})) govde.append(ad, String(deger));
        const icerik = await dosyaYukle(sayfa, govde, true, oturumKodu);
        // Thrown into the catch below, so an unusable answer ends like a failed upload.
        if (!cevapMi(icerik)) throw new Error('Api dönüşü kayıt olmalı');
        const cevap: ApiCevabi<S> = icerik;
        consoleLog(olay, sayfa, { adres, alanlar, cevap });
        if (cevap.bilgiMesaji) mesajBilgi(cevap.bilgiMesaji);
        mesajHata(redMetni(cevap, birHataOlustu));
        return cevap;
      } catch (hata) {
        const metin = hataMetni(hata);
        mesajHata(metin);
        // `cevapsizlik` is spread last, so its fields win over those of the built failure.
        return {
          ...apiHataOlustur(metin, 'fetchCatch', { sayfa, alanlar, hata }),
          ...cevapsizlik(hata),
        };
      }
    },
  );
}

export const useResimPostV2 = () => useDosyaPost(resim);
export const useSesPost = () => useDosyaPost(ses);
export const useVideoPost = () => useDosyaPost(video);
