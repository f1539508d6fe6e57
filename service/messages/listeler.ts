/*
 * Answers the app's requests about conversations, from listing and reading them to sending,
 * archiving, muting and deleting. Each route goes through `girisli`, directly or by way of
 * `konusmayla`, so its handler can count on `istek.uye`. What a member does to a conversation or
 * message is kept as that member's id in a set on the shared record (`silenler`, `arsiv`,
 * `sessiz`, `okuyanlar`), so it holds for that member alone. The handlers change these sets first
 * and then let `mesajKaydi` and `konusmaKaydi` build the answer from the new state.
 */
import { bulunamadi, dilde, girisli, hatali, type Istek, sayfala, type Yollar } from '../istek';
import { engellenenler } from '../readers/okurKaydi';
import { type OrnekOkur, okurBul } from '../readers/okurlar';
import { yayin } from '../yayin';
import {
  konusmaAc,
  konusmaBul,
  konusmalar,
  konusmaMesajlari,
  mesajBul,
  mesajEkle,
  type OrnekKonusma,
} from './konusmalar';
import { konusmaKaydi, mesajKaydi, mesajSatirlari } from './mesajKaydi';

type UyeIstegi = Istek & { uye: OrnekOkur };

/**
 * Looks up the conversation for the asking member before `yap` runs, and answers `bulunamadi` when
 * there is none. The routes name the field with its id differently, hence `alan`.
 */
const konusmayla = (yap: (istek: UyeIstegi, konusma: OrnekKonusma) => object, alan = 'konusmaid') =>
  girisli((istek) => {
    const konusma = konusmaBul(istek.alanlar[alan], istek.uye);
    return konusma ? { ...yap(istek, konusma) } : bulunamadi;
  });
/**
 * `delete` returns false when the id was not in the set, and only then is it added. A repeated
 * request therefore undoes the first one.
 */
const cevir = (kume: Set<number>, id: number) => {
  if (!kume.delete(id)) kume.add(id);
  return {};
};

/**
 * Groups are skipped, or a group that both belong to could be taken for their private
 * conversation. `silenler` isn't looked at, so a conversation that one of them deleted is still
 * found.
 */
const ikisininki = (uye: OrnekOkur, id: number) =>
  konusmalar().find(({ uyeler, grup }) => !grup && uyeler.includes(id) && uyeler.includes(uye.id));

/** Messages that the member has not read: in the inbox, or among the requests. */
export const okunmamislar = (uye: OrnekOkur, istekler: boolean) =>
  konusmalar().filter(
    (konusma) =>
      konusma.uyeler.includes(uye.id) &&
      !konusma.silenler.has(uye.id) &&
      konusma.istek.has(uye.id) === istekler &&
      konusmaMesajlari(konusma, uye).some(({ okuyanlar }) => !okuyanlar.has(uye.id)),
  ).length;

