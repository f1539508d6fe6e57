/*
 * Takes the chapter and story ids from the page address, loads a starting point for them and
 * mounts the editor once that exists. Until then the waiting view gets the error text and the
 * reload function. The starting point's key decides when the editor is mounted afresh with new
 * words.
 */
import { useState } from 'react';
import { useIslemIzni } from '../../../api/useIslemIzni';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import type { Sayi } from '../../../records/degerler';
import { BolumEditoru } from './BolumEditoru';
import { FormBekleme } from './FormBekleme';
import { useBolumBaslangici } from './useBolumBaslangici';

/** Where a member writes a chapter. */
export function BolumEkleForm() {
  const params = useGetParamsV2<{ id: Sayi; hikayeId: Sayi }>('hikayeler/bolumler/ekle');
  const id = nu(params.id) ? metni(params.id) : '';
  // Kept from the first render, so a later change of the address does not move the open form to
  // another story.
  const [hikayeId] = useState(() => metni(params.hikayeId));
  const m = useCeviri('bolumler').hikayeBolumEkle;
  const izin = useIslemIzni({ islem: 'hikayeEkle', isOnMountKontrol: true });
  const { baslangic, hataMesaji, yukle } = useBolumBaslangici({ id, hikayeId });
  const sayfaBasligi = id ? m.duzenle : m.ekle;
  if (!baslangic)
    return <FormBekleme {...{ sayfaBasligi, hataMesaji, yukle }} girisBilgi={m.girisBilgi} />;
  return (
    <BolumEditoru
      key={baslangic.key}
      hikayeId={hikayeId}
      baslangic={baslangic}
      sayfaBasligi={sayfaBasligi}
      izin={izin.isSorun ? izin : undefined}
      yenidenYukle={yukle}
    />
  );
}
