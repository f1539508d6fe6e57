/*
 * Reads the current menu from DrawerTuruProvider and renders its body, passing on closeDrawer and
 * mini.
 */
import type { ComponentType } from 'react';
import { DrawerReklamlar } from '../../features/ads/DrawerReklamlar';
import { DrawerKutuphanecilik } from '../../features/librarian/drawers/DrawerKutuphanecilik';
import { DrawerYonetim as DrawerYonetimDynamic } from '../../features/librarian/drawers/DrawerYonetim';
import { DrawerIcerik } from './DrawerIcerik';
import { type DrawerTuru, useGetDrawerTuru } from './DrawerTuruProvider';

type Props = { closeDrawer: () => void; mini?: boolean };

/**
 * The Record type makes the compiler ask for a body for every DrawerTuru, so a new kind cannot be
 * left out.
 */
const govdeler: Record<DrawerTuru, ComponentType<Props>> = {
  lirevo: DrawerIcerik,
  yonetim: DrawerYonetimDynamic,
  reklamlar: DrawerReklamlar,
  kutuphanecilik: DrawerKutuphanecilik,
};

/** The menu that the drawer shows. */
export function DrawerIc({ closeDrawer, mini = false }: Props) {
  const turu = useGetDrawerTuru();
  // Guards against a value outside the type at run time: it draws nothing instead of crashing on
  // an undefined component.
  if (!Object.hasOwn(govdeler, turu)) return null;
  const Govde = govdeler[turu];
  return <Govde closeDrawer={closeDrawer} mini={mini} />;
}
export { DrawerYonetimDynamic };
