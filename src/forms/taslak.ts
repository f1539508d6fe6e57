import { createStateBox } from '../base/createStateBox';
import { dbGetItem } from '../base/db';
import { dbYazici } from '../base/dbYazici';
import { doluOgeler } from '../base/doluOgeler';
import { objectEsitMi } from '../base/objectEsitMi';
import { yaziIzi } from '../base/yaziIzi';
import { sessionManager } from '../state/sessionManager';
import { taslakSahibi } from './taslakSahibi';

type Kalan<D> = {
  /** What the service has, or what a new form begins with. */
  kayitli: D;
  /** What the member has changed of it. */
  yazilan: Partial<D>;
  /** Marks of the texts that have left without an answer since a sending last succeeded: the service may have them. */
  gidenIzler?: string[];
};
type TaslakDurumu<D> = Kalan<D> & {
  /** What stands in the form: both together. */
  degerler: D;
  degistiMi: boolean;
  /** Names what is under way to the service. */
  giden?: string;
  /** Names the last sending if nobody has answered it: whether it arrived shows when the record is read again. */
  cevapsiz?: string;
  /** The last sending has failed. */
  hataMi: boolean;
  /** Raised when the form is emptied: views that hold their own copy begin anew. */
  surum: number;
};

type Cevap = { hata?: unknown; hataTuru?: unknown; cevapsiz?: unknown };

const EN_COK_IZ = 50;
const izleri = (degerler: object) =>
  Object.values(degerler)
    .filter((deger) => typeof deger === 'string' && !!deger)
    .map(yaziIzi);

const farki = <D extends object>(yeni: Partial<D>, eski: Partial<D>) =>
  Object.fromEntries(
    Object.entries(yeni).filter(
      ([ad, deger]) => !objectEsitMi(deger ?? '', eski[ad as keyof D] ?? ''),
    ),
  ) as Partial<D>;

/** What the phone has kept under the name of a text may be none. */
const metinleriAyikla = <D extends object>(yazilan: Partial<D>, gelen: Partial<D>) =>
  Object.fromEntries(
    Object.entries(yazilan).filter(
      ([ad, deger]) => typeof gelen[ad as keyof D] !== 'string' || typeof deger === 'string',
    ),
  ) as Partial<D>;

/** Fills in what follows from the rest. */
function duzenle<D extends object>(durum: TaslakDurumu<D>): TaslakDurumu<D> {
  const yazilan = farki(durum.yazilan, durum.kayitli);
  const degistiMi = Object.keys(yazilan).length > 0;
  return { ...durum, yazilan, degistiMi, degerler: { ...durum.kayitli, ...yazilan } };
}

function taslakYap<D extends object>(yeniMi: boolean, benimMi: () => boolean, kalan?: Kalan<D>) {
  // When the newest known state of the record was asked for, or saved.
  let kayitliAni = 0;
  const bos = { kayitli: {} as D, yazilan: {}, degerler: {} as D };
  const kutu = createStateBox<TaslakDurumu<D>>(
    'taslak',
    { ...bos, ...kalan, degistiMi: false, hataMi: false, surum: 0 },
    { normalize: duzenle, equals: objectEsitMi },
  );
  const degistir = (yeni: Partial<TaslakDurumu<D>>) =>
    kutu.update((eski) => ({ ...eski, ...yeni }));

  return {
    oku: kutu.get,
    dinle: kutu.subscribe,
    yaz: (yeni: Partial<D>) => degistir({ yazilan: { ...kutu.get().yazilan, ...yeni } }),
    /** Lays what the member has typed over what the service had when it was asked. */
    basla(gelen: Partial<D>, soruldu = kayitliAni) {
      const { giden, kayitli, yazilan } = kutu.get();
      // Something newer was read or saved since, or a save is still to end.
      if (giden || soruldu < kayitliAni) return;
      kayitliAni = soruldu;
      degistir({
        kayitli: { ...kayitli, ...gelen },
        yazilan: metinleriAyikla(yazilan, gelen),
        cevapsiz: undefined,
      });
    },
    /** The member gives up what was typed, but for what is under way. */
    vazgec() {
      const { giden, surum } = kutu.get();
      if (!giden) degistir({ yazilan: {}, gidenIzler: undefined, surum: surum + 1 });
    },
    /**
     * Sends what stands in the form, whether or not a view still shows it. Nothing is sent, and nothing given back,
     * while another sending is under way or another member is signed in.
     */
    async gonder<C extends Cevap>(istek: () => Promise<C>, giden = 'form') {
      const { degerler, yazilan, gidenIzler, giden: oncekiMi } = kutu.get();
      if (oncekiMi || !benimMi()) return undefined;
      const izler = [...new Set([...(gidenIzler ?? []), ...izleri(degerler)])];
      degistir({ giden, cevapsiz: undefined, gidenIzler: izler.slice(-EN_COK_IZ) });
      let cevap: C | undefined;
      try {
        cevap = await istek();
        return cevap;
      } finally {
        kayitliAni = Date.now();
        const son = kutu.get();
        const oldu = !!cevap && !cevap.hata && !cevap.hataTuru;
        const kalan = yeniMi
          ? { yazilan: farki(son.yazilan, yazilan), surum: son.surum + 1 }
          : { yazilan: son.degerler, kayitli: { ...son.kayitli, ...degerler } };
        degistir({
          giden: undefined,
          cevapsiz: cevap?.cevapsiz ? giden : undefined,
          hataMi: !oldu,
          // What was refused is not there.
          ...(cevap && !cevap.cevapsiz && { gidenIzler }),
          ...(oldu && { ...kalan, gidenIzler: undefined }),
        });
      }
    },
  };
}

