import { dbGetItem } from '../../../base/db';
import { dbYazici } from '../../../base/dbYazici';
import { doluOgeler } from '../../../base/doluOgeler';
import { yaziTaslagi } from '../../../forms/yaziTaslagi';
import type { ListeSatiri } from '../../../lists/listeTurleri';
import type { Sayi } from '../../../records/degerler';
import type { Mesaj } from '../../../records/konusma';
import { kacaniSor } from '../core/mesajlarSoketi';
import { mesajTaslagiAnahtari, oneAl } from './mesajTaslagi';

/** A text that has left its field, and of which the service has said nothing yet. */
type Yoldaki = {
  yazi: string;
  /** When it was sent, in unix seconds. */
  zaman: number;
  /** No answer will come: it is in its field again, though the service may have it. */
  geriKonduMu?: boolean;
  /** An earlier run sent it: the thread may know it by now. */
  eskidenMi?: boolean;
};

/** Seconds that the phone's clock may be ahead of the service's. */
export const SAAT_PAYI = 60;
/** How long a text that is sent again waits to hear whether it had arrived. */
const SORMA_SURESI = 10_000;

type Sayfa = {
  /** What stood in the thread before. */
  eski: ListeSatiri[];
  gelen: ListeSatiri[];
  /** Nothing is older. */
  sonMu: boolean;
  /** With the newest page: whom it can tell of. The older pages go on with those that it did not reach back to. */
  aranacaklar?: Yoldaki[];
};

/** Which of the texts the newest page of their conversation holds. */
export function ulasanlariBul(
  yoldakiler: Yoldaki[],
  uyeId: unknown,
  eski: ListeSatiri[],
  gelen: ListeSatiri[],
): { yazi: string; mesaj: Mesaj }[] {
  const bilinenler = new Set(eski.map(({ id }) => `${id}`));
  const benimkiler = (gelen as unknown as Mesaj[]).filter(({ uye }) => `${uye?.id}` === `${uyeId}`);
  return yoldakiler.flatMap(({ yazi, zaman, eskidenMi }) => {
    const sira = benimkiler.findLastIndex(
      ({ id, mesaj, tarihsaatTime = 0 }) =>
        (eskidenMi || !bilinenler.has(`${id}`)) &&
        mesaj?.trim() === yazi.trim() &&
        tarihsaatTime >= zaman - SAAT_PAYI,
    );
    const [mesaj] = sira < 0 ? [] : benimkiler.splice(sira, 1);
    return mesaj ? [{ yazi, mesaj }] : [];
  });
}

