/*
 * Gathers the readers' sections of the settings under fixed names. Six of them are one screen,
 * TakipEttigimIcerikler, bound to a kind and to followed or muted.
 */
import type { IcerikTuru } from './follows/contents/icerikTurleri';
import { TakipEttigimIcerikler } from './follows/contents/TakipEttigimIcerikler';
import { Engellediklerim } from './follows/readers/Engellediklerim';
import { SessizeAldiklarim } from './follows/readers/SessizeAldiklarim';
import { SikiOkurluk } from './level/SikiOkurluk';

/**
 * Returns a component, not an element. It is called while the module loads, so each section keeps
 * one identity; calling it during a render would make a new component type and remount the screen.
 */
const icerikler = (turu: IcerikTuru, isSessiz: boolean) => () => (
  <TakipEttigimIcerikler turu={turu} isSessiz={isSessiz} />
);

/** What the settings show of this feature. */
export const okurAyarlari = {
  Engellediklerim,
  SessizeAldiklarim,
  SikiOkurluk,
  TakipEttigimKitaplar: icerikler('kitaplar', false),
  TakipEttigimKonular: icerikler('konular', false),
  TakipEttigimYazarlar: icerikler('yazarlar', false),
  SessizeAldgimKitaplar: icerikler('kitaplar', true),
  SessizeAldigimKonular: icerikler('konular', true),
  SessizeAldigimYazarlar: icerikler('yazarlar', true),
};
