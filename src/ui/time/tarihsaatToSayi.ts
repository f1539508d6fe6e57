import dayjs from 'dayjs';

/** Unix seconds, a date text, or a date as a document database exports it. */
export type ZamanDegeri = number | string | { $date?: { $numberLong?: string } } | null | undefined;

export function tarihsaatToSayi({ tarihSaat }: { tarihSaat?: ZamanDegeri }): number | undefined {
  if (typeof tarihSaat === 'number') return tarihSaat;
  if (typeof tarihSaat === 'string') {
    if (!tarihSaat || /^0000-00-00( 00:00:00)?$/.test(tarihSaat)) return undefined;
    const tarih = dayjs(tarihSaat);
    return tarih.isValid() ? tarih.unix() : undefined;
  }
  const ms = tarihSaat?.$date?.$numberLong;
  return ms ? Math.floor(Number(ms) / 1000) || undefined : undefined;
}
