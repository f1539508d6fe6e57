/*
 * Serves the forms in which members write stories and chapters. Both come as a pair: `ekleOncesi`
 * fills the form, and `ekle` saves what comes back, whether new or changed. An absent or zero `id`
 * means something new, while any other number must lead to an existing record or the answer is
 * `bulunamadi`. Access goes through `hikayemiBul`, for chapters by way of the story they belong
 * to. Saving changes the stored objects in place, and saving a chapter also renews its story's
 * time.
 */
import { konular } from '../feed/konular';
import { diller } from '../forms/ornekSecenekler';
import { bulunamadi, dilde, girisli, hatali, type Istek, type Yollar } from '../istek';
import { seciliKonu } from '../posts/yazma';
import { seoAdi } from '../seoAdi';
import { bolumumKaydi, hikayemKaydi } from './benimKaydi';
import { hikayemiBul, simdi } from './benimYollari';
import { bolumBul, bolumEkle } from './bolumler';
import { hikayeEkle, hikayeKategorileri } from './hikayeler';

/**
 * Each entry is a name and its explanation, and its place counted from 1 is the `telifId` that
 * stories store. Add new ones at the end: reordering would give stored stories another licence.
 */
const telifler: [tr: string, en: string, az: string][][] = [
  [
    ['Tüm hakları saklıdır', 'All rights reserved', 'Bütün hüquqlar qorunur'],
    [
      'İzniniz olmadan kimse hikayenizi kopyalayamaz ve başka yerde yayınlayamaz.',
      'Nobody may copy your story or publish it elsewhere without your consent.',
      'İcazəniz olmadan heç kim hekayənizi köçürə və başqa yerdə yayımlaya bilməz.',
    ],
  ],
  [
    ['Kamu malı', 'Public domain', 'İctimai mülkiyyət'],
    [
      'Herkes hikayenizi özgürce kopyalayabilir, paylaşabilir ve değiştirebilir.',
      'Everyone may copy, share and change your story freely.',
      'Hamı hekayənizi sərbəst köçürə, paylaşa və dəyişə bilər.',
    ],
  ],
];
/**
 * The place from 1 is stored as `hedefKitleId`, so the order matters here as well. Choosing adults
 * here doesn't mark a story as adult content; that comes from the separate field
 * `yetiskinIcerikMi`.
 */
const hedefKitleler: [tr: string, en: string, az: string][] = [
  ['Herkes', 'Everyone', 'Hamı'],
  ['Gençler (13-18)', 'Young readers (13-18)', 'Gənclər (13-18)'],
  ['Yetişkinler', 'Adults', 'Böyüklər'],
];
/** Languages that stories of the samples are written in, by their place among the choices. */
const hikayeDilleri = ['tr', 'az', 'en'] as const;

/**
 * Ids come from the position, not from the data, so lists passed here must keep their order. The
 * first category gets 1, which is how `kategoriId` counts too.
 */
const secenekler = (istek: Istek, adlar: [tr: string, en: string, az: string][]) =>
  adlar.map((ad, sira) => ({ id: sira + 1, baslik: dilde(istek, ...ad) }));

