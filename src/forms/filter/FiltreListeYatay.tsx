/*
 * Lays options out as chips in one rounded bar, with a thin line between neighbours. `inYatay`
 * takes away the chips' own corners, since the bar rounds and clips them as a whole. FiltreListe
 * hands its list over to this when it is asked for the horizontal form.
 */
import { Fragment } from 'react';
import { emptyArray } from '../../base/emptyArray';
import { Kap } from '../../ui/Kap';
import type { AcilirMenuItemProps } from '../../ui/sheet/AcilirMenuItem';
import { Filtre } from './Filtre';
import { filtreRound } from './filtreOlculeri';

/**
 * The title is required because it labels the chip and is what FiltreListe searches.
 */
export type FiltreSecenegi = AcilirMenuItemProps & { title: string };

/** Choices side by side in one grey bar. */
export function FiltreListeYatay({ liste }: { liste?: FiltreSecenegi[] | null }) {
  // Without options not even an empty grey bar is drawn.
  if (!liste || emptyArray(liste)) return null;
  return (
    <Kap className={`flex-row items-center bg-gri rounded-${filtreRound} overflow-hidden`}>
      {liste.map((secenek, sira) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two options may have the same title
        <Fragment key={sira}>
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
}
export { FiltreListeYatay as FiltreListeYatay_Eski };
