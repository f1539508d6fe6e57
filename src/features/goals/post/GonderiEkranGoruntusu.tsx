import { memo } from 'react';
import type { Gonderi as GonderiKaydi } from '../../../records/gonderi';
import { useGenislik } from '../../../style/useWindowSizes';
import { Kap } from '../../../ui/Kap';
import { Gonderi } from '../../posts/Gonderi';

type Props = {
  /** As high as the screen; else as high as wide. A long post makes either higher. */
  dikey: boolean;
  gonderi: GonderiKaydi;
};

function GonderiEkranGoruntusuHam({ dikey, gonderi }: Props) {
  const genislik = useGenislik();
  return (
    <Kap
      className={`bg-ana justify-center ${dikey ? 'min-h-100vh' : ''}`}
      style2={dikey ? undefined : { minHeight: genislik }}
    >
      <Gonderi
        gonderiVeri={gonderi}
        uxTuru="ekranGoruntusu"
        metinVariant="daha-uzun"
        isOnEkran
        isOnEkranaYakin
        className="border-b-0 rounded-none"
      />
      {/* Nothing in a picture can be pressed. */}
      <Kap className="absolute left top wh-full z-index-5" />
    </Kap>
  );
}

/** A post as it stands in a picture. */
export const GonderiEkranGoruntusu = memo(GonderiEkranGoruntusuHam);
