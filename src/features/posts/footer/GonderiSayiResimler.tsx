/*
 * Draws a row of overlapping round pictures, or nothing when the list is missing or empty.
 */
import { memo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import type { Tanidik } from '../../../records/gonderi';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';

type Props = { resimler?: Tanidik[]; small?: boolean };

function GonderiSayiResimlerHam({ resimler, small }: Props) {
  const { okurBaslik } = useCeviri('okurlar');
  if (!resimler?.[0]) return null;
  // The ring in border-ana sets a picture apart from the one it overlaps: 1 wide around the small
  // size, 2 around the large. The zIndex falls from left to right, so three pictures get 3, 2, 1
  // and the first lies on top.
  const halka = `rounded-full border-ana border-${small ? 1 : 2}`;
  return (
    <Kap className="flex-row ml-eksi-0_5 mr-1">
      {resimler.map((okur, sira) => (
        <Kap
          // biome-ignore lint/suspicious/noArrayIndexKey: they carry no id
          key={sira}
          className={sira ? `ml-eksi-2 ${halka}` : halka}
          style2={{ zIndex: resimler.length - sira }}
        >
          <OkurResmi r={okur.resim} w={small ? 16 : 20} alt={okurBaslik} />
        </Kap>
      ))}
    </Kap>
  );
}

/** Small pictures of readers, each half under the one before it. */
export const GonderiSayiResimler = memo(GonderiSayiResimlerHam);
