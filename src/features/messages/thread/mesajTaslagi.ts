import { type YaziTaslagi, yaziTaslagi } from '../../../forms/yaziTaslagi';
import type { Sayi } from '../../../records/degerler';

export const mesajTaslagiAnahtari = (uyeId: Sayi | undefined, konusmaId: Sayi) =>
  `mesaj-${uyeId}-${konusmaId}`;

/** Puts a text before what was typed, and after `oncekiler`, which were put there before. Gives both. */
export function oneAl(taslak: YaziTaslagi, yazi: string, oncekiler = '') {
  const simdi = taslak.oku();
  const duruyorMu = !!oncekiler && `${simdi}\n`.startsWith(`${oncekiler}\n`);
  const sonra = duruyorMu ? simdi.slice(oncekiler.length + 1) : simdi;
  const one = duruyorMu ? `${oncekiler}\n${yazi}` : yazi;
  taslak.yaz(sonra ? `${one}\n${sonra}` : one);
  return one;
}

/** What is left of a text without another one that was put into it, unless the member has changed that since. */
export const onsuz = (metin: string, yazi: string) =>
  `\n${metin}\n`.replace(`\n${yazi}\n`, () => '\n').slice(1, -1);

/** The text that a link brings to a conversation; it may have brought it before. */
export function getirileniYaz(anahtar: string, yazi: string) {
  const taslak = yaziTaslagi(anahtar);
  if (yazi && !taslak.oku().includes(yazi)) oneAl(taslak, yazi);
}
