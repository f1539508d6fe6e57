/*
 * Supplies the two senders that views take from RaporlarContext, one for what a member does with a
 * post and one for its time on the screen. Each first asks bildirilirMi, then updates the marks
 * and the debug counts, gathers the post's fields and posts them. The two meet in the marks: an
 * event carries those that displays and earlier events have left.
 */
import { type ReactNode, useMemo } from 'react';
import { useApiV2Post } from '../../../api/useApiPost';
import { analizDomain } from '../../../base/config/adresler';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { gonderiDebugBox } from '../../../base/log/gonderiDebugBox';
import { nu } from '../../../base/nu';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { Gonderi } from '../../../records/gonderi';
import { uyeKutusu } from '../../../state/uyeKutusu';
import { useMevcutTema } from '../../../style/temaContext';
import { GonderiOverlay } from './GonderiOverlay';
import { type GosterimTuru, isaretle, isaretliMi } from './gonderiIsaretleri';
import { raporAlanlari } from './raporAlanlari';
import {
  type Etkilesim,
  type GonderiEtkilesimTuru,
  type Gosterim,
  type Raporlar,
  RaporlarContext,
} from './raporlar';

const GECIKME = 1000;
const turler: GosterimTuru[] = ['stats', 'gorme', 'okuma'];
// Who does one of these has read the post.
const okuyanlar = new Set<GonderiEtkilesimTuru>([
  'gonderiDetay',
  'metinDevaminiOku',
  'metinDahaFazla',
  'resimBuyut',
  'yorumYap',
]);

/**
 * Silent with the debug switch on, with nobody signed in, and for a post whose id is not a
 * positive number, such as a draft.
 */
const bildirilirMi = (gonderi?: Gonderi) =>
  !gonderiDebugBox.get() && !!nu(uyeKutusu.get().uye.id) && nu(gonderi?.id) > 0;

/** For the debug line in a post's header. */
function sayaclariArtir({ id }: Gonderi, artanlar: GosterimTuru[]) {
  const eski = GonderiOverlay.actions.get(id)?.gosterimStats;
  // The counts are copied before they are raised, because readers of the overlay notice a change
  // by the new object. From { gorme: 1 }, raising gorme and okuma gives { gorme: 2, okuma: 1 }.
  const gosterimStats = { ...eski };
  for (const tur of artanlar) gosterimStats[tur] = (eski?.[tur] ?? 0) + 1;
  GonderiOverlay.actions.patch(id, { gosterimStats });
}

/** Tells the service what members do with posts and how long they see them. Nothing is sent twice. */
export function GonderiRaporProvider({ children }: { children: ReactNode }) {
  const tema = useMevcutTema();
  const apiPost = useApiV2Post();
  const { beta } = derlemeBilgileri;
  // The label _d travels only in a beta build, where messages are not suppressed either.
  const gonder = (url: string, data: object, _d: string) =>
    void apiPost({
      url: `gonderiler/analiz/${url}`,
      data,
      getData: beta ? { _d } : undefined,
      noMesaj: !beta,
      noGirisPopup: true,
      apiUrl: analizDomain,
    });

  const etkilesimEkle = useNonReactiveCallback(({ gonderi, turu, ekData }: Etkilesim) => {
    if (!bildirilirMi(gonderi)) return;
    // Marking comes before the marks are read, so the very event that counts as reading already
    // carries isOkudum 1.
    if (okuyanlar.has(turu)) isaretle(gonderi, 'okuma');
    const isaretliler = turler.filter((tur) => isaretliMi(gonderi, tur));
    const isaret = (tur: GosterimTuru) => (isaretliler.includes(tur) ? 1 : 0);
    // Events raise the counts too: one on a post marked seen and read adds one to both.
    sayaclariArtir(gonderi, isaretliler);
    const { yeri, sayilari, ustu } = raporAlanlari(gonderi);
    const data = {
      ...yeri,
      turu,
      ...sayilari,
      isGorme: isaret('gorme'),
      isOkudum: isaret('okuma'),
      isStats: isaret('stats'),
      tema,
      ...ustu,
      ...ekData,
    };
    const _d = `${turu}-${gonderi.id}-${gonderi.uye?.adi}`;
    // Only the sending waits. The data are fixed above, so a mark set during this second does not
    // show up in the event.
    setTimeout(() => gonder('etkilesimEkle', data, _d), GECIKME);
  });

  const gosterimEkle = useNonReactiveCallback(({ gonderi, gosterimTuru, debugAdi }: Gosterim) => {
    if (!bildirilirMi(gonderi)) return;
    // A mark that is already set stays as it is, while the count and the report go on, as okuma
    // needs at each interval.
    isaretle(gonderi, gosterimTuru);
    sayaclariArtir(gonderi, [gosterimTuru]);
    const { yeri, sayilari, ustu } = raporAlanlari(gonderi);
    const data = {
      ...yeri,
      ...sayilari,
      tema,
      ...ustu,
      gosterimTuru,
      ...(beta && { _debugAdi: debugAdi }),
    };
    gonder('gosterimEkle', data, `${gonderi.id}-${gosterimTuru}`);
  });

  // The context value changes only with the senders, so a redraw of the provider does not by
  // itself redraw every view that reports.
  const raporlar = useMemo<Raporlar>(
    () => ({ etkilesimEkle, gosterimEkle }),
    [etkilesimEkle, gosterimEkle],
  );
  return <RaporlarContext value={raporlar}>{children}</RaporlarContext>;
}
