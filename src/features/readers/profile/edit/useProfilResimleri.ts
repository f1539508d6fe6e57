/*
 * Keeps the member's portrait and cover the same in the shared `okur` record and in the signed-in
 * member's data while uploads run. `goster` is the one way to both places: it is called on
 * opening, on each pick and after a failed upload. A pick returns the address shown before it, and
 * a failure gets that address back as `ekData`.
 */
import { useEffect } from 'react';
import { useGuncelKayit } from '../../../../api/useGuncelKayit';
import { useSetDataDegisim } from '../../../../api/useSetDataDegisim';
import { useGiden } from '../../../../base/gidenIslem';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import { resimYuklemesi } from '../../../../media/pick/useResimYukle';
import type { Okur } from '../../../../records/okur';
import { useUyeBilgileriGuncelle } from '../../../../state/useUyeBilgileri';
import { uyeKutusu } from '../../../../state/uyeKutusu';
import type { DuzenlenenOkur } from './duzenlenenOkur';

type Resimler = Pick<Okur, 'resim' | 'resimB' | 'kapak_resim' | 'kapak_resimB'>;

/**
 * Both fields of a picture get the same address, so places that read either one show the same
 * picture.
 */
const alanlar = {
  profil: (adres: string) => ({ resim: adres, resimB: adres }),
  kapak: (adres: string) => ({ kapak_resim: adres, kapak_resimB: adres }),
};

/** The member's two pictures: shown everywhere as soon as they are picked, and taken back when an upload fails. */
export function useProfilResimleri({ id = '', ...okur }: DuzenlenenOkur) {
  const degisimYayinla = useSetDataDegisim();
  const uyeGuncelle = useUyeBilgileriGuncelle();
  // An upload goes on when the screen has been left, and may not have ended when it is opened again.
  const gidenProfil = useGiden<string>(resimYuklemesi('uyeler', id, 0));
  // The last number must match the picker's `sayi`, 1 for the cover and 0 for the portrait, or a
  // running upload would not be found.
  const gidenKapak = useGiden<string>(resimYuklemesi('uyeler', id, 1));
  const ilk: Partial<Okur> & Resimler = {
    id,
    ...alanlar.profil(gidenProfil || okur.resimB || okur.resim || ''),
    ...alanlar.kapak(gidenKapak || okur.kapak_resimB || okur.kapak_resim || ''),
  };
  const [gosterilen = ilk] = useGuncelKayit('okur', ilk);
  const resimler = { profil: gosterilen.resimB, kapak: gosterilen.kapak_resimB };

  const goster = useNonReactiveCallback((yeni: Partial<Resimler>) => {
    degisimYayinla('okur', { id, ...yeni });
    // Read at the moment of the call, so the new fields are laid over the member as they are now.
    // Without an `id` there is no member to update.
    const { ham } = uyeKutusu.get();
    if (ham.id) uyeGuncelle({ bilgi: 1, _sonuc: { uye: { ...ham, ...yeni } } }, 'profilResmi');
  });
  // `id` is left out because `goster` adds it to the record itself.
  const basla = useNonReactiveCallback(() => {
    const { id: _, ...resimleri } = ilk;
    goster(resimleri);
  });
  // Publishing on opening puts the address of an upload still under way in front of the older one
  // that the service gave.
  useEffect(() => basla(), [basla]);

  const secici = (ad: keyof typeof alanlar) => ({
    // `resimler` still holds the addresses of the last render, so this returns the old one even
    // after `goster`. With a.jpg shown and b.jpg picked, b.jpg is shown and a.jpg returned; if the
    // upload fails, a.jpg is written back.
    onResimSecildi: ({ uri }: { uri: string }) => {
      goster(alanlar[ad](uri));
      return resimler[ad];
    },
    onApiBasarisiz: ({ ekData: onceki = '' }: { ekData?: string }) => goster(alanlar[ad](onceki)),
  });
  return { resimler, secici };
}
