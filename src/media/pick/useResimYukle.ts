import { useMemo, useRef } from 'react';
import { useResimPost } from '../../api/useResimPost';
import { gidenIslem, gidenVarMi } from '../../base/gidenIslem';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { medyaSecici } from '../../device/picture/medyaSecici';
import { useCeviri } from '../../lang/useCeviri';
import type { ApiCevabi } from '../../records/ApiCevabi';
import type { Sayi } from '../../records/degerler';
import { useMesajHata } from '../../state/message/useMesaj';
import { modalDelayAlert } from '../../ui/message/modalDelayAlert';
import { useKamera } from './useKamera';

/** The kind of record that a picture belongs to. */
export type ResimTablosu =
  'gonderiler' | 'kitaplar' | 'yazarlar' | 'konular' | 'hikayeler' | 'uyeler' | 'mesajlar';

type Sonuc<E> = { sonuclar: ApiCevabi; ekData: E | undefined };

export type ResimYukleSecenekleri<E = unknown> = {
  tablo: ResimTablosu | (string & {});
  id: Sayi;
  /** Which picture of the record: of a member, 0 is the portrait and 1 the cover. */
  sayi?: Sayi;
  /** A picture was picked; what this returns reaches the callbacks below as `ekData`. */
  onResimSecildi?: (resim: { uri: string }) => E;
  onApiBasarili?: (sonuc: Sonuc<E>) => void;
  onApiBasarisiz?: (sonuc: Sonuc<E>) => void;
  onApiSonuclandi?: (sonuc: Sonuc<E>) => void;
  nativeEdit?: boolean;
  nativeEditAspect?: [number, number];
  /** Only pick: the caller uploads by itself. */
  blockUploadApi?: boolean;
  disabled?: boolean;
};

/** Names an upload while it is under way; its value is the address of the picked file. */
export const resimYuklemesi = (tablo: string, id: Sayi, sayi: Sayi) =>
  `resimYukle ${tablo} ${id} ${sayi}`;

const sheetKapansin = () => new Promise((bitti) => setTimeout(bitti, modalDelayAlert));

/** Takes or chooses one photo and makes it the picture of a record. */
export function useResimYukle<E = unknown>({
  tablo,
  id,
  sayi = 0,
  onResimSecildi,
  onApiBasarili,
  onApiBasarisiz,
  onApiSonuclandi,
  nativeEdit = false,
  nativeEditAspect,
  blockUploadApi = false,
  disabled = false,
}: ResimYukleSecenekleri<E>) {
  const { medya, lutfenBekleyiniz } = useCeviri('ortak');
  const mesajHata = useMesajHata();
  const resimPost = useResimPost();
  const mesgul = useRef(false);

  const secildi = useNonReactiveCallback((uri: string) =>
    gidenIslem(resimYuklemesi(tablo, id, sayi), uri, async () => {
      const ekData = onResimSecildi?.({ uri });
      if (blockUploadApi) return;
      const sonuclar = await resimPost(uri, tablo, id, sayi);
      const sonuc = { sonuclar, ekData };
      if (sonuclar.hata) onApiBasarisiz?.(sonuc);
      else onApiBasarili?.(sonuc);
      onApiSonuclandi?.(sonuc);
    }),
  );

  // Nothing is uploaded by itself.
  const kamera = useKamera(
    blockUploadApi ? resimYuklemesi(tablo, id, sayi) : undefined,
    ([resim]) => resim && void secildi(resim.uri),
  );
  const baslat = useNonReactiveCallback(async (yer: 'kamera' | 'kutuphane') => {
    await sheetKapansin();
    if (disabled) return;
    // Also one that the screen had begun before it was left and opened again.
    const suruyorMu = mesgul.current || gidenVarMi(resimYuklemesi(tablo, id, sayi));
    if (suruyorMu) return mesajHata(`${lutfenBekleyiniz}.`);
    if (yer === 'kamera' && !(await medyaSecici.kameraIzniAl())) return mesajHata(medya.izinHatsi);
    mesgul.current = true;
    const istek = { aspect: nativeEditAspect, allowsEditing: nativeEdit };
    await (yer === 'kamera' ? kamera : medyaSecici.kutuphane)(istek)
      .then(([resim]) => resim && secildi(resim.uri))
      .finally(() => {
        mesgul.current = false;
      });
  });

  return useMemo(
    () => ({ kamera: () => void baslat('kamera'), galeri: () => void baslat('kutuphane') }),
    [baslat],
  );
}
