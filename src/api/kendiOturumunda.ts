import { IptalHatasi } from './httpIstek';

type Gonder<T> = () => Promise<T>;

/**
 * Sends what a view asks for under the view's own sign-in, never under the next one. A late answer is told all the
 * same: the member's drafts and uploads must know what has arrived.
 */
export async function kendiOturumunda<T>(suruyorMu: () => boolean, gonder: Gonder<T>): Promise<T> {
  if (!suruyorMu()) throw new IptalHatasi('iptal');
  return gonder();
}

/** The same for a reading: what comes after its sign-in has ended is no answer. */
export async function kendiOturumundaOku<T>(
  suruyorMu: () => boolean,
  gonder: Gonder<T>,
): Promise<T> {
  const cevap = await kendiOturumunda(suruyorMu, gonder);
  if (!suruyorMu()) throw new IptalHatasi('iptal');
  return cevap;
}