function yoldakilerYap(uyeId: Sayi | undefined, konusmaId: Sayi) {
  const taslakAnahtari = mesajTaslagiAnahtari(uyeId, konusmaId);
  const anahtar = `yoldaki-${taslakAnahtari}`;
  let yoldakiler: Yoldaki[] = [];
  const sakla = dbYazici(anahtar, () => yoldakiler.length > 0 && yoldakiler);
  let arananlar: Yoldaki[] = [];
  let soranlar: { yazi: string; coz: (ulastiMi: boolean) => void }[] = [];
  let sonGonderim: Promise<unknown> = Promise.resolve();
  let geriKonanlar = '';
  const geriKoy = (yazi: string) => {
    geriKonanlar = oneAl(yaziTaslagi(taslakAnahtari), yazi, geriKonanlar);
  };

  const okundu = dbGetItem<Yoldaki[]>(anahtar).then(async (kalanlar) => {
    const eskiler = doluOgeler(kalanlar);
    if (!eskiler.length) return;
    await yaziTaslagi(taslakAnahtari).okundu;
    for (const { yazi, geriKonduMu } of eskiler) {
      if (!geriKonduMu) geriKoy(yazi);
      else geriKonanlar = geriKonanlar ? `${geriKonanlar}\n${yazi}` : yazi;
    }
    const bulunanlar = eskiler.map((biri) => ({ ...biri, geriKonduMu: true, eskidenMi: true }));
    yoldakiler = [...bulunanlar, ...yoldakiler];
    sakla();
    kacaniSor();
  });
  const degistir = (yeni: Yoldaki[]) => {
    yoldakiler = yeni;
    void okundu.then(sakla);
  };
  return {
    /** Sends once all that was written before has its answer, whichever it is: the texts arrive in their order. */
    sirayla<C>(gonder: () => Promise<C>): Promise<C> {
      const cevap = sonGonderim.then(gonder);
      sonGonderim = cevap.catch(() => {});
      return cevap;
    },
    /** Back into the field, before what was typed since. */
    geriKoy,
    yolaCikti(yazi: string, zaman: number) {
      const bu: Yoldaki = { yazi, zaman };
      degistir([...yoldakiler, bu]);
      return {
        cevapGeldi: () => degistir(yoldakiler.filter((biri) => biri !== bu)),
        cevapGelmeyecek() {
          degistir(yoldakiler.map((biri) => (biri === bu ? { ...bu, geriKonduMu: true } : biri)));
          kacaniSor();
        },
      };
    },
    /** Those that got no answer so far. A page that is asked for now can tell of them, an earlier one can't. */
    aranacaklar: () => yoldakiler.filter(({ geriKonduMu }) => geriKonduMu),
    /** Those that got no answer and yet are in a page of the thread. It tells of each once. */
    ulasanlar({ eski, gelen, sonMu, aranacaklar = arananlar }: Sayfa) {
      if (!aranacaklar.length) return [];
      const bulunan = ulasanlariBul(aranacaklar, uyeId, eski, gelen);
      const bulunanlar = bulunan.map(({ yazi }) => yazi);
      const enEski = Math.min(
        ...(gelen as unknown as Mesaj[]).flatMap(({ tarihsaatTime }) => tarihsaatTime ?? []),
      );
      arananlar = aranacaklar.filter(
        ({ yazi, zaman }) => !sonMu && enEski > zaman - SAAT_PAYI && !bulunanlar.includes(yazi),
      );
      degistir(
        yoldakiler.filter((biri) => !aranacaklar.includes(biri) || arananlar.includes(biri)),
      );
      const bekleyenMi = ({ yazi }: { yazi: string }) =>
        yoldakiler.some((biri) => biri.geriKonduMu && biri.yazi === yazi);
      for (const soran of soranlar) {
        if (!bekleyenMi(soran)) soran.coz(bulunanlar.includes(soran.yazi));
      }
      soranlar = soranlar.filter(bekleyenMi);
      return bulunan;
    },
    /** The thread could not be read: whoever waits for it goes on. */
    okunamadi() {
      for (const { coz } of soranlar) coz(false);
      soranlar = [];
    },
    /** Others have written so much since that an older page has to tell. */
    araniyorMu: () => arananlar.length > 0,
    /** Whether a text that is sent again, because its first sending got no answer, had arrived. */
    async ulasmisMi(yazi: string) {
      if (!yoldakiler.some((biri) => biri.geriKonduMu && biri.yazi === yazi)) return false;
      kacaniSor();
      return new Promise<boolean>((coz) => {
        soranlar.push({ yazi, coz });
        setTimeout(() => coz(false), SORMA_SURESI);
      });
    },
  };
}

const hepsi = new Map<string, ReturnType<typeof yoldakilerYap>>();

/** The texts of a conversation that are on their way. A phone may end the app meanwhile: its next run puts them back. */
export function yoldakiYazilar(uyeId: Sayi | undefined, konusmaId: Sayi) {
  const anahtar = mesajTaslagiAnahtari(uyeId, konusmaId);
  const bilinen = hepsi.get(anahtar) ?? yoldakilerYap(uyeId, konusmaId);
  hepsi.set(anahtar, bilinen);
  return bilinen;
}
