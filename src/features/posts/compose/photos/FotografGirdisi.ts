import type { Sayi } from '../../../../records/degerler';

/** One photo of a post that is being written. */
export type FotografGirdisi = {
  geciciId: string;
  /** The service's id, once the photo is there. */
  id?: Sayi;
  /** The file on the phone. */
  uri: string;
  /** Its address at the service. */
  url?: string;
  yukleniyor?: boolean;
  hata?: boolean;
  /** Removed by the member; it still counts towards the limit. */
  silinme?: boolean;
};

let sonGeciciId = 0;
export const girdiYap = (uri: string): FotografGirdisi => ({
  geciciId: String(++sonGeciciId),
  uri,
});
