import { dbGetItem } from '../../../base/db';
import { dbYazici } from '../../../base/dbYazici';
import { doluOgeler } from '../../../base/doluOgeler';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { dosyaBoyu } from '../../../device/system/dosyaBoyu';
import { mesajYuklemesi } from '../../../media/queue/mesajYuklemeleri';
import type { Sayi } from '../../../records/degerler';
import type { Mesaj } from '../../../records/konusma';
import { store } from '../../../state/store';
import { zamanSimdiUnix } from '../../../ui/time/zamanSimdiUnix';
import { bosMesaj } from './bosMesaj';
import { geciciMesajEkle } from './geciciMesajlar';

const alanlar = [
  'id',
  'konusmaid',
  'turu',
  'resim',
  'video',
  'ses',
  'sesSaniye',
  'silindi',
  'tarihsaatTime',
  'cevapsizdenBeri',
] as const;
type Yoldaki = Pick<Mesaj, (typeof alanlar)[number]>;

/** For an upload that its member began before signing in anew. */
type Eskiden = {
  /** Shows its message where a thread is open already. */
  goster: (mesaj: Mesaj) => void;
  /** `mesaj`: the stored one, or nothing. */
  sonuclandi: (geciciId: string, mesaj?: object | null) => void;
};

const mesajlar = () => store.getState().genelCevap.konusmaGeciciMesajlar;
const dosyasi = ({ resim, video, ses }: Yoldaki) => ses || video?.video || resim || '';

const yoldakiler = (): Yoldaki[] =>
  (Object.values(mesajlar()).flat() as Mesaj[])
    .filter((mesaj) => mesaj.isGonderiliyor && dosyasi(mesaj))
    .map((mesaj) => Object.fromEntries(alanlar.map((ad) => [ad, mesaj[ad]])) as Yoldaki);

function koruyucuYap(uyeId: Sayi, eskiden: Eskiden) {
  const anahtar = `yoldakiMedya-${uyeId}`;
  /** From before this sign-in. */
  let eskiler: Yoldaki[] = [];
  let sira = 0;
  let birak: (() => void) | undefined;

  const hepsi = () => (birak ? [...eskiler, ...yoldakiler()] : eskiler);
  const sakla = dbYazici(anahtar, () => {
    const liste = hepsi();
    return liste.length > 0 && liste;
  });
  const unut = (giden: Yoldaki) => {
    eskiler = eskiler.filter((eski) => eski !== giden);
    sakla();
  };
  const okundu = dbGetItem<Yoldaki[]>(anahtar).then((liste) => {
    eskiler = [...doluOgeler(liste).filter((eski) => metni(dosyasi(eski))), ...eskiler];
  });

  /** Shows as on its way what still is. */
  const geriVer = async (eski: Yoldaki, buOturum: number) => {
    const yukleme = mesajYuklemesi(eski.id);
    const varMi = (await dosyaBoyu(dosyasi(eski))) > 0;
    if (buOturum !== sira) return;
    if (yukleme || varMi) {
      const mesaj: Mesaj = {
        ...bosMesaj(),
        ...eski,
        isGonderiliyor: true,
        silindi: yukleme ? 0 : 1,
        // The service may have what was on its way when the app ended.
        ...(!yukleme && !nu(eski.silindi) && { cevapsizdenBeri: zamanSimdiUnix() }),
      };
      geciciMesajEkle(mesaj);
      if (yukleme) eskiden.goster(mesaj);
    }
    unut(eski);
    const gelen = await yukleme;
    if (yukleme && buOturum === sira) eskiden.sonuclandi(`${eski.id}`, gelen);
  };
  return {
    async basla() {
      const buOturum = ++sira;
      await okundu;
      if (buOturum !== sira) return;
      let son: unknown;
      const izle = () => {
        if (son === mesajlar()) return;
        son = mesajlar();
        sakla();
      };
      birak = store.subscribe(izle);
      izle();
      for (const eski of eskiler) void geriVer(eski, buOturum);
    },
    bitir() {
      sira++;
      eskiler = hepsi();
      birak?.();
      birak = undefined;
      // The uploads go on.
      for (const eski of eskiler) {
        void mesajYuklemesi(eski.id)?.then((mesaj) => mesaj && unut(eski));
      }
    },
  };
}

const koruyucular = new Map<string, ReturnType<typeof koruyucuYap>>();

/**
 * A phone may end the app in the middle of an upload, and the member may sign out. The photos, videos and recordings
 * that did not arrive count as not sent when the member is back, as far as the phone still has them.
 */
export function yoldakiMedyayiKoru(uyeId: Sayi, eskiden: Eskiden) {
  const koruyucu = koruyucular.get(`${uyeId}`) ?? koruyucuYap(uyeId, eskiden);
  koruyucular.set(`${uyeId}`, koruyucu);
  void koruyucu.basla();
  return koruyucu.bitir;
}
