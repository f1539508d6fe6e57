import { type YaziTaslagi, yaziTaslagi } from '../../../forms/yaziTaslagi';
import type { Sayi } from '../../../records/degerler';

export const mesajTaslagiAnahtari = (uyeId: Sayi | undefined, konusmaId: Sayi) =>
  `mesaj-${uyeId}-${konusmaId}`;

/** Puts a text before what was typed. */
export function oneAl(taslak: YaziTaslagi, yazi: string) {
  const sonra = taslak.oku();
  taslak.yaz(sonra ? `${yazi}\n${sonra}` : yazi);
}

/** Takes it away again, unless the member has changed it since. */
export function ondenAl(taslak: YaziTaslagi, yazi: string) {
  const simdi = taslak.oku();
  if (simdi === yazi || simdi.startsWith(`${yazi}\n`)) taslak.yaz(simdi.slice(yazi.length + 1));
}

/** The text that a link brings to a conversation; it may have brought it before. */
export function getirileniYaz(anahtar: string, yazi: string) {
  const taslak = yaziTaslagi(anahtar);
  if (yazi && !taslak.oku().includes(yazi)) oneAl(taslak, yazi);
}
