import { bulunamadi, dilde, girisli, sayfala, type Yollar } from '../istek';
import { bolumBul } from './bolumler';
import { bolumProfili } from './hikayelerKaydi';
import {
  begenilenHikayeYorumlari,
  begeniSayisi,
  bolumYorumlari,
  kalanYanitlar,
  silebilirMi,
  yanitlari,
  yorumBul,
  yorumEkle,
  yorumKaydi,
  yorumSatiri,
  yorumSil,
} from './yorumlar';

const YANIT_SAYFASI = 5;

export const yollar: Yollar = {
  'v2/hikayeler/yorumlar/liste': (istek) => {
    const bolum = bolumBul(istek.alanlar.bolumId);
    if (!bolum) return bulunamadi;
    const satirlar = bolumYorumlari(bolum.id).map((yorum) => yorumSatiri(istek, yorum));
    return { ...sayfala(satirlar, istek, 10), bolumItem: bolumProfili(istek, bolum) };
  },
  'v2/hikayeler/yorumlar/ekle': girisli((istek) => {
    const { alanlar, uye } = istek;
    const bolum = bolumBul(alanlar.bolumId);
    const yazi = alanlar.yorum?.trim() ?? '';
    if (!bolum) return bulunamadi;
    if (!yazi) {
      const hataMesaji = dilde(
        istek,
        'Lütfen bir şey yazın.',
        'Please write something.',
        'Zəhmət olmasa, bir şey yazın.',
      );
      return { hata: 1, hataTuru: 'bos', hataMesaji };
    }
    const eski = alanlar.id ? yorumBul(alanlar.id) : undefined;
    if (alanlar.id && eski?.uyeId !== uye.id) return bulunamadi;
    if (eski) eski.yazi = yazi;
    const ust = yorumBul(alanlar.ustYorumId);
    const yorum =
      eski ??
      yorumEkle({
        bolumId: bolum.id,
        ustYorumId: ust ? ust.ustYorumId || ust.id : 0,
        uyeId: uye.id,
        yazi,
      });
    return { yorum: yorumKaydi(istek, yorum) };
  }),
  'v2/hikayeler/yorumlar/begen': girisli(({ uye, alanlar }) => {
    const yorum = yorumBul(alanlar.id);
    if (!yorum) return bulunamadi;
    begenilenHikayeYorumlari.cevir(uye, yorum.id);
    return {
      yeniBegeniSayisi: begeniSayisi(yorum),
      yeniBegenDurum: begenilenHikayeYorumlari.varMi(uye, yorum.id),
    };
  }),
  'v2/hikayeler/yorumlar/sil': girisli((istek) => {
    const yorum = yorumBul(istek.alanlar.yorumId);
    if (!yorum || !silebilirMi(istek, yorum)) return bulunamadi;
    yorumSil(yorum);
    return {};
  }),
  // A page of replies next to the one that is named; those written on the phone itself (from `maxId` on) are left out.
  'v2/hikayeler/yorumlar/yanitCek': (istek) => {
    const { yanitId, maxId, isSonraki } = istek.alanlar;
    const yanit = yorumBul(yanitId);
    if (!yanit) return bulunamadi;
    const hepsi = yanitlari(yanit.ustYorumId).filter(
      ({ id }) => !Number(maxId) || id < Number(maxId),
    );
    const sira = hepsi.indexOf(yanit);
    const sonrakiMi = !!Number(isSonraki);
    const ilk = sonrakiMi ? sira + 1 : Math.max(0, sira - YANIT_SAYFASI);
    const son = sonrakiMi ? sira + 1 + YANIT_SAYFASI : sira;
    const sayfa = hepsi.slice(ilk, son);
    return {
      yanitlar: sayfa.map((biri) => yorumKaydi(istek, biri)),
      ...(sonrakiMi
        ? { sonrakiSayisi: kalanYanitlar(hepsi.length - son, sayfa.at(-1)?.id) }
        : { oncekiSayisi: kalanYanitlar(ilk, sayfa[0]?.id) }),
    };
  },
};
