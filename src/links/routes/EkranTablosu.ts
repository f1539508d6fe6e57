import type { ComponentType } from 'react';
import type { EkranliSayfaAdi } from './nativeRouterList';
import type { SabitEkranAdi, SabitModalAdi } from './sabitEkranAdlari';

export type EkranAdi = EkranliSayfaAdi | SabitEkranAdi | SabitModalAdi;

/** Screens by the name that links know. `() => X` runs a screen's file when it first opens. */
export type EkranTablosu = { readonly [Ad in EkranAdi]?: () => ComponentType };
