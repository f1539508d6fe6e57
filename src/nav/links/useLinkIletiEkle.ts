import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import type { Konu } from '../../features/feed/konu';
import type { Gonderi } from '../../features/posts/gonderi';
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
  return useNonReactiveCallback(({ id, konu, gonderi, baslik, ileti }: IletiIstegi) =>
    link(
      'ileti-paylas',
      { id: id || '' },
      { konu, gonderi, baslik: baslik || '', ileti: ileti || '' },
    ).onPress(),
  );
}