export const yollar: Yollar = {
  'v2/hikayeler/ekleOncesi': girisli((istek) => {
    const { id } = istek.alanlar;
    const hikaye = hikayemiBul(istek, id);
    // A missing id turns into NaN and '0' into 0, both falsy, so those requests get the empty
    // form. An id such as 7 for which `hikayemiBul` finds nothing is refused instead of opening a
    // blank form.
    if (Number(id) && !hikaye) return bulunamadi;
    // The choices go out for new and existing stories alike; the current values are added only
    // when there is a story to change. They mirror what `ekle` reads: topics joined by commas, the
    // adult mark as 0 or 1, and the language as its place from 1, so 'az' goes out as 2 and comes
    // back as 2.
    return {
      kategoriler: secenekler(
        istek,
        hikayeKategorileri.map(([, ...adlar]) => adlar),
      ),
      telifler: telifler.flatMap(([ad, aciklama], sira) =>
        ad && aciklama
          ? [{ id: sira + 1, baslik: dilde(istek, ...ad), aciklama: dilde(istek, ...aciklama) }]
          : [],
      ),
      hedefKitleler: secenekler(istek, hedefKitleler),
      diller: secenekler(
        istek,
        diller.map(([, ...adlar]) => adlar),
      ),
      ...(hikaye && {
        baslik: hikaye.baslik,
        aciklama: hikaye.aciklama,
        seciliKonular: hikaye.konular.map((konuId) => seciliKonu(istek, konuId)),
        konularId: hikaye.konular.join(','),
        kategoriId: hikaye.kategoriId,
        telifId: hikaye.telifId,
        hedefKitleId: hikaye.hedefKitleId,
        dilId: hikayeDilleri.indexOf(hikaye.dil) + 1,
        yetiskinIcerikMi: Number(hikaye.yetiskinMi),
      }),
    };
  }),
  'v2/hikayeler/ekle': girisli((istek) => {
    const { id, baslik = '', aciklama = '', konularId = '', ...secilen } = istek.alanlar;
    if (!baslik || !aciklama)
      return hatali(istek, 'Eksik alanlar var.', 'Some fields are missing.', 'Boş sahələr var.');
    // Converts the form's strings into stored values, for new and changed stories alike. Topics
    // that aren't known fall out: from '3,x' the second part becomes NaN, which equals no id. For
    // the language, `dilId` '2' reads index 1 and gives 'az', while 0, a missing value or a number
    // past the end gives 'tr'.
    const alanlar = {
      baslik,
      aciklama,
      konular: konularId
        .split(',')
        .map(Number)
        .filter((konuId) => konular().some((konu) => konu.id === konuId)),
      dil: hikayeDilleri[Number(secilen.dilId) - 1] ?? 'tr',
      kategoriId: Number(secilen.kategoriId),
      telifId: Number(secilen.telifId),
      hedefKitleId: Number(secilen.hedefKitleId),
      yetiskinMi: !!Number(secilen.yetiskinIcerikMi),
    };
    const eski = hikayemiBul(istek, id);
    // Must come before `hikayeEkle`, or a failed lookup would create a second story instead of
    // being refused.
    if (Number(id) && !eski) return bulunamadi;
    const hikaye = eski ?? hikayeEkle({ ...alanlar, uyeId: istek.uye.id });
    // Runs for a new story as well, to set its address name and time. `alanlar` has no `uyeId`, so
    // a change leaves the owner as it was. The address name follows the title on each save and
    // falls back to 'hikaye' when the title yields nothing usable.
    Object.assign(hikaye, alanlar, { seo_adi: seoAdi(baslik) || 'hikaye', tarihsaat_d: simdi() });
    return { item: hikayemKaydi(istek, hikaye) };
  }),

  'v2/hikayeler/bolumler/ekleOncesi': girisli((istek) => {
    const { id, hikayeId } = istek.alanlar;
    const bolum = bolumBul(id);
    // An existing chapter's own `hikayeId` wins over the one sent, so the access check falls on
    // the story it really belongs to. If chapter 6 belongs to story 2 and the request says 9,
    // story 2 is looked up.
    const hikaye = hikayemiBul(istek, bolum?.hikayeId ?? hikayeId);
    if (!hikaye || (Number(id) && !bolum)) return bulunamadi;
    return {
      hikayemItem: hikayemKaydi(istek, hikaye),
      ...(bolum && {
        baslik: bolum.baslik,
        metin_html: bolum.metinHtml,
        isYayinda: Number(bolum.yayinMi),
        bolumItem: bolumumKaydi(istek, bolum, hikaye),
      }),
    };
  }),
  'v2/hikayeler/bolumler/ekle': girisli((istek) => {
    const { id, hikayeId, baslik = '', metinHtml = '' } = istek.alanlar;
    const eski = bolumBul(id);
    const hikaye = hikayemiBul(istek, eski?.hikayeId ?? hikayeId);
    // Without the second test, an id that leads to no chapter would fall back to the sent
    // `hikayeId` and be saved as a new chapter there.
    if (!hikaye || (Number(id) && !eski)) return bulunamadi;
    const bolum = eski ?? bolumEkle({ hikayeId: hikaye.id, baslik, metinHtml });
    // Read once, so that the chapter and its story carry exactly the same time.
    const tarihsaat_d = simdi();
    // Leaves `yayinMi` alone: saving the text of a published chapter doesn't take it off
    // publication, and saving a draft doesn't publish it.
    Object.assign(bolum, { baslik, metinHtml, tarihsaat_d, seo_adi: seoAdi(baslik) || 'bolum' });
    hikaye.tarihsaat_d = tarihsaat_d;
    return {
      item: bolumumKaydi(istek, bolum, hikaye),
      hikayemItem: hikayemKaydi(istek, hikaye),
    };
  }),
};
