/*
 * Draws one filter per store above a book's prices and renders nothing when no stores are given.
 * Pressing a filter opens the 'fiyatlar' section of the same book with that store's seo as
 * magazaId, and the params of the current request tell which filter is active.
 */
import { doluOgeler } from '../../../../base/doluOgeler';
import { Filtre } from '../../../../forms/filter/Filtre';
import { FiltrelerBase } from '../../../../forms/filter/FiltrelerBase';
import { useLinkKitap } from '../../../../links/useLinkKitap';
import type { Kitap } from '../../../../records/kitap';
import type { KitapCekIstegi } from '../useKitapIstegi';

export type MagazaFiltresi = { seo: string; baslik?: string; resim?: string };

type Props = { kitap: Partial<Kitap>; magazalar: MagazaFiltresi[]; params: KitapCekIstegi };

/** The stores whose prices can be shown alone. */
export function KitapFiltreMagazalar({ kitap, magazalar, params }: Props) {
  const kitapLinki = useLinkKitap();
  if (!magazalar.length) return null;
  const { id, seo_adi } = kitap;
  // Both sides are compared as text, so a magazaId of 12 matches the seo '12'.
  return (
    <FiltrelerBase>
      {doluOgeler(magazalar).map(({ seo, baslik, resim }) => (
        <Filtre
          key={seo}
          baslik={baslik}
          resim={resim}
          active={String(params.magazaId) === String(seo)}
          onPress={kitapLinki({ kitap, id, seo_adi, bolum: 'fiyatlar', magazaId: seo })}
        />
      ))}
    </FiltrelerBase>
  );
}