export type Taslak<D extends object> = ReturnType<typeof taslakYap<D>>;

/** What the phone keeps. Of a record that the service has: nothing that the member hasn't touched. */
const kalani = <D extends object>({ kayitli, yazilan, gidenIzler }: Kalan<D>, yeniMi: boolean) => ({
  kayitli: yeniMi
    ? kayitli
    : Object.fromEntries(Object.keys(yazilan).map((ad) => [ad, kayitli[ad as keyof D]])),
  // What was taken away: JSON leaves out what is undefined.
  yazilan: Object.fromEntries(Object.entries(yazilan).map(([ad, deger]) => [ad, deger ?? null])),
  gidenIzler,
});

function yerYap<D extends object>(anahtar: string, yeniMi: boolean) {
  const taslaklar: Taslak<D>[] = [];
  let oturum = 0;
  const benimMi = () => sessionManager.getOturumSirasi() === oturum;
  const sakla = dbYazici(anahtar, () => {
    const dolular = taslaklar.map((taslak) => taslak.oku()).filter(({ degistiMi }) => degistiMi);
    return dolular.length > 0 && dolular.map((durum) => kalani(durum, yeniMi));
  });
  const ekle = (kalan?: Kalan<D>) => {
    const taslak = taslakYap(yeniMi, benimMi, kalan);
    taslak.dinle(sakla);
    taslaklar.push(taslak);
    return taslak;
  };
  const oku = async () => {
    const kalanlar = await dbGetItem<Kalan<D>[]>(anahtar);
    for (const { kayitli, yazilan, gidenIzler } of doluOgeler(kalanlar)) {
      if (!yazilan) continue;
      ekle({ kayitli: kayitli ?? {}, yazilan, gidenIzler: gidenIzler && doluOgeler(gidenIzler) });
    }
  };
  const okundu = oku();
  return async (acanOturum: number) => {
    await okundu;
    oturum = acanOturum;
    const acilirlar = taslaklar.filter((taslak) => !yeniMi || !taslak.oku().giden);
    return acilirlar.find((taslak) => taslak.oku().degistiMi) ?? acilirlar[0] ?? ekle();
  };
}

const yerler = new Map<string, (oturum: number) => Promise<unknown>>();

/**
 * What the signed-in member has under their hands in one place: the same for every view of it, and kept on the phone
 * until the service has it. Where each sending makes something new (`yeniMi`), what is under way leaves the place to
 * the next form, and comes back only if it fails.
 */
export async function taslakAc<D extends object>(yer: string, yeniMi = false) {
  const oturum = sessionManager.getOturumSirasi();
  const anahtar = `taslak-${yer}-${await taslakSahibi()}`;
  const ac = yerler.get(anahtar) ?? yerYap<D>(anahtar, yeniMi);
  yerler.set(anahtar, ac);
  return (await ac(oturum)) as Taslak<D>;
}
