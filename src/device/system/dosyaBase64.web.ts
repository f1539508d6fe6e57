/**
 * Fetches an address and gives its content as base64.
 */
export async function dosyaBase64(adres: string): Promise<string> {
  const dosya = await (await fetch(adres)).blob();
  const okuyucu = new FileReader();
  await new Promise((bitti) => {
    okuyucu.onloadend = bitti;
    okuyucu.readAsDataURL(dosya);
  });
  // Drops the data URL's prefix: 'data:audio/webm;base64,AAAA' becomes 'AAAA'.
  return String(okuyucu.result).replace(/^.*,/, '');
}
