import az_alintilar from './az/alintilar';
import az_ayarlar from './az/ayarlar';
import az_bildirimler from './az/bildirimler';
import az_bolumler from './az/bolumler';
import az_gonderiler from './az/gonderiler';
import az_icerikler from './az/icerikler';
import az_iletiler from './az/iletiler';
import az_kitaplar from './az/kitaplar';
import az_konular from './az/konular';
import az_kutuphanecilik from './az/kutuphanecilik';
import az_okumaHedefleri from './az/okumaHedefleri';
import az_okurKitaplik from './az/okurKitaplik';
import az_okurlar from './az/okurlar';
import az_ortak from './az/ortak';
import az_reklamlar from './az/reklamlar';
import az_seo from './az/seo';
import az_takipler from './az/takipler';
import az_videolar from './az/videolar';
import az_yazarlar from './az/yazarlar';
import az_yonetim from './az/yonetim';
import en_alintilar from './en/alintilar';
import en_ayarlar from './en/ayarlar';
import en_bildirimler from './en/bildirimler';
import en_bolumler from './en/bolumler';
import en_gonderiler from './en/gonderiler';
import en_icerikler from './en/icerikler';
import en_iletiler from './en/iletiler';
import en_kitaplar from './en/kitaplar';
import en_konular from './en/konular';
import en_kutuphanecilik from './en/kutuphanecilik';
import en_okumaHedefleri from './en/okumaHedefleri';
import en_okurKitaplik from './en/okurKitaplik';
import en_okurlar from './en/okurlar';
import en_ortak from './en/ortak';
import en_reklamlar from './en/reklamlar';
import en_seo from './en/seo';
import en_takipler from './en/takipler';
import en_videolar from './en/videolar';
import en_yazarlar from './en/yazarlar';
import en_yonetim from './en/yonetim';
import tr_alintilar from './tr/alintilar';
import tr_ayarlar from './tr/ayarlar';
import tr_bildirimler from './tr/bildirimler';
import tr_bolumler from './tr/bolumler';
import tr_gonderiler from './tr/gonderiler';
import tr_icerikler from './tr/icerikler';
import tr_iletiler from './tr/iletiler';
import tr_kitaplar from './tr/kitaplar';
import tr_konular from './tr/konular';
import tr_kutuphanecilik from './tr/kutuphanecilik';
import tr_okumaHedefleri from './tr/okumaHedefleri';
import tr_okurKitaplik from './tr/okurKitaplik';
import tr_okurlar from './tr/okurlar';
import tr_ortak from './tr/ortak';
import tr_reklamlar from './tr/reklamlar';
import tr_seo from './tr/seo';
import tr_takipler from './tr/takipler';
import tr_videolar from './tr/videolar';
import tr_yazarlar from './tr/yazarlar';
import tr_yonetim from './tr/yonetim';

// A table is built when it is first asked for: start-up reads none of the others.
export const ceviriler = {
  tr: {
    ortak: () => tr_ortak,
    kitaplar: () => tr_kitaplar,
    okurKitaplik: () => tr_okurKitaplik,
    okurlar: () => tr_okurlar,
    bildirimler: () => tr_bildirimler,
    iletiler: () => tr_iletiler,
    gonderiler: () => tr_gonderiler,
    bolumler: () => tr_bolumler,
    yazarlar: () => tr_yazarlar,
    videolar: () => tr_videolar,
    alintilar: () => tr_alintilar,
    takipler: () => tr_takipler,
    reklamlar: () => tr_reklamlar,
    kutuphanecilik: () => tr_kutuphanecilik,
    ayarlar: () => tr_ayarlar,
    okumaHedefleri: () => tr_okumaHedefleri,
    yonetim: () => tr_yonetim,
    konular: () => tr_konular,
    seo: () => tr_seo,
    icerikler: () => tr_icerikler,
  },
  en: {
    ortak: () => en_ortak,
    kitaplar: () => en_kitaplar,
    okurKitaplik: () => en_okurKitaplik,
    okurlar: () => en_okurlar,
    bildirimler: () => en_bildirimler,
    iletiler: () => en_iletiler,
    gonderiler: () => en_gonderiler,
    bolumler: () => en_bolumler,
    yazarlar: () => en_yazarlar,
    videolar: () => en_videolar,
    alintilar: () => en_alintilar,
    takipler: () => en_takipler,
    reklamlar: () => en_reklamlar,
    kutuphanecilik: () => en_kutuphanecilik,
    ayarlar: () => en_ayarlar,
    okumaHedefleri: () => en_okumaHedefleri,
    yonetim: () => en_yonetim,
    konular: () => en_konular,
    seo: () => en_seo,
    icerikler: () => en_icerikler,
  },
  az: {
    ortak: () => az_ortak,
    kitaplar: () => az_kitaplar,
    okurKitaplik: () => az_okurKitaplik,
    okurlar: () => az_okurlar,
    bildirimler: () => az_bildirimler,
    iletiler: () => az_iletiler,
    gonderiler: () => az_gonderiler,
    bolumler: () => az_bolumler,
    yazarlar: () => az_yazarlar,
    videolar: () => az_videolar,
    alintilar: () => az_alintilar,
    takipler: () => az_takipler,
    reklamlar: () => az_reklamlar,
    kutuphanecilik: () => az_kutuphanecilik,
    ayarlar: () => az_ayarlar,
    okumaHedefleri: () => az_okumaHedefleri,
    yonetim: () => az_yonetim,
    konular: () => az_konular,
    seo: () => az_seo,
    icerikler: () => az_icerikler,
  },
};

export type CeviriAlani = keyof typeof ceviriler.tr;
export type Ceviriler = { [A in CeviriAlani]: ReturnType<(typeof ceviriler.tr)[A]> };
