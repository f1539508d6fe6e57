import type { Sayi } from '../../../api/kayit/degerler';
import type { Mesaj } from '../../../api/kayit/konusma';
import type { ListeSatiri } from '../../../lists/listeTurleri';

type Gonderim = {
  konusmaId: string;
  yazi: string;
  /** When it was sent, in unix seconds. */
  zaman: number;
};

/** Seconds that the phone's clock may be ahead of the service's. */
const SAAT_PAYI = 60;

let gonderimler: Gonderim[] = [];

/** Remembers a text whose sending got no answer: the service may have stored it nevertheless. */
export const cevapsizKaldi = (konusmaId: Sayi, yazi: string, zaman: number) =>
  void gonderimler.push({ konusmaId: `${konusmaId}`, yazi, zaman });

/** Which of them the newest page of their conversation holds. It tells of each once, and of all. */
export function ulasanlar(
  konusmaId: Sayi,
  uyeId: unknown,
  eski: ListeSatiri[],
  gelen: ListeSatiri[],
): { yazi: string; mesaj: Mesaj }[] {
  const bakilan = gonderimler.filter((gonderim) => gonderim.konusmaId === `${konusmaId}`);
  if (!bakilan.length) return [];
  gonderimler = gonderimler.filter((gonderim) => !bakilan.includes(gonderim));
  const bilinenler = new Set(eski.map(({ id }) => `${id}`));
  const yeniler = (gelen as unknown as Mesaj[]).filter(
    ({ id, uye }) => `${uye?.id}` === `${uyeId}` && !bilinenler.has(`${id}`),
  );
  return bakilan.flatMap(({ yazi, zaman }) => {
    const sira = yeniler.findLastIndex(
      ({ mesaj, tarihsaatTime = 0 }) =>
        mesaj?.trim() === yazi.trim() && tarihsaatTime >= zaman - SAAT_PAYI,
    );
    const [mesaj] = sira < 0 ? [] : yeniler.splice(sira, 1);
    return mesaj ? [{ yazi, mesaj }] : [];
  });
}
