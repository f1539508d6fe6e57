export type Dosya = { uri: string; name: string; type: string };

/** A file of the phone in a multipart body: the client reads it from its address. */
export async function dosyaEkle(govde: FormData, ad: string, dosya: Dosya) {
  govde.append(ad, dosya as unknown as Blob);
}
