/*
 * Shows the list of draft quotes with a text of its own for when there are none. The rows come
 * from useTaslaklarRenderItem, and each successful read has the member's 'tasla22a' information
 * refreshed.
 */
import { useRef } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { Liste } from '../../../lists/Liste';
import type { ListeIslemleri } from '../../../lists/listeTurleri';
import { useDonunceOku } from '../../../lists/useDonunceOku';
import { useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { useTaslaklarRenderItem } from './useTaslaklarRenderItem';

/** The member's unfinished quotes. */
export function TaslaklarHam() {
  const { taslaklar, taslaklarBosMesaji } = useCeviri('ortak');
  const uyeYenile = useUyeBilgileriYenile();
  // The list and useDonunceOku have to get the same ref, as the hook works on the list through it.
  const listIslemRef = useRef<Partial<ListeIslemleri>>(null);
  useDonunceOku(listIslemRef);
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={taslaklar} />
      <Liste
        url="taslaklar"
        listIslemRef={listIslemRef}
        veriYokMetni={taslaklarBosMesaji}
        renderItem={useTaslaklarRenderItem()}
        onApiBasarili={() => uyeYenile('tasla22a')}
      />
    </Kap>
  );
}
