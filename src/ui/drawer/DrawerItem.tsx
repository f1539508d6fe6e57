/*
 * Draws one row of the drawer, wide or narrow. useDrawerEylemi first turns the props into a press
 * handler and a lit flag; then the row is either handed to DrawerItemMini or drawn here with its
 * icon or picture, title, note and count.
 */
import { memo } from 'react';
import { nu } from '../../base/nu';
import { Dugme } from '../Dugme';
import type { IkonProps, IkonTuru, RenkAdi } from '../icon/ikonProps';
import { Kap } from '../Kap';
import { OkurResmi } from '../picture/OkurResmi';
import { Yazi } from '../Yazi';
import { DrawerItemMini } from './DrawerItemMini';
import { type DrawerEylemi, useDrawerEylemi } from './drawerOgesi';
import { DrawerNoktasi, DrawerResimHalkasi } from './drawerParcalari';

export type DrawerItemProps = DrawerEylemi & {
  title?: string;
  /**
   * A string is accepted but not drawn as an icon; in the wide row a non-empty one still takes up
   * the icon column, which keeps the title in line.
   */
  ikon?: IkonTuru | string;
  ikonActive?: IkonTuru;
  /**
   * When left out, each form uses its own size: 26 in the wide row, 24 in the narrow one.
   */
  ikonFontSize?: number;
  ikonProps?: IkonProps;
  color?: RenkAdi;
  resim?: string;
  nokta?: boolean;
  /**
   * Shown only when `nu` makes something other than zero of it; the badge then prints the value as
   * given.
   */
  sayi?: number | string;
  bilgi?: string;
  IkonSag?: IkonTuru;
  mini?: boolean;
};

function DrawerItemHam(p: DrawerItemProps) {
  const { title, color = 'siyah', resim, sayi, bilgi, IkonSag, mini, ikonFontSize } = p;
  const { eylem, yanikMi } = useDrawerEylemi(p);
  // A lit row without an `ikonActive` keeps its usual icon.
  const Ikon = (yanikMi && p.ikonActive) || p.ikon;
  if (mini) {
    // `eylem` already includes closing the drawer, so `closeDrawer` is not passed on and cannot
    // run twice. The page is left out too: `active` carries the result. The note, colour and
    // right-hand icon have no place in the narrow form.
    return (
      <DrawerItemMini
        title={title}
        resim={resim}
        ikon={Ikon}
        ikonFontSize={ikonFontSize}
        ikonProps={p.ikonProps}
        onPress={eylem}
        active={yanikMi}
        nokta={p.nokta}
        sayi={sayi}
      />
    );
  }
  return (
    <Dugme
      className="transition-background-color transition-0_2s hover:bg-button-hover w-full active:bg-button-selected rounded-2 flex-row min-h-10 items-center pl-2 pr-2 "
      onPress={eylem}
      noPress={!eylem}
    >
      {(!!Ikon || !!resim) && (
        <Kap className="w-8 mr-3 h-full justify-start items-center">
          <Kap className="h-10 flex-center">
            {Ikon && typeof Ikon !== 'string' && (
              <Ikon {...p.ikonProps} fontSize={ikonFontSize ?? 26} color={color} />
            )}
            {!!resim && (
              <DrawerResimHalkasi yanikMi={yanikMi}>
                <OkurResmi r={resim} w={24} noAccess />
              </DrawerResimHalkasi>
            )}
          </Kap>
          {p.nokta && <DrawerNoktasi />}
        </Kap>
      )}
      <Kap className="flex-1 pv-2">
        <Yazi fb={yanikMi} fm={!yanikMi} color={color} className="letter-tight leading-20">
          {title}
        </Yazi>
        {!!bilgi && (
          <Yazi silik fontSize={12} satirSayisi={2} className="mt-1">
            {bilgi}
          </Yazi>
        )}
      </Kap>
      {!!nu(sayi) && (
        <Kap className="ml-2 self-center bg-kirmizi rounded-full ph-2 pv-0_5 max-w-yuzde-48">
          <Yazi fb tekSatir fontSize={12} color="beyaz-gunduz">
            {sayi}
          </Yazi>
        </Kap>
      )}
      {IkonSag && (
        <Kap className="w-8 flex-center">
          <IkonSag fontSize={12} color="silik" />
        </Kap>
      )}
    </Dugme>
  );
}

/** A row of the side drawer. */
export const DrawerItem = memo(DrawerItemHam);
