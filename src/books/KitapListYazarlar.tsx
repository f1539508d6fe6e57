import { useLinkYazar } from '../nav/useLinkYazar';
import { YaziLink } from '../ui/YaziLink';
import type { Yazar } from './yazar';

/** The first author's name, which opens the author's page. */
export function KitapListYazarlar({ yazarlar }: { yazarlar?: Yazar[] }) {
  const yazarLinki = useLinkYazar();
  const yazar = yazarlar?.[0];
  if (!yazar?.adi) return null;
  return (
    <YaziLink tekSatir silik fontSize={15} onPress={yazarLinki({ yazar })}>
      {yazar.adi}
    </YaziLink>
  );
}
