import { ekranSayfasi } from '../../links/page/kokNavigasyon';
import { useNavRoute } from '../../links/page/useNavRoute';
import { Kap } from '../../ui/Kap';
import { UstMenu } from '../../ui/page/UstMenu';
import { Scroll } from '../../ui/Scroll';
import { Yazi } from '../../ui/Yazi';

/** What the link gave the screen. */
export function RotaBilgisi() {
  const { params } = useNavRoute();
  const verilenler = Object.entries(params ?? {}).filter(([, deger]) => deger !== undefined);
  return (
    <Kap className="p-4 gap-2">
      {verilenler.map(([ad, deger]) => (
        <Yazi key={ad} silik>
          {ad}: {typeof deger === 'object' ? JSON.stringify(deger) : String(deger)}
        </Yazi>
      ))}
    </Kap>
  );
}

/** Stands for a screen that is still to come: its name and what the link gave it. */
export function YerTutucuEkran() {
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={ekranSayfasi(useNavRoute())} />
      <Scroll>
        <RotaBilgisi />
      </Scroll>
    </Kap>
  );
}
