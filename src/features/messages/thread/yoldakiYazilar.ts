import { dbGetItem } from '../../../base/db';
import { dbYazici } from '../../../base/dbYazici';
import { doluOgeler } from '../../../base/doluOgeler';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { siraYap } from '../../../base/siraYap';
import { yaziTaslagi } from '../../../forms/yaziTaslagi';
import type { ListeCevabi } from '../../../lists/listeTurleri';
import type { Sayi } from '../../../records/degerler';
import type { Mesaj } from '../../../records/konusma';
import { kacaniSor } from '../core/mesajlarSoketi';
import { mesajTaslagiAnahtari, oneAl, onsuz } from './mesajTaslagi';

/** A text that has left its field, and of which the service has said nothing yet. */
export type Yoldaki = {
  yazi: string;
  /** When it was sent, in unix seconds. */
  zaman: number;
  /** No answer will come: it is in its field again, though the service may have it. */
  geriKonduMu?: boolean;
  /** The service had it. */
  mesaj?: Mesaj;
};

/** Seconds that the phone's clock may be ahead of the service's. */
export const SAAT_PAYI = 60;
/** Pages in which a text is looked for that got no answer. */
const ARANAN_SAYFA = 5;

const sirayla = siraYap();

function yoldakilerYap(uyeId: Sayi | undefined, konusmaId: Sayi) {
  const taslakAnahtari = mesajTaslagiAnahtari(uyeId, konusmaId);
  const anahtar = `yoldaki-${taslakAnahtari}`;
  let yoldakiler: Yoldaki[] = [];
  const sakla = dbYazici(anahtar, () => yoldakiler.length > 0 && yoldakiler);
  /** Stored messages whose texts are accounted for: the same words may have been sent twice. */
  const bilinenler = new Set<string>();
  let geriKonanlar = '';
  const geriKoy = (yazi: string) => {
    geriKonanlar = oneAl(yaziTaslagi(taslakAnahtari), yazi, geriKonanlar);
  };

  const okundu = dbGetItem<Yoldaki[]>(anahtar).then(async (kalanlar) => {
    const eskiler = doluOgeler(kalanlar).filter(({ yazi }) => metni(yazi));
    if (!eskiler.length) return;
    await yaziTaslagi(taslakAnahtari).okundu;
    for (const { yazi, geriKonduMu } of eskiler) {
      if (!geriKonduMu) geriKoy(yazi);
      else geriKonanlar = geriKonanlar ? `${geriKonanlar}\n${yazi}` : yazi;
    }
    yoldakiler = [...eskiler.map((biri) => ({ ...biri, geriKonduMu: true })), ...yoldakiler];
    sakla();
    kacaniSor();
  });
  const degistir = (yeni: Yoldaki[]) => {
    yoldakiler = yeni;
    void okundu.then(sakla);
  };
  const unut = (giden: Yoldaki, mesaj?: Mesaj) => {
    if (mesaj) bilinenler.add(`${mesaj.id}`);
    giden.mesaj = mesaj;
    degistir(yoldakiler.filter((biri) => biri !== giden));
  };
  const bul = ({ yazi, zaman }: Yoldaki, gelen: Mesaj[]) =>
    gelen.findLast(
      ({ id, uye, mesaj, tarihsaatTime = 0 }) =>
        `${uye?.id}` === `${uyeId}` &&
        !bilinenler.has(`${id}`) &&
        metni(mesaj).trim() === yazi.trim() &&
        tarihsaatTime >= zaman - SAAT_PAYI,
    );
  return {
    /** Sends once all that was written before has its answer, whichever it is: the texts arrive in their order. */
    sirayla: <C>(gonder: () => Promise<C>) => sirayla(anahtar, gonder),
    /** Back into the field, before what was typed since. */
    geriKoy,
    yolaCikti(yazi: string, zaman: number): Yoldaki {
      const giden = { yazi, zaman };
      degistir([...yoldakiler, giden]);
      return giden;
    },
    cevapGeldi: unut,
    cevapGelmeyecek(giden: Yoldaki) {
      giden.geriKonduMu = true;
      degistir(yoldakiler);
      kacaniSor();
    },
    /** Those that got no answer so far. A page that is asked for now can tell of them, an earlier one can't. */
    aranacaklar: () => yoldakiler.filter(({ geriKonduMu }) => geriKonduMu),
    /**
     * Looks for such texts page by page, until one reaches back to them. What had arrived is out of its field again,
     * and `ulasti` hears of it, once. False when a page did not come: nobody can tell yet.
     */
    async ara(
      aranacaklar: Yoldaki[],
      oku: (sayfa: number) => Promise<ListeCevabi>,
      ulasti: (mesaj: Mesaj) => void,
    ) {
      // Another search may have found them meanwhile.
      const kalanlar = () => aranacaklar.filter((biri) => yoldakiler.includes(biri));
      for (let sayfa = 1; kalanlar().length; sayfa++) {
        const { gonderiler, toplamSayfa } = await oku(sayfa);
        if (!gonderiler) return false;
        const gelen = doluOgeler(gonderiler as Mesaj[]);
        const sonMu = sayfa >= ARANAN_SAYFA || nu(toplamSayfa) <= sayfa;
        const enEski = Math.min(...gelen.flatMap(({ tarihsaatTime }) => tarihsaatTime ?? []));
        for (const biri of kalanlar()) {
          const mesaj = bul(biri, gelen);
          if (mesaj || sonMu || enEski <= biri.zaman - SAAT_PAYI) unut(biri, mesaj);
          if (!mesaj) continue;
          const taslak = yaziTaslagi(taslakAnahtari);
          taslak.yaz(onsuz(taslak.oku(), biri.yazi));
          ulasti(mesaj);
        }
      }
      return true;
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
