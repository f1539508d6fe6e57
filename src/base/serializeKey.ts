/** A form-encoded body; missing values travel as the words "undefined" and "null". */
export const serializeKey = (alanlar?: object | null): string =>
  Object.entries(alanlar ?? {})
    .map(([ad, deger]) => `${encodeURIComponent(ad)}=${encodeURIComponent(String(deger))}`)
    .join('&');
