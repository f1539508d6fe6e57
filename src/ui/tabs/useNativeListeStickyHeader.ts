/*
 * Works out how much of a header is hidden from the scrolling of the list under it. The result is
 * a clamped difference over `scroll + ek`: the list writes `scroll`, and this hook moves `ek` to
 * push the header in or out without moving the list. Listeners mirror both into a ref, from which
 * the end of a scroll decides where the header settles.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { kaydirmaSonunuDinle } from '../../device/screen/kaydirmaSonu';
import { yerelSurucu } from '../../device/screen/yerelSurucu';
import { useSayfaConverted } from '../../links/page/useSayfaConverted';
import type { StickyScrollProps } from './NativeStickyContext';

const OTURTMA_SURESI = 250;
const SIFIRLAMA_SURESI = 100;
const OTURTMA_GECIKMESI = 100;
const ETKINLESME = 1000;

const sinirla = (deger: number, enCok: number) => Math.min(Math.max(deger, 0), enCok);
const degerlerYap = () => ({ scroll: new Animated.Value(0), ek: new Animated.Value(0) });

/** A header that slides away while the list under it scrolls down, and comes back as it scrolls up. */
export function useNativeListeStickyHeader() {
  const [{ scroll, ek }] = useState(degerlerYap);
  const [yukseklik, setYukseklik] = useState(0);
  const [isActive, setIsActive] = useState(false);
  const sayfa = useSayfaConverted();
  // `kapali` is how much of the header is out of sight, once it has settled.
  const durum = useRef({ sonScroll: 0, gizlenen: 0, kapali: 0, ek: 0, tabanBekliyor: false });
  const bekleyen = useRef<ReturnType<typeof setTimeout>>(undefined);
  // The same height as the state, for the scroll listener: that is set up once and would otherwise
  // keep seeing the first height.
  const yukseklikRef = useRef(0);

  const ekiGotur = useNonReactiveCallback((toValue: number, duration: number) =>
    Animated.timing(ek, { toValue, duration, useNativeDriver: yerelSurucu }).start(),
  );

  const oturt = useNonReactiveCallback(() => {
    const { sonScroll, gizlenen, kapali, ek: simdiki } = durum.current;
    // Near the top the header has to show, or its room above the rows would stand empty.
    const gizle = sonScroll > yukseklik && gizlenen > yukseklik / 2;
    const hedef = gizle ? yukseklik : 0;
    if (kapali === hedef) return;
    durum.current.kapali = hedef;
    // Moves by the full height from wherever the header stands, and the clamp cuts the excess.
    // With height 100 and 70 hidden, `ek` rises by 100 and the header stops at 100.
    ekiGotur(gizle ? simdiki + yukseklik : simdiki - yukseklik, OTURTMA_SURESI);
  });

  useEffect(() => {
    const scrollDinleyici = scroll.addListener(({ value }) => {
      const d = durum.current;
      const fark = value - d.sonScroll;
      d.sonScroll = value;
      if (d.tabanBekliyor && value) {
        // The list reports where it stands: that is no scrolling, and the header stays.
        d.tabanBekliyor = false;
        // Taking `fark` off `ek` cancels the list's jump in the sum, and taking off the height as
        // well drives the clamped value to 0. For a list standing at 800 and a height of 100, `ek`
        // drops by 900 while `scroll` rises by 800.
        const hedef = d.ek - fark;
        ek.stopAnimation();
        ek.setValue(hedef - yukseklikRef.current);
        return;
      }
      d.gizlenen = sinirla(d.gizlenen + fark, yukseklikRef.current);
      d.kapali = sinirla(d.kapali + fark, yukseklikRef.current);
    });
    const ekDinleyici = ek.addListener(({ value }) => {
      durum.current.ek = value;
    });
    const zamanlayici = setTimeout(() => setIsActive(true), ETKINLESME);
    const sonuBirak = kaydirmaSonunuDinle(oturt);
    return () => {
      sonuBirak();
      scroll.removeListener(scrollDinleyici);
      ek.removeListener(ekDinleyici);
      clearTimeout(zamanlayici);
      clearTimeout(bekleyen.current);
    };
  }, [scroll, ek, oturt]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another page or height shows the header in full
  useEffect(() => {
    const d = durum.current;
    const hedef = d.ek - yukseklik;
    // Calls the scroll listener at once, which brings `sonScroll` to 0, so the fields below are
    // reset after it. The list's next report then differs by its whole position, which
    // `tabanBekliyor` marks as no movement.
    scroll.setValue(0);
    d.gizlenen = 0;
    d.kapali = 0;
    d.tabanBekliyor = true;
    ekiGotur(hedef, SIFIRLAMA_SURESI);
  }, [sayfa, yukseklik, scroll, ekiGotur]);

  // Positions above the top count as 0, so the bounce back is not taken for scrolling down. The
  // clamp follows changes, not places: with height 100, going from 0 to 400 and back to 330 gives
  // 100, then 30.
  const clampedScroll = useMemo(
    () =>
      Animated.diffClamp(
        Animated.add(
          scroll.interpolate({
            inputRange: [0, 1],
            outputRange: [0, 1],
            extrapolateLeft: 'clamp',
          }),
          ek,
        ),
        0,
        yukseklik,
      ),
    [scroll, ek, yukseklik],
  );
  const animatedVal = useRef(scroll);
  const scrollProps = useMemo<StickyScrollProps>(
    () => ({
      nativeOnMomentumScrollBegin: () => clearTimeout(bekleyen.current),
      nativeOnMomentumScrollEnd: oturt,
      // Lifting the finger may start a glide. Settling waits 100 ms so that the start of one can
      // cancel it, and the glide's end settles instead.
      nativeOnScrollEndDrag: () => {
        clearTimeout(bekleyen.current);
        bekleyen.current = setTimeout(oturt, OTURTMA_GECIKMESI);
      },
      scrollEventThrottle: 1,
      animatedVal,
      nativeOffsetTop: yukseklik,
      nativeListe: 'animatedFlashlist',
    }),
    [yukseklik, oturt],
  );
  // The ref serves the listener straight away; the state renders the new clamp range and list
  // offset and triggers the reset.
  const onResize = useNonReactiveCallback(({ height }: { height: number }) => {
    yukseklikRef.current = height;
    setYukseklik(height);
  });
  return { scrollProps, clampedScroll, onResize, containerHeight: yukseklik, isActive };
}
export type ListeStickyHeader = ReturnType<typeof useNativeListeStickyHeader>;
