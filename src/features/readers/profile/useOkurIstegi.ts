import { useState } from 'react';
import type { Sayi } from '../../../api/kayit/degerler';
import { useDerinSabit } from '../../../base/useDerinSabit';
import { useGetParamsV2 } from '../../../nav/page/useGetParamsV2';
import { useUyeBilgileri } from '../../../state/useUyeBilgileri';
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
  const { kadi } = useUyeBilgileri();
  const bolum = params.bolum || '';
  // A search belongs to the section that it was typed in.
  const [arama, setArama] = useState({ bolum, q: '' });
  const q = arama.bolum === bolum ? arama.q : '';
  // The member may have taken another user name since the section was opened.
  const adres = isHesapSekmesi && params.id ? kadi || params.id : params.id;
  const yeni: OkurCekIstegi = { id: adres || okur.id, bolum, ...(q && { q }) };
  const [istek = yeni] = useDerinSabit([yeni]) as [OkurCekIstegi];
  return { istek, setQ: (yeniQ: string) => setArama({ bolum, q: yeniQ }) };
}
