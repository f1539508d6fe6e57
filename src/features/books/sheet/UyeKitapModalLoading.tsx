/*
 * Imitates the strip of editions with five grey covers in a row that can't be pressed, above the
 * placeholder of the details. The cover size comes from the same constants module as the sheet's
 * sizes.
 */
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { uyeKitapBasimResimGen } from './basimOlculeri';
import { UyeKitapModalDetayLoading } from './UyeKitapModalDetayLoading';

/**
 * The first, number 0, gets the background of a chosen edition.
 */
const resimler = [0, 1, 2, 3, 4];

/** Stands for the sheet until its editions have come. */
export const UyeKitapModalLoading = () => (
  <AcilirMenuScroll>
    <Dugme className="w-full overflow-hidden flex-row bg-gri pt-2 ph-2" noPress>
      {resimler.map((sira) => (
        <Kap key={sira} className={`p-2 rounded-t-4 ${sira ? '' : 'bg-ana'}`}>
          <Kap className={`rounded-2 bg-gri-v2 wh-${uyeKitapBasimResimGen / 4}`} />
        </Kap>
      ))}
    </Dugme>
    <UyeKitapModalDetayLoading />
  </AcilirMenuScroll>
);
