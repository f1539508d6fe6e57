import { useCeviri } from '../../../lang/useCeviri';
import { Liste } from '../../../lists/Liste';
import { useUyeBilgileriYenile } from '../../../state/useUyeBilgileri';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { useTaslaklarRenderItem } from './useTaslaklarRenderItem';

/** The member's unfinished quotes. */
export function TaslaklarHam() {
  const { taslaklar, taslaklarBosMesaji } = useCeviri('ortak');
  const uyeYenile = useUyeBilgileriYenile();
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={taslaklar} />
      <Liste
        url="taslaklar"
        veriYokMetni={taslaklarBosMesaji}
        renderItem={useTaslaklarRenderItem()}
        onApiBasarili={() => uyeYenile('tasla22a')}
      />
    </Kap>
  );
}
