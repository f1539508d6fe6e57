import { nu } from '../../base/nu';
import type { ApiCevabi } from '../../records/ApiCevabi';
import type { Okur } from '../../records/okur';

type Cevap = ApiCevabi & Record<string, unknown>;

export const ISTEK_GONDERILDI = '3';
const TAKIP_EDIYOR = '2';
/** The member follows the reader, or has asked to. */
export const takipteMi = (takipDurumu: unknown) =>
  [TAKIP_EDIYOR, ISTEK_GONDERILDI].includes(String(takipDurumu));

const okuru = ({ degisenOkur, okur }: Cevap) => (degisenOkur ?? okur) as Partial<Okur> | undefined;

/** Whether the reader in a reply is followed; undefined when it doesn't say. */
export function cevaptakiTakip(cevap: Cevap) {
  const { turu, takipDurumu } = okuru(cevap)?.takipButon ?? {};
  return turu === 'takip' && takipDurumu ? takipteMi(takipDurumu) : undefined;
}

/** The same for the block. */
export function cevaptakiEngel(cevap: Cevap) {
  const engelledimMi = okuru(cevap)?.engelledimMi;
  return engelledimMi == null ? undefined : !!nu(engelledimMi);
}
