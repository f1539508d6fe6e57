import type { Server as HttpServer } from 'node:http';
import { Server, type Socket } from 'socket.io';
import { type OrnekOkur, oturumOkuru } from './readers/okurlar';

export type Baglanti = { soket: Socket; uye?: OrnekOkur };
/** What the service does on events of the app. Every file in a feature's folder may export some as `olaylar`. */
export type Olaylar = Record<string, (baglanti: Baglanti, ...degerler: unknown[]) => void>;

let io: Server | undefined;
const uyeOdasi = (uyeId: unknown) => `uye:${uyeId}`;

/** Socket events of the service: any handler may send them. */
export const yayin = {
  herkese: (olay: string, ...degerler: unknown[]) => io?.emit(olay, ...degerler),
  /** To all phones that a member is signed in on. */
  uyeye: (uyeId: number, olay: string, ...degerler: unknown[]) =>
    io?.to(uyeOdasi(uyeId)).emit(olay, ...degerler),
  /** To all that have joined with `soket.join(oda)`. */
  odaya: (oda: string, olay: string, ...degerler: unknown[]) => io?.to(oda).emit(olay, ...degerler),
  /** Cuts every connection as a lost network does: the app connects again by itself. */
  kopar() {
    for (const soket of io?.sockets.sockets.values() ?? []) soket.conn.close();
  },
};

export function yayiniBaslat(server: HttpServer, olaylar: Olaylar) {
  const yeni = new Server(server, { cors: { origin: '*' } });
  io = yeni;
  // Without a sign-in a connection only hears what goes to all.
  yeni.use(({ handshake: { auth } }, devam) => {
    const gecerliMi = !auth.token || oturumOkuru(auth.token)?.id === Number(auth.uyeId);
    devam(gecerliMi ? undefined : new Error('Unknown sign-in'));
  });
  yeni.on('connection', (soket) => {
    const { token } = soket.handshake.auth;
    const uye = oturumOkuru(token);
    if (uye) soket.join(uyeOdasi(uye.id));
    for (const [olay, isle] of Object.entries(olaylar)) {
      soket.on(olay, (...degerler) => isle({ soket, uye: oturumOkuru(token) }, ...degerler));
    }
  });
  return () => yeni.close();
}
