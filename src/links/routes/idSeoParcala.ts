const tamSayi = (deger: unknown) => Math.floor(Number(deger)) || 0;

/** The number in a slug id such as "roman--12". */
export function idSeoParcala(deger: unknown): number {
  if (!deger) return 0;
  const sayi = tamSayi(deger);
  if (sayi) return sayi;
  if (typeof deger !== 'string') return 0;
  const [seo, id] = deger.split('--');
  return seo && id ? tamSayi(id) : 0;
}
