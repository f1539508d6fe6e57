/*
 * Turns the flat list of useAyarlarListesi into boxes of menu items, with the app's information in
 * a last box. Hidden entries are dropped first, then the rest is gathered by `turu` in the order
 * of `ayarTurDizi`. The `bolum` of the route marks the active item, and a press leads to the
 * section named by the item's `seo`.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useGetParams } from '../../../links/page/useGetParams';
import { useLinkHesapAyarlari } from '../../../links/useLinkHesapAyarlari';
import { bp_down } from '../../../style/bp_down';
import { useBp } from '../../../style/useWindowSizes';
import { DrawerAppBilgi } from '../../../ui/drawer/DrawerAppBilgi';
import { IkonSag } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Scroll } from '../../../ui/Scroll';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { ayarTurDizi } from './ayarBolumleri';
import { useAyarlarListesi } from './useAyarlarListesi';

const kutu = 'bg-ana border border-cizgi rounded-3 overflow-hidden';

/** The menu of all settings. */
export function Ayarlar() {
  const { ayarlar } = useCeviri('ortak');
  const { bolum = '' } = useGetParams<{ bolum: string }>();
  // Decides only whether the items carry an arrow on their right side.
  const darMi = bp_down('xs', useBp());
  const link = useLinkHesapAyarlari();
  // The hook returns a function that gives the list, hence the second pair of parentheses.
  const gorunenler = useAyarlarListesi()().filter(({ gizle }) => !gizle);
  // The order of the boxes comes from `ayarTurDizi`, and an entry whose `turu` is not in it is not
  // drawn. If one of three groups has nothing but hidden entries, two boxes remain and no empty
  // frame is left between them.
  const gruplar = ayarTurDizi
    .map(({ turu }) => ({ turu, bolumler: gorunenler.filter((b) => b.turu === turu) }))
    .filter(({ bolumler }) => bolumler.length > 0);
  return (
    <Kap className="flex-1 bg-gri-light">
      <UstMenu baslik={ayarlar.baslik} geriYok />
      <Scroll scrollCubukGizle className="flex-1" contentClassName="p-4 gap-6 pb-20">
        {gruplar.map(({ turu, bolumler }) => (
          <Kap key={turu} className={kutu}>
            {bolumler.map(({ seo, baslik, Ikon, sagBilgi }) => (
              <AcilirMenuItem
                key={seo}
                title={baslik}
                IkonR={Ikon}
                sagBilgi={sagBilgi}
                SagIkon={darMi ? IkonSag : undefined}
                active={seo === bolum}
                onPress={link({ bolum: seo })}
              />
            ))}
          </Kap>
        ))}
        <Kap className={`${kutu} ph-4 pv-2`}>
          <DrawerAppBilgi />
        </Kap>
      </Scroll>
    </Kap>
  );
}
