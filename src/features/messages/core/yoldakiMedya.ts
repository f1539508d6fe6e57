import type { Sayi } from '../../../api/kayit/degerler';
import type { Mesaj } from '../../../api/kayit/konusma';
import { dbGetItem, dbRemoveItem } from '../../../base/db';
import { dbYazici } from '../../../base/dbYazici';
import { doluOgeler } from '../../../base/doluOgeler';
import { dosyaVarMi } from '../../../device/dosyaVarMi';
import { konusmaGeciciMesajlarEkle } from '../../../state/genelSlice';
import { store } from '../../../state/store';
import { bosMesaj } from './bosMesaj';

type Yoldaki = Pick<Mesaj, 'id' | 'konusmaid' | 'turu' | 'resim' | 'video' | 'ses' | 'sesSaniye'>;

const mesajlar = () => store.getState().genelCevap.konusmaGeciciMesajlar;
const dosyasi = ({ resim, video, ses }: Yoldaki) => ses || video?.video || resim || '';

const yoldakiler = (): Yoldaki[] =>
  (Object.values(mesajlar()).flat() as Mesaj[])
    .filter((mesaj) => mesaj.isGonderiliyor && dosyasi(mesaj))
    .map(({ id, konusmaid, turu, resim, video, ses, sesSaniye }) => ({
      id,
      konusmaid,
      turu,
      resim,
      video,
      ses,
      sesSaniye,
    }));

/**
 * A phone may end the app in the middle of an upload. The photos, videos and recordings that were on their way count as
 * not sent in its next run, as far as the phone still has them.
 */
export function yoldakiMedyayiKoru(uyeId: Sayi) {
  const anahtar = `yoldakiMedya-${uyeId}`;
  const sakla = dbYazici(anahtar, () => {
    const liste = yoldakiler();
    return liste.length > 0 && liste;
  });
  let birak: (() => void) | undefined;
  let bittiMi = false;
  const basla = async () => {
    const kalanlar = doluOgeler(await dbGetItem<Yoldaki[]>(anahtar));
    const varlar = await Promise.all(kalanlar.map((kalan) => dosyaVarMi(dosyasi(kalan))));
    if (bittiMi) return;
    for (const [sira, kalan] of kalanlar.entries()) {
      if (!varlar[sira]) continue;
      const mesaj = { ...bosMesaj(), ...kalan, isGonderiliyor: true, silindi: 1 };
      store.dispatch(konusmaGeciciMesajlarEkle({ konusmaId: kalan.konusmaid, mesaj }));
    }
    let son: unknown;
    const izle = () => {
      if (son === mesajlar()) return;
      son = mesajlar();
      sakla();
    };
    birak = store.subscribe(izle);
    izle();
  };
  void basla();
  return () => {
    bittiMi = true;
    birak?.();
    // The uploads go on, but nobody will hear how they end.
    void dbRemoveItem(anahtar);
  };
}
