import { kitapBul } from '../depo';
import { bulunamadi, girisGerekli, type Yollar } from '../istek';
import { gonderiDurumu } from '../kayitlar';
import { cevir } from '../siralama';

export const yollar: Yollar = {
  gonderi_begen: (istek) => {
    const { depo, durum, alanlar } = istek;
    if (!durum) return girisGerekli;
    const gonderi = depo.gonderiler.find(({ id }) => id === Number(alanlar.id));
    if (!gonderi) return bulunamadi;
    // The app names the wanted state, so a repeated request changes nothing.
    if (alanlar.islem === 'begenVazgec') durum.begenilenGonderiler.delete(gonderi.id);
    else durum.begenilenGonderiler.add(gonderi.id);
    return { gonderi: { [gonderi.id]: gonderiDurumu(istek, gonderi) } };
  },
  kaydet: ({ durum, alanlar }) => {
    if (!durum) return girisGerekli;
    if (!alanlar.id || !alanlar.t) return bulunamadi;
    cevir(durum.kaydedilenler, `${alanlar.t}:${alanlar.id}`);
    return {};
  },
  kitapBegen: ({ depo, durum, alanlar }) => {
    if (!durum) return girisGerekli;
    const id = Number(alanlar.id);
    if (!kitapBul(depo, id)) return bulunamadi;
    cevir(durum.begenilenKitaplar, id);
    return {};
  },
  kitapKutuphanemeEkle: ({ depo, durum, alanlar }) => {
    if (!durum) return girisGerekli;
    const id = Number(alanlar.id);
    if (!kitapBul(depo, id)) return bulunamadi;
    cevir(durum.kutuphane, id);
    return {};
  },
};
