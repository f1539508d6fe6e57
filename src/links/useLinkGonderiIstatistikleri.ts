/*
 * Gives a handler that opens the GonderiIstatistikleri modal and passes the caller's fields on as
 * they are.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useCeviri } from '../lang/useCeviri';
import type { Gonderi } from '../records/gonderi';
import { useLinkModal } from './useLinkModal';

type IstatistikIstegi = {
  gonderi?: Partial<Gonderi>;
  turu?: string;
  id?: string | number;
  baslik?: string;
};

export function useLinkGonderiIstatistikleri() {
  const ac = useLinkModal();
  const { gonderiIstatistikleri } = useCeviri('ortak');
  return useNonReactiveCallback((istek: IstatistikIstegi) => {
    // The translated title steps in only when baslik is undefined; an empty string is kept as the
    // title.
    const { gonderi, turu, id, baslik = gonderiIstatistikleri } = istek;
    ac({ href: 'GonderiIstatistikleri', props: { gonderi, turu, id, baslik } });
  });
}
