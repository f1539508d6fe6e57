import { useEffect, useRef, useState } from 'react';
import { useSetDataDegisim } from '../../../../api/useSetDataDegisim';
import { useNonReactiveCallback } from '../../../../base/useNonReactiveCallback';
import { useUyeBilgileriGuncelle } from '../../../../state/useUyeBilgileri';
import { uyeKutusu } from '../../../../state/uyeKutusu';
import type { DuzenlenenOkur } from './duzenlenenOkur';

type Resimler = { profil: string; kapak: string };

/** The member's two pictures: shown everywhere as soon as they are picked, and taken back when an upload fails. */
export function useProfilResimleri({ id, ...okur }: DuzenlenenOkur) {
  const degisimYayinla = useSetDataDegisim();
  const uyeGuncelle = useUyeBilgileriGuncelle();
  const [resimler, setResimler] = useState<Resimler>({
    profil: okur.resimB || okur.resim || '',
    kapak: okur.kapak_resimB || okur.kapak_resim || '',
  });
  // An upload goes on when the screen has been left.
  const gosterilen = useRef(resimler);
  const onaylanan = useRef(resimler);

  const yayinla = useNonReactiveCallback(({ profil, kapak }: Resimler) => {
    const alanlar = { resim: profil, resimB: profil, kapak_resim: kapak, kapak_resimB: kapak };
    degisimYayinla('okur', { id, ...alanlar });
    const { ham } = uyeKutusu.get();
    if (ham.id) uyeGuncelle({ bilgi: 1, _sonuc: { uye: { ...ham, ...alanlar } } }, 'profilResmi');
  });
  useEffect(() => yayinla(gosterilen.current), [yayinla]);

  const goster = (yeni: Partial<Resimler>) => {
    gosterilen.current = { ...gosterilen.current, ...yeni };
    setResimler(gosterilen.current);
    yayinla(gosterilen.current);
  };
  const secici = (ad: keyof Resimler) => ({
    onResimSecildi: ({ uri }: { uri: string }) => {
      goster({ [ad]: uri });
      return uri;
    },
    onApiBasarili: ({ ekData = '' }: { ekData?: string }) => {
      onaylanan.current = { ...onaylanan.current, [ad]: ekData };
    },
    onApiBasarisiz: () => goster({ [ad]: onaylanan.current[ad] }),
  });
  return { resimler, secici };
}
