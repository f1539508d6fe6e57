import { shallowEqual } from 'react-redux';
import { createStateBox } from '../../../base/createStateBox';
import { dbYazici } from '../../../base/dbYazici';
import { doluOgeler } from '../../../base/doluOgeler';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { siraYap } from '../../../base/siraYap';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { HikayeBolumOzet, HikayemItem } from '../../../records/hikaye';
import {
  ayniMetinlerMi,
  type BolumMetinleri,
  bosMu,
  type KalanBolum,
  kalaniKat,
  uzaklik,
} from './bolumMetinleri';

export const KAYIT_BEKLEMESI = 1200;
/** While somebody writes without a pause, the phone keeps a copy this often: its store is slow with long texts. */
const SAKLAMA_ARALIGI = 3000;
/** After so long without a word from the service, the writer may have gone on with another phone. */
const UZUN_ARA = 20_000;
/** An open editor tries again by itself. */
export const TEKRAR_ARASI = 15_000;

export type BolumIstegi = BolumMetinleri & { id: string; hikayeId: string; isTaslak?: 1 };
export type BolumCevabi = ApiCevabi & {
  item?: Partial<HikayeBolumOzet> | null;
  hikayemItem?: HikayemItem | null;
};

export type BolumDurumu = {
  /** Empty until the service has the chapter. */
  id: string;
  metinler: BolumMetinleri;
  /** The last texts that the service has confirmed. */
  kayitli: BolumMetinleri;
  yayindaMi: boolean;
  giden?: 'taslak' | 'guncelleme' | 'yayin';
  sonHataMi: boolean;
  /** What the service has said against it. */
  red: string;
  /** Another phone has deleted it. */
  silindiMi: boolean;
  /** Rises when words of another phone have come in. */
  surum: number;
  hikaye?: HikayemItem;
  bolum?: Partial<HikayeBolumOzet>;
};

/** A chapter as the service has it, with its story. */
export type GelenBolum = Pick<BolumDurumu, 'kayitli' | 'yayindaMi' | 'hikaye'>;

/** What is sent and read of one story's chapters goes one after the other, whichever editor asks. */
export const bolumSirasi = siraYap();

/** Whether there are words that the service may not have. */
export const eksikMi = ({ id, metinler, kayitli, sonHataMi }: BolumDurumu) =>
  (!!id || !bosMu(metinler)) && (sonHataMi || !ayniMetinlerMi(metinler, kayitli));

/** What the editor draws: the same record while its writer types. */
const gorunenYap = ({ metinler, kayitli, ...durum }: BolumDurumu) => ({
  ...durum,
  eksik: eksikMi({ ...durum, metinler, kayitli }),
});
export type BolumGorunumu = ReturnType<typeof gorunenYap>;

type Istek = {
  hikayeId: string;
  /** Where the phone keeps the words that the service doesn't have yet. */
  anahtar: (id: string) => string;
  ilk: Pick<BolumDurumu, 'id' | 'metinler' | 'kayitli' | 'yayindaMi' | 'hikaye' | 'bolum'> &
    Pick<KalanBolum, 'cevapsiz'>;
  /** `sessiz`: the writer has pressed nothing. */
  gonder: (istek: BolumIstegi, sessiz: boolean) => Promise<BolumCevabi>;
  /** Without an id, the story alone. */
  oku: (id: string, sessiz?: boolean) => Promise<GelenBolum | Pick<BolumDurumu, 'red'>>;
};

