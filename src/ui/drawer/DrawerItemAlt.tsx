/*
 * Draws an indented row below a folded-out one, with an optional note and right-hand icon. The
 * props that are not drawn go to useDrawerEylemi, which settles the press and whether the row is
 * lit.
 */
import { memo } from 'react';
import { Dugme } from '../Dugme';
import type { IkonTuru } from '../icon/ikonProps';
import { Kap } from '../Kap';
import { Yazi } from '../Yazi';
import { type DrawerEylemi, useDrawerEylemi } from './drawerOgesi';

export type DrawerAltItem = DrawerEylemi & {
  title: string;
  SagIkon?: IkonTuru;
  bilgi?: string;
};

function DrawerItemAltHam({ title, SagIkon, bilgi, ...p }: DrawerAltItem) {
  const { eylem, yanikMi } = useDrawerEylemi(p);
  // The right-hand icon is placed absolutely and takes no room of its own, so the title gets a
  // right padding of 10 to stay clear of its width of 8.
  return (
    <Dugme className="w-full pl-8" onPress={eylem}>
      <Kap
        className={`border-l pv-2  rounded-r-2 pl-3 transition-border transition-0_2s border-cizgi ${yanikMi ? 'border-kirmizi bg-button-hover' : 'hover:border-mavi'}`}
      >
        <Yazi fb={yanikMi} fontSize={15} className={SagIkon ? 'pr-10' : 'pr-2'}>
          {title}
        </Yazi>
        {!!bilgi && (
          <Yazi silik fb={yanikMi} fontSize={12}>
            {bilgi}
          </Yazi>
        )}
        {SagIkon && (
          <Kap className="absolute top right h-full w-8 flex-center">
            <SagIkon fontSize={12} color="silik" />
          </Kap>
        )}
      </Kap>
    </Dugme>
  );
}

/** A row under a folded-out row of the drawer. */
export const DrawerItemAlt = memo(DrawerItemAltHam);
