/*
 * Offers approval or refusal of a follow request and sends the choice as 1 or 0. The reader in the
 * reply is published as an `okur` change, so the answer reaches the rest of the app that way and
 * not through a callback.
 */
import { useIstekPost } from '../../api/useIstekPost';
import { useSetDataDegisim } from '../../api/useSetDataDegisim';
import { gidenIslem, gidenVarMi, useGiden } from '../../base/gidenIslem';
import { nu } from '../../base/nu';
import { useCeviri } from '../../lang/useCeviri';
import type { Okur } from '../../records/okur';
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
  const anahtar = `istekYanitla ${okur.id}`;
  const loading = !!useGiden(anahtar);
  if (!okur.id || !nu(okur.istekVarMi)) return null;

  const gonder = async (isOnay: 0 | 1) => {
    const cevap = await istekPost('v2/uyeler/takipler/istekYanitla', { id: okur.id, isOnay });
    const degisen = cevap._sonuc?.okur as Okur | undefined;
    if (!degisen) return;
    // A refusal is marked on the copy, an approval passes the reader on as received.
    degisimYayinla('okur', isOnay ? { ...degisen } : { ...degisen, istekRedEdildi: true });
  };
  const yanitla = (isOnay: 0 | 1) => {
    // Asks at the moment of the press, since `loading` dates from the last draw and a quick second
    // press could come before the next one.
    if (!gidenVarMi(anahtar)) void gidenIslem(anahtar, true, () => gonder(isOnay));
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
