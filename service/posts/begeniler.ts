/*
 * Keeps a member's likes, reposts and saves in the selections of `gonderiKaydi`. Likes and reposts
 * answer with the post's state, built after the change so that its counts include it.
 */
import { bulunamadi, girisli, type Yollar } from '../istek';
import { begenilenler, gonderiDurumu, kaydedilenler, paylasilanlar } from './gonderiKaydi';
import { gonderiBul } from './gonderiler';

export const yollar: Yollar = {
  gonderi_begen: girisli((istek) => {
    const { uye, alanlar } = istek;
    const gonderi = gonderiBul(alanlar.id);
    if (!gonderi) return bulunamadi;
    // The app names the wanted state, so a repeated request changes nothing.
    if (alanlar.islem === 'begenVazgec') begenilenler.kumesi(uye).delete(gonderi.id);
    else begenilenler.kumesi(uye).add(gonderi.id);
    return { gonderi: { [gonderi.id]: gonderiDurumu(istek, gonderi) } };
  }),
  gonderi_paylas: girisli((istek) => {
    const gonderi = gonderiBul(istek.alanlar.id);
    if (!gonderi) return bulunamadi;
    paylasilanlar.cevir(istek.uye, gonderi.id);
    return { gonderi: { [gonderi.id]: gonderiDurumu(istek, gonderi) } };
  }),
  kaydet: girisli(({ uye, alanlar }) => {
    if (!alanlar.id || !alanlar.t) return bulunamadi;
    // The key must have the form that `kayitAnahtari` builds, such as "sozler:12", or the post's
    // save button won't show the save.
    kaydedilenler.cevir(uye, `${alanlar.t}:${alanlar.id}`);
    return {};
  }),
};
