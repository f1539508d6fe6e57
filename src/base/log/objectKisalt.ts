const IC_SINIR = 6;

/** A shortened copy of a record, for a line of the log. */
export function objectKisalt(deger: unknown, sinir = IC_SINIR): unknown {
  if (!deger || typeof deger !== 'object') return deger;
  const alanlar = Object.entries(deger);
  if (!alanlar.length) return deger;
  const kisa = Object.fromEntries(
    alanlar.slice(0, sinir).map(([ad, alan]) => [ad, objectKisalt(alan)]),
  );
  const atilan = alanlar.length - Math.min(sinir, alanlar.length);
  return atilan ? { ...kisa, KisaltmaMesaj: `${atilan} satır kısaltıldı` } : kisa;
}
