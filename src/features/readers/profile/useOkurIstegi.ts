import { useDerinSabit } from '../../../base/useDerinSabit';
import { useKayitDurumu } from '../../../base/useKayitDurumu';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import type { Sayi } from '../../../records/degerler';
import { useUyeSec } from '../../../state/useUyeBilgileri';
import type { ProfilOkuru } from './profilOkuru';

type OkurCekIstegi = { id?: Sayi; bolum: string; q?: string };
type Params = { id?: string; bolum?: string | null };

/** What the profile asks for, from its address and its search box. */
export function useOkurIstegi({
  okur,
  isHesapSekmesi,
}: {
  okur: ProfilOkuru;
  isHesapSekmesi: boolean;
}) {
  const params = useGetParamsV2<Params>('[id]');
  const kadi = useUyeSec(({ uye }) => uye.kadi);
  const bolum = params.bolum || '';
  // Another section begins without a search.
  const [q, setQ] = useKayitDurumu(bolum, '');
  // The member may have taken another user name since the section was opened.
  const adres = isHesapSekmesi && params.id ? kadi || params.id : params.id;
  const yeni: OkurCekIstegi = { id: adres || okur.id, bolum, ...(q && { q }) };
  const [istek = yeni] = useDerinSabit([yeni]) as [OkurCekIstegi];
  return { istek, setQ };
}