/** A chapter under its writer's hands. It outlives its editors: what was typed last may still wait for the save before it. */
export function bolumKaydiYap({ hikayeId, anahtar, ilk, gonder, oku: cek }: Istek) {
  const kutu = createStateBox<BolumDurumu>('bolum', {
    ...ilk,
    sonHataMi: false,
    red: '',
    silindiMi: false,
    surum: 0,
  });
  const degistir = (yeni: Partial<BolumDurumu>) => kutu.update((eski) => ({ ...eski, ...yeni }));
  const gorunen = createStateBox('bolumGorunumu', gorunenYap(kutu.get()), { equals: shallowEqual });
  kutu.subscribe((durum) => gorunen.set(gorunenYap(durum)));
  const oku = async (id: string, sessiz?: boolean) => {
    const gelen = await cek(id, sessiz);
    if (!('red' in gelen)) return gelen;
    degistir(gelen);
  };
  let { cevapsiz } = ilk;
  let vazgecildiMi = false;
  let editorler = 0;
  // When the service last gave or took the chapter.
  let sonHaber = Date.now();

  const yaziciYap = (id: string) =>
    dbYazici(anahtar(id), () => {
      const durum = kutu.get();
      return (
        durum.id === id &&
        !vazgecildiMi &&
        eksikMi(durum) && { metinler: durum.metinler, temel: durum.kayitli, cevapsiz }
      );
    });
  let yaz = yaziciYap(ilk.id);
  let saklama: ReturnType<typeof setTimeout> | undefined;
  const sakla = () => {
    clearTimeout(saklama);
    saklama = undefined;
    yaz();
  };

  const idDegisti = (id: string) => {
    // The words had waited as those of a new chapter.
    yaz();
    yaz = yaziciYap(id);
  };
  /** A new chapter whose first save was not answered may stand at the service all the same. False: nobody can tell. */
  const yeniyiBul = async (giden: BolumMetinleri) => {
    const okunan = await oku('');
    const bolum = doluOgeler(okunan?.hikaye?.bolumler).reduce<Partial<HikayeBolumOzet>>(
      (son, biri) => (nu(biri.id) > nu(son.id) ? biri : son),
      {},
    );
    const id = metni(bolum.id);
    const gelen = id ? await oku(id) : okunan;
    if (id && gelen && !uzaklik(giden, gelen.kayitli)) {
      degistir({ id, bolum });
      idDegisti(id);
    }
    return !!gelen;
  };

  /** A refusal does not say why: the story tells whether the chapter is still there. */
  const silinmeyeBak = async () => {
    const { id } = kutu.get();
    const bolumler = id && (await oku(''))?.hikaye?.bolumler;
    if (bolumler)
      degistir({ silindiMi: doluOgeler(bolumler).every((biri) => metni(biri.id) !== id) });
  };

  const istekGonder = async (giden: 'taslak' | 'guncelleme', sessiz = false) => {
    const { id, metinler } = kutu.get();
    // Until the service answers, it may have them.
    cevapsiz = metinler;
    degistir({ giden });
    sakla();
    const taslak = giden === 'taslak' ? ({ isTaslak: 1 } as const) : {};
    const cevap = await gonder({ id, hikayeId, ...metinler, ...taslak }, sessiz);
    const { hata, hataMesaji, item, hikayemItem } = cevap;
    if (!cevap.cevapsiz) cevapsiz = undefined;
    if (!hata) sonHaber = Date.now();
    const yeniId = nu(item?.id) ? metni(item?.id) : id;
    degistir({
      giden: undefined,
      sonHataMi: !!hata,
      red: cevapsiz ? '' : metni(hataMesaji),
      ...(!hata && { id: yeniId, kayitli: metinler, silindiMi: false }),
      // The answer to its publishing may have been lost.
      ...(nu(item?.isYayin) && { yayindaMi: true }),
      ...(hikayemItem && { hikaye: hikayemItem }),
      ...(item && { bolum: item }),
    });
    if (yeniId !== id && !hata) idDegisti(yeniId);
    sakla();
    if (hata && !cevapsiz) await silinmeyeBak();
    return !hata;
  };

  /** Takes in what was written on another phone. Words that the service lacks join it. False: nothing came. */
  const oradakiniAl = async (sessiz = true) => {
    if (cevapsiz && !kutu.get().id && !(await yeniyiBul(cevapsiz))) return false;
    const { id } = kutu.get();
    const gelen = id ? await oku(id, sessiz) : undefined;
    if (id && !gelen) {
      await silinmeyeBak();
      return false;
    }
    if (gelen?.kayitli.metinHtml) {
      const { metinler, kayitli: temel, hikaye, surum } = kutu.get();
      const birlesen = kalaniKat({ metinler, temel, cevapsiz }, gelen.kayitli);
      degistir({
        ...birlesen,
        surum: ayniMetinlerMi(birlesen.metinler, metinler) ? surum : surum + 1,
        yayindaMi: gelen.yayindaMi,
        hikaye: gelen.hikaye ?? hikaye,
      });
    }
    cevapsiz = undefined;
    sonHaber = Date.now();
    return true;
  };
  const eksigiKaydet = async (sessiz: boolean) => {
    const eksikVarMi = () => !kutu.get().yayindaMi && eksikMi(kutu.get());
    const sorulsunMu = !!cevapsiz || Date.now() - sonHaber > UZUN_ARA;
    if (eksikVarMi() && sorulsunMu && !(await oradakiniAl(sessiz))) {
      degistir({ sonHataMi: true });
      return false;
    }
    return !eksikVarMi() || istekGonder('taslak', sessiz);
  };

  let bekleyen: ReturnType<typeof setTimeout> | undefined;
  /** Saves a draft's newest words now. True when the service has them all. */
  const kaydet = ({ istendiMi = false } = {}) => {
    clearTimeout(bekleyen);
    bekleyen = undefined;
    return bolumSirasi(hikayeId, async () => {
      const oldu = await eksigiKaydet(!istendiMi);
      if (!oldu && editorler) bekleyen ??= setTimeout(kaydet, TEKRAR_ARASI);
      return oldu;
    });
  };

  const kayit = {
    hikayeId,
    get: kutu.get,
    gorunen,
    kaydet,
    sakla,
    yaz(yeni: Partial<BolumMetinleri>) {
      const { metinler, yayindaMi } = kutu.get();
      const sonraki = { ...metinler, ...yeni };
      if (ayniMetinlerMi(sonraki, metinler)) return;
      vazgecildiMi = false;
      degistir({ metinler: sonraki });
      saklama ??= setTimeout(sakla, SAKLAMA_ARALIGI);
      clearTimeout(bekleyen);
      if (!yayindaMi) bekleyen = setTimeout(kaydet, KAYIT_BEKLEMESI);
    },
    /**
     * Saves a published chapter. True when nothing was typed since. What another phone has updated joins the text
     * first, and is published only once its writer has seen it here.
     */
    guncelle: () =>
      bolumSirasi(hikayeId, async () => {
        const { surum } = kutu.get();
        degistir({ giden: 'guncelleme' });
        const sonHataMi = !(await oradakiniAl(false));
        if (sonHataMi || kutu.get().surum !== surum) {
          degistir({ giden: undefined, sonHataMi });
          return false;
        }
        const { metinler } = kutu.get();
        return (await istekGonder('guncelleme')) && ayniMetinlerMi(metinler, kutu.get().metinler);
      }),
    /** Publishes a draft once its last words are saved, and not if they can't be. */
    yayinla: (istek: () => Promise<BolumCevabi>) =>
      bolumSirasi(hikayeId, async (): Promise<BolumCevabi> => {
        if (!(await eksigiKaydet(false))) return { hata: 1 };
        degistir({ giden: 'yayin' });
        const cevap = await istek();
        // Readers may have it, and see no half sentences: nothing is saved until that is known.
        if (cevap.cevapsiz) void kayit.tazele();
        degistir({ giden: undefined, ...(!cevap.hata && { yayindaMi: true }) });
        return cevap;
      }),
    tazele: () =>
      bolumSirasi(hikayeId, () => {
        // Should it fail, the next save asks first.
        sonHaber = 0;
        return oradakiniAl();
      }),
    /** The writer was asked, and leaves the changes of a published chapter behind. */
    vazgec() {
      const { yayindaMi, kayitli, giden } = kutu.get();
      vazgecildiMi = yayindaMi;
      if (yayindaMi && !giden) degistir({ metinler: kayitli, sonHataMi: false });
    },
    /** An editor shows it; what it has read may be newer. What comes back is for its end. */
    ac(yayindaMi = kutu.get().yayindaMi) {
      if (yayindaMi !== kutu.get().yayindaMi) degistir({ yayindaMi });
      editorler++;
      acikKayitlar.add(kayit);
      return () => {
        editorler--;
        if (!editorler) acikKayitlar.delete(kayit);
        sakla();
        void kaydet();
      };
    },
  };
  return kayit;
}

export type BolumKaydi = ReturnType<typeof bolumKaydiYap>;
const acikKayitlar = new Set<BolumKaydi>();

/** The chapter that another editor holds already: two records of it would overwrite each other. */
export const acikBolumKaydi = (hikayeId: string, id: string) =>
  [...acikKayitlar].find((kayit) => !!id && kayit.hikayeId === hikayeId && kayit.get().id === id);
