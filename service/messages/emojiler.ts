/*
 * Lets members react to messages with an emoji, list the reactions and take back their own
 * messages. Everything is changed on the message object that mesajBul returns, so other readers
 * see it on their next request.
 */
import { girisli, sayfala, type Yollar } from '../istek';
import { okurKaydi } from '../readers/okurKaydi';
import { okurBul } from '../readers/okurlar';
import { konusmaBul, mesajBul } from './konusmalar';
import { mesajKaydi } from './mesajKaydi';

export const yollar: Yollar = {
  'v2/mesajlar/emojile': girisli((istek) => {
    const { mesajId, emoji } = istek.alanlar;
    const mesaj = mesajBul(mesajId);
    if (!mesaj || !konusmaBul(mesaj.konusmaId, istek.uye)) return { hata: 1 };
    // One emoji per member: a new one replaces the old, and sending none removes it.
    if (emoji) mesaj.emojiler.set(istek.uye.id, emoji);
    else mesaj.emojiler.delete(istek.uye.id);
    return { mesaj: mesajKaydi(istek, mesaj) };
  }),
  'v2/mesajlar/emojiListesi': girisli((istek) => {
    // A map spreads into pairs of member id and emoji, in the order of first reaction. An unknown
    // message gives an empty list.
    const emojiler = [...(mesajBul(istek.alanlar.mesajId)?.emojiler ?? [])];
    const satirlar = emojiler.flatMap(([id, emoji]) => {
      const okur = okurBul(id);
      return okur ? [{ renderTuru: 'mesajEmoji', id, emoji, uye: okurKaydi(istek, okur) }] : [];
    });
    return sayfala(satirlar, istek);
  }),
  'v2/mesajlar/mesaj-geri-al': girisli(({ uye, alanlar }) => {
    const mesaj = mesajBul(alanlar.mesajId);
    if (mesaj?.uyeId !== uye.id) return { hata: 1 };
    // Taking back marks the message as deleted for each current member. The record stays, but
    // konusmaMesajlari no longer returns it to them.
    for (const id of konusmaBul(mesaj.konusmaId, uye)?.uyeler ?? []) mesaj.silenler.add(id);
    return {};
  }),
};
