import type { Sayi } from '../../../api/kayit/degerler';
import type { Konu } from '../../../api/kayit/konu';
import { dbGetItem, dbRemoveItem, dbSetItem } from '../../../base/db';
import { nu } from '../../../base/nu';

/** The post that was being written when its page was left. */
export type IletiTaslagi = {
  baslik: string;
  ileti: string;
  konuId: string;
  konu?: Konu | null;
};

/** Each member of the phone has one. */
const anahtari = (uyeId: Sayi) => `iletiPaylasCachesi${uyeId}`;
// Writes and the removal keep the order that they were asked in.
let sonIslem: Promise<unknown> = Promise.resolve();

const metin = (deger: unknown) =>
  typeof deger === 'string' || typeof deger === 'number' ? String(deger) : '';

export const iletiTaslagi = {
  async oku(uyeId: Sayi): Promise<IletiTaslagi | undefined> {
    await sonIslem;
    const saklanan = await dbGetItem<Partial<IletiTaslagi>>(anahtari(uyeId));
    if (!saklanan) return undefined;
    const konu = nu(saklanan.konu?.id) ? saklanan.konu : undefined;
    return {
      baslik: metin(saklanan.baslik),
      ileti: metin(saklanan.ileti),
      konuId: metin(konu?.id),
      konu,
    };
  },
  yaz(uyeId: Sayi, taslak: IletiTaslagi) {
    if (!taslak.baslik && !taslak.ileti && !taslak.konuId && !taslak.konu) return;
    sonIslem = sonIslem.then(() => dbSetItem(anahtari(uyeId), taslak));
  },
  sil(uyeId: Sayi) {
    sonIslem = sonIslem.then(() => dbRemoveItem(anahtari(uyeId)));
  },
};
