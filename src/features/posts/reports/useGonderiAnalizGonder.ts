import { useEffect, useRef } from 'react';
import type { Sayi } from '../../../api/kayit/degerler';
import type { Gonderi } from '../../../api/kayit/gonderi';
import { appStateBox } from '../../../state/appStateBox';
import { useGonderiGosterimEkle } from './useGonderiGosterimEkle';

const STAT_SN = 0.1;
const GORULME_SN = 1;
const OKUMA_SN = 10;

const ms = (saniye: Sayi | undefined, varsayilan: number) =>
  1000 * (Number(saniye) > 0 ? Number(saniye) : varsayilan);

/** Tells the service that a post is on the screen: twice at the start, then again and again. */
export function useGonderiAnalizGonder({
  gonderi,
  isOnEkran = false,
}: {
  gonderi?: Gonderi;
  isOnEkran?: boolean;
}) {
  const gosterimEkle = useGonderiGosterimEkle();
  const bildirilenler = useRef<Set<string>>(undefined);

  useEffect(() => {
    if (!isOnEkran || !gonderi?.id || !appStateBox.get()) return;
    const { statSn, gorulmeSn, intervalSn } = gonderi.snler ?? {};
    const birKez = (gosterimTuru: 'stats' | 'gorme', debugAdi: string) => () => {
      bildirilenler.current ??= new Set();
      const anahtar = `${gosterimTuru}-${gonderi.id}`;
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
  }, [isOnEkran, gonderi, gosterimEkle]);
}
