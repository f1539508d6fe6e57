import type { ApiCevabi } from '../records/ApiCevabi';

/** What a reader is told of a reply. Callers answer the kinds that come without a text, such as a question for a captcha. */
export const redMetni = ({ hata, hataTuru, hataMesaji }: ApiCevabi<unknown>, genel: string) =>
  hataMesaji || (hata && !hataTuru ? genel : undefined);
