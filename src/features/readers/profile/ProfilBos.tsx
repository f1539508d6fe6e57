import { useCeviri } from '../../../lang/useCeviri';
import type { ListeBosDurumu } from '../../../lists/useApiListe';
import { useYukseklik } from '../../../style/useWindowSizes';
import { IkonKilitBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { MesajYaz } from '../../../ui/page/MesajYaz';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';

type Props = ListeBosDurumu & {
  /** The viewer may not see this reader's rows. */
  gizliMi: boolean;
};

/** Under a profile's header while it has no rows. */
export function ProfilBos({ loading, hataMi, hataMetni, gizliMi, yenidenDene }: Props) {
  const { profilGizli, profilGizliBilgi } = useCeviri('okurlar');
  const { yenidenDene: yenidenDeneYazisi } = useCeviri('ortak');
  const yukseklik = useYukseklik();
  if (loading) {
    return (
      <Kap className="w-full pt-10" style2={{ height: yukseklik }}>
        <Yukleniyor />
      </Kap>
    );
  }
  return (
    // At the top: under a long header the middle may lie below the screen.
    <Kap className="w-full border-t border-cizgi pt-6" style2={{ height: yukseklik / 2 }}>
      <Kap>
        {gizliMi ? (
          <MesajYaz Ikon={IkonKilitBos} baslik={profilGizli} bilgi={profilGizliBilgi} />
        ) : (
          <MesajYaz
            baslik={hataMetni}
            butonBaslik={yenidenDeneYazisi}
            butonOnPress={hataMi ? yenidenDene : undefined}
          />
        )}
      </Kap>
    </Kap>
  );
}
