export type Dosya = { uri: string; name: string; type: string };

export async function dosyaEkle(govde: FormData, ad: string, { uri, name, type }: Dosya) {
  // A browser would send the page itself.
  if (!uri) throw new TypeError('There is no file');
  const icerik = await (await fetch(uri)).blob();
  // Some pickers give the content itself as the address, which names nothing.
  const dosyaAdi = uri.startsWith('data:') ? type.replace('/', '.') : name;
  govde.append(ad, new File([icerik], dosyaAdi, { type }));
}
