import { useState } from 'react';
import { useDerinSabit } from '../../../base/useDerinSabit';
import { useGetParams } from '../../../links/page/useGetParams';
import { idSeoParcala } from '../../../links/routes/idSeoParcala';
import {
  getKitapDefaultSiralama,
  kitapDefaultBolum,
} from '../../../links/routes/varsayilanSiralamalar';

export type KitapCekIstegi = {
  id: string;
  bolum: string;
  magazaId: string;
  /** Absent where a section has no order. */
  s?: string;
  puan: string;
  q: string;
};

type Params = Partial<Record<'idSeo' | 'bolum' | 'magazaId' | 's' | 'puan' | 'q', string>>;

/** What the page asks for, from its address and its search box. */
export function useKitapIstegi() {
  const params = useGetParams<Params>();
  const bolum = params.bolum || kitapDefaultBolum;
  const s = params.s || getKitapDefaultSiralama(bolum);
  // A search belongs to the section and the order that it was typed in.
  const yer = `${bolum} ${s}`;
  const [arama, setArama] = useState({ yer, q: params.q ?? '' });
  const q = arama.yer === yer ? arama.q : '';
  const yeni: KitapCekIstegi = {
    id: String(idSeoParcala(params.idSeo)),
    bolum,
    magazaId: params.magazaId ?? '',
    ...(s && { s }),
    puan: params.puan ?? '',
    q,
  };
  const [istek = yeni] = useDerinSabit([yeni]) as [KitapCekIstegi];
  return { istek, yer, setQ: (yeni: string) => setArama({ yer, q: yeni }) };
}
