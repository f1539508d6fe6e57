const haberler = ['load', 'expire', 'error', 'verify'] as const;
type Haber = (typeof haberler)[number];
export type CaptchaIslemleri = Partial<Record<Haber, (deger?: unknown) => void>>;

/** Hands a message of the captcha's page to whom it concerns. Other texts say nothing. */
export function captchaMesajiniIsle(metin: string, islemler: CaptchaIslemleri) {
  let mesaj: unknown;
  try {
    mesaj = JSON.parse(metin);
  } catch {
    console.warn('The captcha page sent no JSON');
    return;
  }
  if (typeof mesaj !== 'object' || !mesaj) return;
  for (const haber of haberler) {
    const degerler = (mesaj as Record<string, unknown>)[haber];
    if (Array.isArray(degerler)) islemler[haber]?.(degerler[0]);
  }
}
