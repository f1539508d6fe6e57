/*
 * Runs timers for a post while it is on the screen and reports what comes due. Visibility comes
 * from ekranIzle or, without it, from isOnEkran; both end in degisti, which stops the old timers
 * before it starts new ones. A new record of the post restarts the effect, but the ref remembers
 * what was told, so stats and gorme are not repeated.
 */
import { useEffect, useRef } from 'react';
import type { EkranIzle } from '../../../lists/listeTurleri';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import { appStateBox } from '../../../state/appStateBox';
import { useGonderiGosterimEkle } from './useGonderiGosterimEkle';

const STAT_SN = 0.1;
const GORULME_SN = 1;
const OKUMA_SN = 10;

/**
 * Missing, zero, negative or unreadable seconds take the default: '2' gives 2000, and 0 with a
 * default of 0.1 gives 100.
 */
const ms = (saniye: Sayi | undefined, varsayilan: number) =>
  1000 * (Number(saniye) > 0 ? Number(saniye) : varsayilan);

/** Tells the service that a post is on the screen: twice at the start, then again and again. */
export function useGonderiAnalizGonder({
  gonderi,
  isOnEkran = false,
  ekranIzle,
}: {
  gonderi?: Gonderi;
  isOnEkran?: boolean;
  /** In a list, in place of `isOnEkran`. */
  ekranIzle?: EkranIzle;
}) {
  const gosterimEkle = useGonderiGosterimEkle();
  const bildirilenler = useRef<Set<string>>(undefined);

  useEffect(() => {
    if (!gonderi?.id) return;
    const zamanla = () => {
      const { statSn, gorulmeSn, intervalSn } = gonderi.snler ?? {};
      const birKez = (gosterimTuru: 'stats' | 'gorme', debugAdi: string) => () => {
        bildirilenler.current ??= new Set();
        // The id is part of the key because a row's view can pass to another post.
        const anahtar = `${gosterimTuru}-${gonderi.id}`;
        // A report that comes due in the background is dropped without being remembered, so a
        // later start can still tell it.
        if (!appStateBox.get() || bildirilenler.current.has(anahtar)) return;
        bildirilenler.current.add(anahtar);
        gosterimEkle({ gonderi, gosterimTuru, debugAdi });
      };
      const stat = setTimeout(birKez('stats', 'stats'), ms(statSn, STAT_SN));
      const gorme = setTimeout(birKez('gorme', 'gorulme'), ms(gorulmeSn, GORULME_SN));
      const okuma = setInterval(
        () => {
          if (appStateBox.get()) {
            gosterimEkle({ gonderi, gosterimTuru: 'okuma', debugAdi: 'interval' });
          }
        },
        ms(intervalSn, OKUMA_SN),
      );
      return () => {
        clearTimeout(stat);
        clearTimeout(gorme);
        clearInterval(okuma);
      };
    };
    let durdur: (() => void) | undefined;
    const degisti = (ekranda: boolean) => {
      durdur?.();
      durdur = ekranda && appStateBox.get() ? zamanla() : undefined;
    };
    const birak = ekranIzle?.(degisti);
    if (!ekranIzle) degisti(isOnEkran);
    return () => {
      // Watching ends first, so that no late call starts timers after the last ones are cleared.
      birak?.();
      durdur?.();
    };
  }, [isOnEkran, ekranIzle, gonderi, gosterimEkle]);
}
