import { Kap } from '../../../ui/Kap';
import { baglantiTuruBul } from './baglantiTurlerConfig';

/** The icon of a kind of link on its colour. */
export function TurRozeti({ tur }: { tur: string }) {
  const { Ikon, brandColor } = baglantiTuruBul(tur);
  return (
    <Kap className="wh-8 rounded-full flex-center" style2={{ backgroundColor: brandColor }}>
      <Ikon fontSize={16} fontSizeForHeight={16} color="beyaz-gunduz" />
    </Kap>
  );
}
