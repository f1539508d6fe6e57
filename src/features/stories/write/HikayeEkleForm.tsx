/*
 * Reads the story id from the address and loads a starting point for it, showing the waiting view
 * until the form can be mounted. An empty id means a new story throughout.
 */
import { useIslemIzni } from '../../../api/useIslemIzni';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import type { Sayi } from '../../../records/degerler';
import { FormBekleme } from './FormBekleme';
import { HikayeFormu } from './HikayeFormu';
import { useHikayeBaslangici } from './useHikayeBaslangici';

function HikayeEkle({ id }: { id: string }) {
  const m = useCeviri('bolumler').hikayeForm;
  const izin = useIslemIzni({ islem: 'hikayeEkle', isOnMountKontrol: true });
  const { baslangic, hataMesaji, yukle } = useHikayeBaslangici(id);
  const sayfaBasligi = id ? m.hikayeDuzenle : m.hikayeEkle;
  if (!baslangic)
    return <FormBekleme {...{ sayfaBasligi, hataMesaji, yukle }} girisBilgi={m.girisBilgi} />;
  // A missing permission holds back new stories alone: with an id, engel stays undefined even if
  // izin reports a problem.
  return (
    <HikayeFormu
      key={baslangic.key}
      id={id}
      baslangic={baslangic}
      sayfaBasligi={sayfaBasligi}
      engel={izin.isSorun && !id ? izin : undefined}
      yenidenYukle={yukle}
    />
  );
}

/** Where a member begins a story, or changes what is told about it. An address may hand the open form another story. */
export function HikayeEkleForm() {
  const { id } = useGetParamsV2<{ id: Sayi }>('hikayeler/ekle');
  // Another id gives another key, so the hooks below start over instead of carrying one story's
  // draft into the next.
  return <HikayeEkle key={nu(id)} id={nu(id) ? metni(id) : ''} />;
}
