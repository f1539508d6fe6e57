/*
 * Draws the narrow form of a drawer row: icon or picture on top, with dot and count laid over it,
 * and a small title below. It runs useDrawerEylemi itself, so it works with a page of its own as
 * well as with the finished handler and lit flag that DrawerItem passes.
 */
import { memo } from 'react';
import { nu } from '../../base/nu';
import { Dugme } from '../Dugme';
import type { IkonProps, IkonTuru } from '../icon/ikonProps';
import { Kap } from '../Kap';
import { OkurResmi } from '../picture/OkurResmi';
import { Yazi } from '../Yazi';
import { type DrawerEylemi, useDrawerEylemi } from './drawerOgesi';
import { DrawerNoktasi, DrawerResimHalkasi } from './drawerParcalari';

/**
 * Without `closeDrawer`: a caller that wants the drawer closed joins that to `onPress` beforehand,
 * as DrawerItem does.
 */
type Props = Omit<DrawerEylemi, 'closeDrawer'> & {
  title?: string;
  resim?: string;
  ikon?: IkonTuru | string;
  ikonFontSize?: number;
  ikonProps?: IkonProps;
  nokta?: boolean;
  sayi?: number | string;
};

/**
 * The icon is renamed with a capital because JSX takes a lower-case name for a built-in element.
 */
function DrawerItemMiniHam({ title, resim, ikon: Ikon, ikonFontSize = 24, ...p }: Props) {
  const { eylem, yanikMi } = useDrawerEylemi(p);
  // The row is lower without a title, 12 instead of 18.
  return (
    <Dugme
      className={`items-center flex-center ${title ? 'h-18' : 'h-12'} rounded-2 hover:bg-button-hover active:bg-button-selected`}
      onPress={eylem}
      noPress={!eylem}
    >
      <Kap className="w-16 flex-center">
        {Ikon && typeof Ikon !== 'string' && <Ikon {...p.ikonProps} fontSize={ikonFontSize} />}
        {!!resim && (
          <DrawerResimHalkasi yanikMi={yanikMi}>
            <OkurResmi r={resim} w={32} noAccess />
          </DrawerResimHalkasi>
        )}
        {p.nokta && <DrawerNoktasi />}
        {!!nu(p.sayi) && (
          <Kap className="absolute top-1 right-2 min-w-5 bg-kirmizi rounded-full flex-center ph-1">
            <Yazi fb fontSize={10} color="beyaz-gunduz">
              {p.sayi}
            </Yazi>
          </Kap>
        )}
      </Kap>
      {!!title && (
        <Yazi tekSatir textCenter fontSize={10} fb={yanikMi} fm={!yanikMi}>
          {title}
        </Yazi>
      )}
    </Dugme>
  );
}

/** A row of the drawer in a narrow column. */
export const DrawerItemMini = memo(DrawerItemMiniHam);
