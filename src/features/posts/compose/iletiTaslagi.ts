import type { Konu } from '../../../api/kayit/konu';
import { dbGetItem, dbRemoveItem, dbSetItem } from '../../../base/db';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import type { FormOzuTaslagi } from '../../../forms/fields/useFormOzuTaslagi';
import { taslakSahibi } from '../../../forms/taslakSahibi';

/** The post that was being written when its page was left. */
export type IletiTaslagi = {
  baslik: string;
  ileti: string;
  konuId: string;
  konu?: Konu | null;
};

// Writes and the removal keep the order that they were asked in.
let sonIslem: Promise<unknown> = Promise.resolve();

/** Where a member's new post is kept. Nobody else who uses the phone sees it. */
export function iletiTaslagiAc() {
  const anahtar = taslakSahibi().then((uyeId) => `iletiPaylasCachesi-${uyeId}`);
  return {
    async oku(): Promise<IletiTaslagi | undefined> {
      await sonIslem;
      const saklanan = await dbGetItem<Partial<IletiTaslagi>>(await anahtar);
      if (!saklanan) return undefined;
      const konu = nu(saklanan.konu?.id) ? saklanan.konu : undefined;
      return {
        baslik: metni(saklanan.baslik),
        ileti: metni(saklanan.ileti),
        konuId: metni(konu?.id),
        konu,
      };
    },
    yaz(taslak: IletiTaslagi) {
      if (!taslak.baslik && !taslak.ileti && !taslak.konuId && !taslak.konu) return;
      sonIslem = sonIslem.then(async () => dbSetItem(await anahtar, taslak));
    },
    sil() {
      sonIslem = sonIslem.then(async () => dbRemoveItem(await anahtar));
    },
  };
}

/** What is kept of a post while it is written, and of one that is edited. */
export type IletiTaslaklari = {
  yeni: ReturnType<typeof iletiTaslagiAc>;
  duzenleme: FormOzuTaslagi<'baslik' | 'ileti'>;
};
