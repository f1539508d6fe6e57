import type { Sayi } from '../../records/degerler';

const gelenler = new Map<string, Promise<unknown>>();

/** `gelen`: the stored message, or nothing. */
export const mesajYukleniyor = (geciciId: string, gelen: Promise<unknown>) =>
  void gelenler.set(geciciId, gelen);

/** Whether the service has stored the message, once its upload has ended; false for one that this run did not send. */
export const mesajUlastiMi = async (geciciId: Sayi) => !!(await gelenler.get(String(geciciId)));
