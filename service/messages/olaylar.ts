/*
 * Passes live events between the members of a conversation, with one socket room for each
 * conversation. A connection must join the room before it receives anything, and both joining and
 * sending look the conversation up for the member first. A failed lookup is ignored without an
 * answer.
 */
import type { Baglanti, Olaylar } from '../yayin';
import { konusmaBul } from './konusmalar';

const odasi = (konusmaId: unknown) => `konusma:${konusmaId}`;

function katil({ soket, uye }: Baglanti, konusmaId: unknown) {
  if (uye && konusmaBul(konusmaId, uye)) soket.join(odasi(konusmaId));
}
/** To the others in the conversation, from one of them. */
const ilet = ({ soket, uye }: Baglanti, konusmaId: unknown, olay: string, ...d: unknown[]) => {
  // `soket.to` leaves out the sending socket, so the sender gets no echo.
  if (uye && konusmaBul(konusmaId, uye)) soket.to(odasi(konusmaId)).emit(olay, ...d);
};

export const olaylar: Olaylar = {
  join_room: katil,
  join_rooms: (baglanti, idler) => {
    // `String` lets the app send "4,9" or the array [4, 9] alike.
    for (const id of String(idler).split(',')) katil(baglanti, id);
  },
  send_message: (baglanti, id, mesaj) => ilet(baglanti, id, 'yeniMesaj', mesaj),
  okudum: (baglanti, id, mesajId) => ilet(baglanti, id, 'okundu', mesajId),
  sildim: (baglanti, id, mesajId) => ilet(baglanti, id, 'silindi', mesajId),
  gunceledim: (baglanti, id, mesajId) => ilet(baglanti, id, 'guncellendi', mesajId, id),
  yaziyorum: (baglanti, id) => ilet(baglanti, id, 'yaziyor', id, baglanti.uye?.id),
};