export const yollar: Yollar = {
  mesajlar: girisli((istek) => {
    const { uye, alanlar } = istek;
    // Each filter compares two booleans, so a missing `diger` or `arsiv` field picks the
    // conversations without that mark, not all of them.
    const liste = konusmalar()
      .filter(({ uyeler, silenler }) => uyeler.includes(uye.id) && !silenler.has(uye.id))
      .filter(({ istek: istekler }) => istekler.has(uye.id) === (alanlar.diger === '1'))
      .filter(({ arsiv }) => arsiv.has(uye.id) === (alanlar.arsiv === '1'))
      .map((konusma) => {
        // Messages come newest first. A conversation without messages gets 0 for both values and
        // sorts to the end; the id decides between messages of the same second.
        const [son] = konusmaMesajlari(konusma, uye);
        return { konusma, zaman: son?.zaman ?? 0, id: son?.id ?? 0 };
      })
      .toSorted((a, b) => b.zaman - a.zaman || b.id - a.id);
    return sayfala(
      liste.map(({ konusma }) => konusmaKaydi(istek, konusma)),
      istek,
    );
  }),
  mesajlarOku: konusmayla((istek, konusma) => {
    const mesajlar = konusmaMesajlari(konusma, istek.uye);
    // Reading a request leaves no mark, so its sender doesn't see that it was opened. Otherwise
    // all the messages are marked, not just the page of 30, and this happens before the records
    // are built, so they already say "read".
    if (!konusma.istek.has(istek.uye.id)) {
      for (const { okuyanlar } of mesajlar) okuyanlar.add(istek.uye.id);
    }
    return {
      ...sayfala(mesajSatirlari(istek, mesajlar), istek, 30),
      konusmaItem: konusmaKaydi(istek, konusma),
      baslikBilgi: '',
    };
  }, 'id'),
  mesajKaydet: konusmayla((istek, konusma) => {
    const { mesaj = '', cevapVerilenMesajId } = istek.alanlar;
    if (!mesaj.trim())
      return hatali(istek, 'Mesajınızı yazın.', 'Write your message.', 'Mesajınızı yazın.');
    // A missing field, 0 and text that is no number all end as `undefined`, which means that the
    // message answers no other.
    const cevapId = Number(cevapVerilenMesajId) || undefined;
    const yeni = mesajEkle(konusma, istek.uye, { yazi: mesaj, cevapId });
    return { mesaj: mesajKaydi(istek, yeni) };
  }, 'id'),
  'v2/mesajlar/getItems': girisli((istek) => {
    const mesaj = mesajBul(istek.alanlar.mesajId);
    // The app may send the message id alone: the message then tells which conversation to look up.
    const konusma = konusmaBul(istek.alanlar.konusmaId ?? mesaj?.konusmaId, istek.uye);
    return {
      konusma: konusma && konusmaKaydi(istek, konusma),
      mesaj: konusma && mesaj && mesajKaydi(istek, mesaj),
    };
  }),
  'v2/mesajlar/push': girisli(() => ({})),
  'v2/mesajlar/okudum': girisli(({ uye, alanlar }) => {
    // "12,15" marks both messages; an id that has no message is passed over.
    for (const id of (alanlar.idler ?? '').split(',')) mesajBul(id)?.okuyanlar.add(uye.id);
    return {};
  }),
  'v2/mesajlar/mesaj-toplu-sil': girisli(({ uye, alanlar }) => {
    for (const id of (alanlar.ids ?? '').split(',')) mesajBul(id)?.silenler.add(uye.id);
    return {};
  }),
  mesajArsivle: konusmayla(({ uye }, { arsiv }) => cevir(arsiv, uye.id)),
  'v2/mesajlar/mesajSessizeAl': konusmayla(({ uye, alanlar }, { sessiz }) => {
    // Only "kaldir" ends the silence. Any other value, or none, mutes the conversation.
    if (alanlar.sure === 'kaldir') sessiz.delete(uye.id);
    else sessiz.add(uye.id);
    return {};
  }, 'konusmaId'),
  mesajSil: konusmayla(({ uye }, konusma) => {
    konusma.silenler.add(uye.id);
    // Only a group loses the member. A private conversation keeps both, so that `ikisininki` finds
    // it again when one of them writes anew.
    if (konusma.grup) konusma.uyeler = konusma.uyeler.filter((id) => id !== uye.id);
    for (const { silenler } of konusmaMesajlari(konusma, uye)) silenler.add(uye.id);
    return {};
  }),
  mesajKonusmaId: girisli((istek) => {
    const id = Number(istek.alanlar.id);
    // An existing conversation is given even if the reader is blocked; the block matters only
    // where a new one would have to begin. With neither, the answer is an empty object.
    const konusma = ikisininki(istek.uye, id);
    if (konusma) return konusmaKaydi(istek, konusma);
    const engel = dilde(
      istek,
      'Engellediğin bir okura mesaj gönderemezsin.',
      "You can't write to a reader whom you have blocked.",
      'Blokladığın oxucuya mesaj göndərə bilməzsən.',
    );
    return engellenenler.varMi(istek.uye, id) ? { engel } : {};
  }),
  yeniMesaj: girisli((istek) => {
    const { id, mesaj = '' } = istek.alanlar;
    const okur = okurBul(Number(id));
    if (!okur || !mesaj.trim())
      return hatali(istek, 'Mesajınızı yazın.', 'Write your message.', 'Mesajınızı yazın.');
    // It may have been begun since the app asked.
    const konusma = ikisininki(istek.uye, okur.id) ?? konusmaAc([istek.uye.id, okur.id]);
    const yeni = mesajEkle(konusma, istek.uye, { yazi: mesaj });
    // The record is built with the receiver as the member, because `durum` and `benimEmoji` depend
    // on who looks. The other fields of the request remain the sender's.
    yayin.uyeye(okur.id, 'yeniMesaj', mesajKaydi({ ...istek, uye: okur }, yeni));
    return konusmaKaydi(istek, konusma);
  }),
};
