/*
 * Draws equally wide tabs for the years left after empty and zero entries are dropped, and hands a
 * pressed year to `sec`. It keeps no selection itself: the highlight moves when the parent passes
 * a new `secili`.
 */
import { doluOgeler } from '../../../base/doluOgeler';
import { nu } from '../../../base/nu';
import type { Sayi } from '../../../records/degerler';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

type Props = { seneler: Sayi[]; secili?: Sayi; sec: (sene: Sayi) => void };

/** The years that may have a goal, side by side. */
export const SeneSekmeleri = ({ seneler, secili, sec }: Props) => (
  <Kap className="flex-row bg-gri pt-1 ph-1">
    {doluOgeler(seneler)
      .filter(nu)
      .map((sene) => {
        // Both sides go through `nu`, so a year given as "2024" matches 2024.
        const seciliMi = nu(sene) === nu(secili);
        return (
          <Dugme
            key={sene}
            className={`flex-1 h-10 flex-center rounded-t-2 ${seciliMi ? 'bg-ana' : 'bg-transparent active:opacity-50__i'}`}
            seciliSekme={seciliMi}
            onPress={() => sec(sene)}
          >
            <Yazi fontSize={12} fm={seciliMi} fl={!seciliMi}>
              {String(sene)}
            </Yazi>
          </Dugme>
        );
      })}
  </Kap>
);
