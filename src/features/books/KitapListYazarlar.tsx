/*
 * Shows the first author of a book as a one-line link to that author, for use inside a book row.
 */
import { memo } from 'react';
import { useLinkYazar } from '../../links/useLinkYazar';
import type { Yazar } from '../../records/yazar';
import type { RenkAdi } from '../../ui/icon/ikonProps';
import { YaziLink } from '../../ui/YaziLink';

type Props = { yazarlar?: Yazar[]; fontSize?: number; color?: RenkAdi };

function KitapListYazarlarHam({ yazarlar, fontSize = 15, color = 'silik' }: Props) {
  const yazarLinki = useLinkYazar();
  const yazar = yazarlar?.[0];
  // Covers a missing list, an empty one and a first author without a name; later authors are not
  // tried instead.
  if (!yazar?.adi) return null;
  return (
    <YaziLink
      tekSatir
      fontSize={fontSize}
      color={color}
      className="self-start"
      accessTitle={yazar.adi}
      onPress={yazarLinki({ yazar })}
    >
      {yazar.adi}
    </YaziLink>
  );
}

/** The first author's name, which opens the author's page. */
export const KitapListYazarlar = memo(KitapListYazarlarHam);
