/*
 * Draws the icons twice over: first beside names at two text sizes, to compare their height and
 * alignment, then as a labelled grid of whatever the ikonlar module exports.
 */
import { IkonMenuIkiCizgi } from '../ui/icon/IkonMenuIkiCizgi';
import { IkonYukleniyor } from '../ui/icon/IkonYukleniyor';
import * as ikonlar from '../ui/icon/ikonlar';
import { OkurOnayIkons } from '../ui/icon/OkurOnayIkons';
import { IkonCrossGeri, IkonDisaridaPaylas } from '../ui/icon/platformIkonlari';
import { Kap } from '../ui/Kap';
import { Yazi } from '../ui/Yazi';

export const baslik = 'Icons';

/**
 * Covers both marks, the first alone and the second alone. The names also serve as React keys, so
 * they must differ.
 */
const okurlar = [
  { adi: 'Halide', onay: 1, premium: 1 },
  { adi: 'Ömer', onay: 1 },
  { adi: 'Leyla', premium: 1 },
];

/**
 * The name is split off and the remaining fields go to OkurOnayIkons, so Leyla passes just {
 * premium: 1 }. The grid is built from the module's exports: a new icon appears without a change
 * here, but an export that isn't a component taking fontSize would break it. Labels lose the first
 * "Ikon" in the name, so IkonMtCarpi reads MtCarpi.
 */
export default function Simgeler() {
  return (
    <>
      {[14, 20].map((boyut) => (
        <Kap key={boyut} className="flex-row flex-wrap items-center gap-3">
          {okurlar.map(({ adi, ...okur }) => (
            <Kap key={adi} className="flex-row items-center">
              <Yazi fb fontSize={boyut}>
                {adi}
              </Yazi>
              <OkurOnayIkons okur={okur} fontSize={boyut} multi />
            </Kap>
          ))}
          <IkonMenuIkiCizgi fontSize={boyut} />
          <IkonCrossGeri fontSize={boyut} />
          <IkonDisaridaPaylas fontSize={boyut} active />
          <IkonYukleniyor fontSize={boyut} />
        </Kap>
      ))}
      <Kap className="flex-row flex-wrap gap-2">
        {Object.entries(ikonlar).map(([ad, Ikon]) => (
          <Kap key={ad} className="w-20 items-center gap-1">
            <Ikon fontSize={24} />
            <Yazi silik tekSatir fontSize={10}>
              {ad.replace('Ikon', '')}
            </Yazi>
          </Kap>
        ))}
      </Kap>
    </>
  );
}
