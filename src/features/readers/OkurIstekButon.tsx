import { useRef, useState } from 'react';
import type { Okur } from '../../api/kayit/okur';
import { useIstekPost } from '../../api/useIstekPost';
import { useSetDataDegisim } from '../../api/useSetDataDegisim';
import { useCeviri } from '../../lang/useCeviri';
import { Buton } from '../../ui/button/Buton';
import type { ButonVariant } from '../../ui/button/butonBicimleri';
import { Kap } from '../../ui/Kap';

/** Answers a request to follow. */
export function OkurIstekButon({
  okur,
  ikiVariant = 'gri',
}: {
  okur: Partial<Okur>;
  ikiVariant?: ButonVariant;
}) {
  const { onayla, sil } = useCeviri('okurlar');
  const istekPost = useIstekPost();
  const degisimYayinla = useSetDataDegisim();
  const [loading, setLoading] = useState(false);
  const suruyor = useRef(false);
  if (!okur.id || !okur.istekVarMi) return null;

  const yanitla = async (isOnay: 0 | 1) => {
    if (suruyor.current) return;
    suruyor.current = true;
    setLoading(true);
    const cevap = await istekPost('v2/uyeler/takipler/istekYanitla', { id: okur.id, isOnay });
    const degisen = cevap._sonuc?.okur as Okur | undefined;
    if (degisen) {
      degisimYayinla('okur', isOnay ? { ...degisen } : { ...degisen, istekRedEdildi: true });
    }
    suruyor.current = false;
    setLoading(false);
  };
  return (
    <Kap className="flex-row gap-2">
      <Buton size="small-medium" variant="mavi" disabled={loading} onPress={() => yanitla(1)}>
        {onayla}
      </Buton>
      <Buton size="small-medium" variant={ikiVariant} disabled={loading} onPress={() => yanitla(0)}>
        {sil}
      </Buton>
    </Kap>
  );
}
