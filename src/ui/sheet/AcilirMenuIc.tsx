import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetBackgroundProps,
  BottomSheetHandle,
  type BottomSheetHandleProps,
  BottomSheetModal,
} from '@gorhom/bottom-sheet';
import { type ReactNode, useCallback, useContext, useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ReduceMotion, useReducedMotion } from 'react-native-reanimated';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { platformBilgileri } from '../../base/config/platformBilgileri';
import { kodOlustur } from '../../base/kodOlustur';
import { useLog } from '../../base/log/useLog';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { useCeviri } from '../../lang/useCeviri';
import { useEkMetin } from '../../lang/useEkMetin';
import { AcilirMenuIcContextProvider } from '../../links/page/AcilirMenuIcContext';
import { odakEkraniBul } from '../../links/page/kokNavigasyon';
import { useNav } from '../../links/page/useNav';
import { useGetStyle } from '../../style/useGetStyle';
import { useYukseklikHam } from '../../style/useWindowSizes';
import { CiftDokunusEngeli } from '../CiftDokunusEngeli';
import { HataSiniri } from '../HataSiniri';
import { View } from '../hamGorunumler';
import { HataMesaji } from '../page/HataMesaji';
import { Yazi } from '../Yazi';
import { AcilirMenuBaslik } from './AcilirMenuBaslik';
import { acilirMenuContextDebug } from './AcilirMenuNativeProvider';
import { acikMenuEkle, MenuEviContext } from './acikMenuler';
import type { AcilirMenuIcerigi, AcilirMenuProps } from './acilirMenuProps';
import { useOnModalKapatKoduDegisti } from './useModalKapatHepsi';

const renkler: Record<string, [sayfa: string, tutamac: string]> = {
  forceSiyah: ['bg-siyah-gunduz', 'bg-text-silik-gece'],
  ters: ['bg-ana-ters', 'bg-text-silik-ters'],
  transparent: ['bg-transparent', 'bg-text-silik'],
};
const varsayilanRenkler = ['bg-ana', 'bg-text-silik'] as const;
const yanBosluk = { paddingHorizontal: 16 };
// A title row or a picture at the very top keeps to the sheet's round corners.
const koseler = { borderTopLeftRadius: 15, borderTopRightRadius: 15, overflow: 'hidden' } as const;

// As one element the sheet could not be entered by the screen reader; its parts have English names.
const sessiz = { accessible: false, accessibilityRole: null, accessibilityLabel: null } as const;
const Zemin = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[zeminKosesi, style]} />
);
const zeminKosesi = { borderRadius: 15 };

const Engelli = ({ children }: { children?: ReactNode }) => (
  <>
    {children}
    <CiftDokunusEngeli />
  </>
);

// The toolkit's spring would go on for a third of a second after anybody can see it move, and swallow presses meanwhile.
const hareket = platformBilgileri.androidP
  ? undefined
  : { damping: 500, stiffness: 1000, mass: 3, overshootClamping: true, energyThreshold: 1e-5 };

type Props = Pick<
  AcilirMenuProps,
  | 'onKapaniyor'
  | 'baslik'
  | 'baskinBg'
  | 'renkTuru'
  | 'nativeIsHasInput'
  | 'nativeIsNoDynamic'
  | 'noCloseOnPressBackground'
  | 'nativeNoCloseOnSwipe'
> & {
  isOpen: boolean;
  icerik: AcilirMenuIcerigi;
  kapat: (neden?: string) => void;
  /** The sheet has gone, whatever closed it. */
  onClose: () => void;
};

const Govde = ({ icerik, kapat }: Pick<Props, 'icerik' | 'kapat'>) =>
  icerik({ setHiddenVisible: kapat });

