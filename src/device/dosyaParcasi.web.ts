/**
 * Adds a file to a form. A browser's FormData needs the content itself, not an address, so the uri
 * is read into a blob first.
 */
export type Dosya = { uri: string; name: string; type: string };

export async function dosyaEkle(govde: FormData, ad: string, { uri, name, type }: Dosya) {
  const icerik = await (await fetch(uri)).blob();
  govde.append(ad, new File([icerik], name, { type }));
}
