import { dbGetItem } from '../../base/db';
import { dbYazici } from '../../base/dbYazici';
import type { AramaIcerigi } from '../search/AramaItem';
import type { Veriler } from './formV2Sutun';

/** One column that differs from what the form began with; a picker's also holds what its chips show. */
type Alan = { deger: string; secili?: AramaIcerigi[] };
type Alanlar = Record<string, Alan>;

const alanMi = (alan: unknown): alan is Alan =>
  typeof alan === 'object' && typeof (alan as Alan | null)?.deger === 'string';

const cipi = ({ id, adi, baslik, resim }: AramaIcerigi): AramaIcerigi => ({
  id,
  adi,
  baslik,
  resim,
});

/** What was filled into a form and not saved yet. It is kept on the phone until it is. */
export async function formTaslagiAc(anahtar: string) {
  const kayit = await dbGetItem<Alanlar>(anahtar);
  let alanlar: Alanlar = Object.fromEntries(
    Object.entries(kayit ?? {}).filter(([, alan]) => alanMi(alan)),
  );
  const ilkler = new Map<string, string>();
  const sakla = dbYazici(anahtar, () => (Object.keys(alanlar).length ? alanlar : ''));
  return {
    doluMu: Object.keys(alanlar).length > 0,
    alanlar: () => alanlar,
    /** Notes what the form begins with, before the draft is laid over it. */
    basla(veriler: Veriler) {
      ilkler.clear();
      for (const [ad, deger] of Object.entries(veriler)) ilkler.set(ad, String(deger ?? ''));
    },
    yaz(ad: string, deger: string, secililer?: AramaIcerigi[]) {
      // A picker tells its ids when it is drawn, in an order of its own.
      const ilkMi = !!secililer && !alanlar[ad] && !ilkler.has(`${ad}-secili`);
      if (secililer) ilkler.set(`${ad}-secili`, '');
      if (ilkMi) ilkler.set(ad, deger);
      const { [ad]: eski, ...kalan } = alanlar;
      if (eski?.deger === deger) return;
      const yeni = secililer ? { deger, secili: secililer.map(cipi) } : { deger };
      alanlar = deger === (ilkler.get(ad) ?? '') ? kalan : { ...kalan, [ad]: yeni };
      sakla();
    },
    /** After a save, or when the reader starts over. */
    sil() {
      alanlar = {};
      sakla();
    },
  };
}

export type FormTaslagi = Awaited<ReturnType<typeof formTaslagiAc>>;
