/** Which surroundings a class string reads. The tests are loose: "text-center" reads the theme too. */
const belirle = (classlar: string) => ({
  bp: /sm|md|lg|xl|xs/.test(classlar),
  tema: /bg-|text|border-|svg/.test(classlar),
  orta: /orta-width|h-kapak-resmi/.test(classlar),
  kenar: classlar.includes('safe'),
  genislik: classlar.includes('vw'),
  yukseklik: classlar.includes('vh'),
});

const SINIR = 1000;
const bilinenler = new Map<string, ReturnType<typeof belirle>>();

export function okunanOrtam(classlar: string) {
  const bilinen = bilinenler.get(classlar);
  if (bilinen) return bilinen;
  if (bilinenler.size >= SINIR) bilinenler.clear();
  const yeni = belirle(classlar);
  bilinenler.set(classlar, yeni);
  return yeni;
}
