/*
 * Lays the options of liste out in one rounded bar, with a Filtre for each and a thin line between
 * neighbours. The last option gets no line, so three options have two and a single one has none.
 */
import { Fragment } from 'react';
import { Kap } from '../Kap';
import type { AcilirMenuItemProps } from '../sheet/AcilirMenuItem';
import { Filtre } from './Filtre';
import { filtreRound } from './filtreOlculeri';

/**
 * The title is also the React key, so titles must differ within one liste.
 */
export type FiltreSecenegi = AcilirMenuItemProps & { title: string };

/** Choices side by side in one grey bar. */
export const FiltreListeYatay = ({ liste }: { liste: FiltreSecenegi[] }) => (
  <Kap className={`flex-row items-center bg-gri rounded-${filtreRound} overflow-hidden`}>
    {liste.map((secenek, sira) => (
      <Fragment key={secenek.title}>
        <Kap className="flex-row items-center">
          <Filtre
            inYatay
            active={secenek.active}
            baslik={secenek.title}
            onPress={secenek.onPress}
            resim={secenek.resim}
            Ikon={secenek.IkonR}
          />
        </Kap>
        {sira < liste.length - 1 && <Kap className="border-l border-cizgi w-px h-5" />}
      </Fragment>
    ))}
  </Kap>
);
/**
 * A second name for the same function; a change above reaches importers of both.
 */
export { FiltreListeYatay as FiltreListeYatay_Eski };
