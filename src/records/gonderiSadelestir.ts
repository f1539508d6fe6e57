const listeAlanlari = new Set([
  'yorum',
  'ustYaziTuru',
  'ustYaziUye',
  'ustYazi',
  'yer',
  'ustIdFarkliMi',
  'ustId',
  'sabit',
  'eskiId',
  'kaynak',
]);

/** A post without what only describes its place in the list that it came from. */
export function gonderiSadelestir<T>(gonderi: T): T {
  if (!(gonderi as { id?: unknown } | undefined)?.id) return gonderi;
  const alanlar = Object.entries(gonderi as object).filter(([alan]) => !listeAlanlari.has(alan));
  return Object.fromEntries(alanlar) as T;
}
