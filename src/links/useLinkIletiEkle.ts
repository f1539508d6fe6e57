/*
 * Opens the page `ileti-paylas` at once. The function presses the link it has built, so it belongs
 * in an event handler and not in rendering.
 */
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import type { Gonderi } from '../records/gonderi';
import type { Konu } from '../records/konu';
import { useLinkDynamic } from './useLinkDynamic';

type IletiIstegi = {
  /** The post to edit. */
  id?: string | number;
  konu?: Partial<Konu>;
  gonderi?: Partial<Gonderi>;
  baslik?: string;
  ileti?: string;
};

/** Opens the post composer. */
export function useLinkIletiEkle() {
  const link = useLinkDynamic();
  // A missing `id`, `baslik` or `ileti` goes on as '', while `konu` and `gonderi` may stay
  // undefined.
  return useNonReactiveCallback(({ id, konu, gonderi, baslik, ileti }: IletiIstegi) =>
    link(
      'ileti-paylas',
      { id: id || '' },
      { konu, gonderi, baslik: baslik || '', ileti: ileti || '' },
    ).onPress(),
  );
}
