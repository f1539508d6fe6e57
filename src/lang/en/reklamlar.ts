/*
 * Holds the English texts for the advertising pages: navigation, creating an ad, topping up the
 * balance, common questions and contact. Entries that start with the same word, such as the
 * odemeEkle ones, supply the title, subtitle and description of one block.
 */
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import type tr from '../tr/reklamlar';

const tablo: CeviriTablosu<typeof tr> = {
  reklamlarHakkinda: 'About Ads',
  giris_yap: 'Sign in',
  odeme_ekle_aciklama: 'You must sign in to your Lirevo account before adding payment.',
  reklamOlustur: 'Create Ad',
  anaSayfa: 'Home Page',
  reklamlar: 'Ads',
  odemelerim: 'My Payments',
  odemeEkle: 'Add Payment',
  sikSorulanSorular: 'FAQ',
  iletisim: 'Contact',
  anaSayfaBaslik: 'Lirevo Ads',
  anaSayfaAciklama: 'You can advertise with any budget using Lirevo Ads.',
  reklamOlusturYeni: 'New ad',
  reklamOlusturBilgi: 'Promote any post you want with your desired budget',
  odemeEkleAltBaslik: 'Top up balance',
  odemeEkleBilgi: 'You can quickly top up your balance in a few steps',
  // The count is passed in rather than written here, so it can follow the real list: 8 gives "8
  // questions".
  sssAltBaslik: (sayi: Deger) => `${sayi} questions`,
  sssBilgi: "We've answered the most frequently asked questions for you",
  iletisimBaslik: 'Get in Touch',
  iletisimAltBaslik: 'Have a question?',
  iletisimBilgi: 'You can ask questions or request special offers.',
};

export default tablo;
