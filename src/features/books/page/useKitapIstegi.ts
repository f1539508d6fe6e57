/*
 * Turns the page's address and the typed search into one request. The section is settled first,
 * because the default order depends on it, and both then tell useBolumAramasi which search
 * applies.
 */
import { useDerinSabit } from '../../../base/useDerinSabit';
import { useGetParams } from '../../../links/page/useGetParams';
import { idSeoParcala } from '../../../links/routes/idSeoParcala';
import {
  getKitapDefaultSiralama,
  kitapDefaultBolum,
} from '../../../links/routes/varsayilanSiralamalar';
import { useBolumAramasi } from './useBolumAramasi';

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
  // Only q goes into the request. The rest, yer and setQ, is handed back beside it for the search
  // box.
  const { q, ...arama } = useBolumAramasi(bolum, s, params.q);
  const yeni: KitapCekIstegi = {
    id: String(idSeoParcala(params.idSeo)),
    bolum,
    magazaId: params.magazaId ?? '',
    ...(s && { s }),
    puan: params.puan ?? '',
    q,
  };
  // The request is built anew on each render, so it passes through useDerinSabit before it is
  // given out.
  const [istek = yeni] = useDerinSabit([yeni]) as [KitapCekIstegi];
  return { istek, ...arama };
}
