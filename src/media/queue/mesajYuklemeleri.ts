import type { Sayi } from '../../records/degerler';

type Gelen = Promise<object | null | undefined>;
const gelenler = new Map<string, Gelen>();

/** `gelen`: the stored message, or nothing. */
export const mesajYukleniyor = (geciciId: string, gelen: Gelen) =>
  void gelenler.set(geciciId, gelen);

/** What becomes of a message's upload; nothing for one that this run did not send. */
export const mesajYuklemesi = (geciciId: Sayi) => gelenler.get(String(geciciId));