/** One opening of a sheet, from its first rise until it has slid away. */
export function AcilirMenuIc({
  isOpen,
  icerik,
  kapat,
  onClose,
  onKapaniyor,
  baslik,
  baskinBg,
  renkTuru = '',
  nativeIsHasInput,
  nativeIsNoDynamic,
  noCloseOnPressBackground,
  nativeNoCloseOnSwipe,
}: Props) {
  const sayfaRef = useRef<BottomSheetModal>(null);
  const [kod] = useState(() => kodOlustur(4));
  const log = useLog(`AcilirMenu ${kod}`, acilirMenuContextDebug);
  const kalktiMi = useRef(false);
  const bittiMi = useRef(false);
  const listedenCikar = useRef<(() => void) | undefined>(undefined);
  const ev = useContext(MenuEviContext);
  const nav = useNav();
  const { kapat: kapatYazisi } = useCeviri('ortak');
  const kapatBilgisi = useEkMetin()('menuyuKapatir');
  const azHareket = useReducedMotion();
  const enFazlaYukseklik = (useYukseklikHam() * 4) / 5;
  const [sayfaRengi, tutamacRengi] = Object.hasOwn(renkler, renkTuru)
    ? (renkler[renkTuru] ?? varsayilanRenkler)
    : varsayilanRenkler;
  const sayfaStili = useGetStyle({ classlar: sayfaRengi }).style as StyleProp<ViewStyle>;
  const tutamacStili = useGetStyle({ classlar: tutamacRengi }).style as StyleProp<ViewStyle>;

  useEffect(() => {
    bittiMi.current = false;
    return () => {
      // Its owner has gone, and what the sheet says while it slides away concerns nobody.
      bittiMi.current = true;
      listedenCikar.current?.();
      listedenCikar.current = undefined;
    };
  }, []);
  useOnModalKapatKoduDegisti(kapat);
  // Work that the content began may end when the sheet stands open for something else.
  const icerigiKapat = useNonReactiveCallback(() => {
    if (!bittiMi.current) kapat();
  });
  // A page that the content opens would lie below the sheet; a modal lies over it.
  const sayfaOrtuldu = useNonReactiveCallback(() => {
    if (!odakEkraniBul()?.modalMi) icerigiKapat();
  });
  useEffect(() => nav.navigation.addListener('blur', sayfaOrtuldu), [nav, sayfaOrtuldu]);

  const kapandi = useNonReactiveCallback(() => {
    if (bittiMi.current) return;
    bittiMi.current = true;
    listedenCikar.current?.();
    onClose();
  });
  const acildi = useNonReactiveCallback(() => {
    if (bittiMi.current) return;
    const geri = () => (kalktiMi.current ? sayfaRef.current?.dismiss() : kapat());
    listedenCikar.current ??= acikMenuEkle(geri, ev);
  });
  useEffect(() => {
    log(isOpen ? 'opened' : 'noOpen');
    if (isOpen) {
      sayfaRef.current?.present();
      // The back button already means a sheet that has yet to rise.
      acildi();
      return;
    }
    // One that has not risen yet would do so after its owner has gone, and stand there empty for ever.
    sayfaRef.current?.dismiss();
    // Of a sheet that never rose the toolkit says nothing.
    if (!kalktiMi.current) kapandi();
  }, [isOpen, log, kapandi, acildi]);
  const degisti = useNonReactiveCallback((sira: number) => {
    log('index', sira);
    if (sira < 0) kapandi();
    else acildi();
  });
  const hareketEdiyor = useNonReactiveCallback((_nereden: number, nereye: number) => {
    kalktiMi.current = true;
    onKapaniyor?.(nereye < 0 || !isOpen);
    // The back button already means a sheet that is still rising.
    if (nereye >= 0 && isOpen) return acildi();
    // And no longer one that slides away: pressed twice, it also leaves the page.
    listedenCikar.current?.();
    listedenCikar.current = undefined;
  });

  const arkaPlan = useCallback(
    (props: BottomSheetBackdropProps) => (
      <BottomSheetBackdrop
        {...props}
        opacity={baskinBg ? 0.85 : 0.5}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        pressBehavior={noCloseOnPressBackground ? 'none' : 'close'}
        accessible={!noCloseOnPressBackground}
        accessibilityLabel={kapatYazisi}
        accessibilityHint={kapatBilgisi}
      />
    ),
    [baskinBg, noCloseOnPressBackground, kapatYazisi, kapatBilgisi],
  );
  const izleme =
    acilirMenuContextDebug && derlemeBilgileri.beta && `${kod} - ${isOpen ? 'opened' : 'noOpen'}`;
  const tutamac = useCallback(
    (props: BottomSheetHandleProps) => (
      <>
        {!nativeNoCloseOnSwipe && (
          <BottomSheetHandle {...props} {...sessiz} indicatorStyle={tutamacStili} />
        )}
        {!!baslik && <AcilirMenuBaslik>{baslik}</AcilirMenuBaslik>}
        {!!izleme && <Yazi>{izleme}</Yazi>}
      </>
    ),
    [baslik, nativeNoCloseOnSwipe, tutamacStili, izleme],
  );

  const sabitYukseklik = !!nativeIsHasInput || !!nativeIsNoDynamic;
  const oran = nativeIsHasInput && !platformBilgileri.androidP ? '55%' : '80%';
  return (
    <BottomSheetModal
      ref={sayfaRef}
      index={0}
      snapPoints={sabitYukseklik ? [oran] : undefined}
      enableDynamicSizing={!sabitYukseklik}
      maxDynamicContentSize={enFazlaYukseklik}
      topInset={50}
      bottomInset={0}
      overDragResistanceFactor={3}
      stackBehavior="push"
      keyboardBehavior="interactive"
      keyboardBlurBehavior="none"
      // The window no longer shrinks for the keyboard: apps draw from edge to edge.
      android_keyboardInputMode="adjustPan"
      enableDismissOnClose
      enableContentPanningGesture
      enablePanDownToClose={!nativeNoCloseOnSwipe}
      enableHandlePanningGesture={!nativeNoCloseOnSwipe}
      animationConfigs={hareket}
      overrideReduceMotion={azHareket ? ReduceMotion.Never : undefined}
      style={koseler}
      containerStyle={yanBosluk}
      containerComponent={Engelli}
      backgroundStyle={sayfaStili}
      backgroundComponent={Zemin}
      backdropComponent={arkaPlan}
      handleComponent={tutamac}
      {...sessiz}
      onChange={degisti}
      onAnimate={hareketEdiyor}
      onDismiss={kapandi}
    >
      <AcilirMenuIcContextProvider isMenuIci nav={nav}>
        {isOpen ? (
          <HataSiniri Yerine={HataMesaji}>
            <Govde icerik={icerik} kapat={icerigiKapat} />
          </HataSiniri>
        ) : null}
      </AcilirMenuIcContextProvider>
    </BottomSheetModal>
  );
}
