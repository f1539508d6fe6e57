/*
 * Draws rows with one of several list components and tells them whether they are in view. listeSec
 * picks the component at the first drawing; the rows come from dataRef2, with dataDegisim as the
 * sign that they changed. Reports of visible rows go into the gorunurluk store, which
 * ListeSatirGorunumu reads, so the list itself needn't be drawn again for them. That store is
 * active only while the app is in front and the screen has focus. Scroll operations are offered to
 * the owner through listIslemRef.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { AnimatedFlashList, FlashList } from '@shopify/flash-list';
import {
  type ComponentType,
  memo,
  type Ref,
  useCallback,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
  type ViewStyle,
  type ViewToken,
} from 'react-native';
import { getRenderTuru } from '../api/getRenderTuru';
import { getStateRef } from '../base/getStateRef';
import { refiObjYap } from '../base/odak';
import { useNonReactiveCallback } from '../base/useNonReactiveCallback';
import { useSeyrekBildirim } from '../base/useSeyrekBildirim';
import { aramaliKaydirma } from '../device/input/klavye';
import { sayfaliKaydirma } from '../device/screen/sayfaliKaydirma';
import { YenilemeDenetimi } from '../device/screen/YenilemeDenetimi';
import { yerelSurucu } from '../device/screen/yerelSurucu';
import { useAcilirMenuIsIc } from '../links/page/AcilirMenuIcContext';
import { useDurum } from '../state/useDurum';
import { useMevcutTema } from '../style/temaContext';
import { useScrollRenk, useYukleniyorTintColor } from '../style/temaYardimcilari';
import { useGetStyle } from '../style/useGetStyle';
import { HataSiniri } from '../ui/HataSiniri';
import { Kap } from '../ui/Kap';
import { Yukleniyor } from '../ui/page/Yukleniyor';
import { scrollToYHooks } from '../ui/scrollToYHooks';
import { titretIos } from '../ui/titret';
import { EkleAltindaContext } from './EkleAltindaContext';
import { gorunurlukYap } from './gorunurluk';
import { ListeNativeItemSeparator } from './ListeNativeItemSeparator';
import { ListeSatirGorunumu } from './ListeSatirGorunumu';
import type { ListeHamProps } from './listeHamProps';
import type { ListeSatiri } from './listeTurleri';
import { satirGorunsun } from './satirGorunsun';
import { useNativeIsFocused } from './useNativeIsFocused';
import { useReFocus } from './useReFocus';
import { useSatirAnahtarlari } from './useSatirAnahtarlari';
import { useSayfadaKal } from './useSayfadaKal';
import { useYenilemeBoslugu } from './useYenilemeBoslugu';

/**
 * Milliseconds, about one frame at 60 frames a second.
 */
const HER_KARE = 16;
/**
 * An offset far beyond real content, with which asagiyaGit asks for the very bottom.
 */
const EN_ALT = 312312987312930;
/**
 * A row counts as visible once 70 percent of it has been in view for 200 ms. It is a constant
 * because FlatList does not accept another viewabilityConfig after mounting.
 */
const gorunurlukAyari = { itemVisiblePercentThreshold: 70, minimumViewTime: 200 };
const headerStili = { zIndex: 20000 };
const androidYenilemeRenkleri = ['#000000'];

/**
 * windowSize counts in heights of the list: 7 means the visible part and about three more on
 * either side stay drawn.
 */
const duzListeAyarlari = {
  initialNumToRender: 5,
  maxToRenderPerBatch: 5,
  updateCellsBatchingPeriod: 16,
  windowSize: 7,
  removeClippedSubviews: true,
  scrollEventThrottle: 60,
};
/**
 * When rows are inserted, the first visible child from index 1 on is held in place, so the
 * reader's position doesn't jump.
 */
const tersListeAyarlari = { maintainVisibleContentPosition: { minIndexForVisible: 1 } };
/**
 * With getItemType a cell is reused only for a row of the same type. The object is also compared
 * by identity to tell a recycling list, so spreading it into a new one would break that test.
 */
const geriDonusumluAyarlar = {
  getItemType: getRenderTuru,
  // The first rows come together. Two by two, which is the default, the list is drawn five times before it shows.
  overrideProps: { initialDrawBatchSize: 8 },
};

/**
 * Repeats initialDrawBatchSize because this object replaces the whole overrideProps of the
 * settings; the two are not merged.
 */
const sayfaliOzellikler = { ...geriDonusumluAyarlar.overrideProps, ...sayfaliKaydirma };

type ListeGorunumu = ComponentType<Record<string, unknown>>;

/**
 * The order of the tests matters: inverted wins over being in a menu, and a menu wins over
 * nativeListe. animatedVal changes the choice only for 'flashlist', so 'flatlist' with animatedVal
 * stays a FlatList.
 */
function listeSec(
  isMenuIci: boolean,
  { inverted, nativeListe = 'flashlist', animatedVal }: ListeHamProps,
) {
  if (inverted)
    return { Gorunum: FlatList, ayarlar: { ...duzListeAyarlari, ...tersListeAyarlari } };
  if (isMenuIci) return { Gorunum: BottomSheetFlatList, ayarlar: duzListeAyarlari };
  if (nativeListe === 'animatedFlashlist' || (nativeListe === 'flashlist' && animatedVal)) {
    return { Gorunum: AnimatedFlashList, ayarlar: geriDonusumluAyarlar };
  }
  if (nativeListe === 'flashlist') return { Gorunum: FlashList, ayarlar: geriDonusumluAyarlar };
  return { Gorunum: FlatList, ayarlar: duzListeAyarlari };
}

/** Tells the rows whether their screen can be seen. */
function OdakIzleyici({ odaklandi }: { odaklandi: (odakta: boolean) => void }) {
  const odakta = useNativeIsFocused();
  useEffect(() => odaklandi(odakta), [odakta, odaklandi]);
  return null;
}

function ListeHamHam(p: ListeHamProps) {
  const { inverted, animatedVal, onScroll, renderItem, onYenile, listIslemRef } = p;
  const { isMenuIci } = useAcilirMenuIsIc();
  const ekleAltindaMi = useContext(EkleAltindaContext);
  const tema = useMevcutTema();
  const cubukRengi = useScrollRenk(tema);
  const yenilemeRengi = useYukleniyorTintColor({ mevcutTema: tema });
  const kendiRefi = useRef<unknown>(null);
  const listRef = p.listRef ?? kendiRefi;
  // The initializer gives each mounted list one store that keeps its identity, so rows stay
  // subscribed and satirCiz isn't made anew for it.
  const [gorunurluk] = useState(gorunurlukYap);
  const yenilemeBoslugu = useYenilemeBoslugu(p.nativeOffsetTop, p.nativeYenileniyorOffsetTop);

  const onPlanda = useDurum((durum) => durum.genelCevap.appFocus);
  // Starts as true and stays so inside a menu, where OdakIzleyici is not mounted.
  const [odakta, setOdakta] = useState(true);
  useEffect(() => gorunurluk.etkinYap(onPlanda && odakta), [gorunurluk, onPlanda, odakta]);

  const usteCik = useNonReactiveCallback(() => scrollToYHooks(listRef, 0));
  const usteCikRef = useRef<() => void>(usteCik);
  useReFocus(usteCikRef);
  useReFocus(usteCikRef, 'tabPress', true);
  useEffect(() => {
    if (!refiObjYap(listIslemRef)) return;
    const asagiyaGit = () => scrollToYHooks(listRef, EN_ALT);
    const satiriGoster = (sira: number) => satirGorunsun(listRef, sira);
    // Adds to the object instead of replacing it, so operations put there by another holder of the
    // ref remain.
    Object.assign(listIslemRef.current, { usteCik, asagiyaGit, satiriGoster });
  }, [listIslemRef, listRef, usteCik]);

  // FlatList throws when onViewableItemsChanged changes after mounting, so the handler goes
  // through useNonReactiveCallback instead of being passed as a new function on each drawing.
  const gorunenlerDegisti = useNonReactiveCallback(({ changed }: { changed: ViewToken[] }) => {
    gorunurluk.isle(changed);
    for (const { item, index, isViewable } of changed) {
      // A ViewToken may have a null index; such an entry has no place to report.
      if (index !== null) p.onVisibledItemChange?.({ item, isVisible: isViewable, index });
    }
  });
  // Chosen once for the life of the list: another component type would mount a new list and lose
  // the scroll position. Later changes of nativeListe or animatedVal therefore don't switch it.
  const [{ Gorunum, ayarlar }] = useState(() => listeSec(isMenuIci, p));
  const geriDonusumlu = ayarlar === geriDonusumluAyarlar;
  // A plain list is told seldom enough.
  const kaydirmaBildir = useSeyrekBildirim(
    onScroll,
    geriDonusumlu ? (p.scrollEventThrottle ?? 120) : 0,
  );
  const kaydi = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    kaydirmaBildir(nativeEvent.contentOffset.y);
  // With animatedVal the event writes the offset into that value and calls kaydi as listener.
  // Without it kaydi is attached directly, and only if someone wants onScroll.
  const kaydirma = animatedVal
    ? Animated.event([{ nativeEvent: { contentOffset: { y: animatedVal.current } } }], {
        // The other lists call what they are given; an event of the phone's own thread is no function.
        useNativeDriver: yerelSurucu && Gorunum === AnimatedFlashList,
        listener: kaydi,
      })
    : onScroll && kaydi;

  // Rows are drawn within the list's own drawing, so that a new renderer needs a new function.
  const satirCiz = useCallback(
    ({ item, index }: { item: ListeSatiri; index: number }) => (
      <HataSiniri kayit={item}>
        <ListeSatirGorunumu
          item={item}
          index={index}
          renderItem={renderItem}
          gorunurluk={gorunurluk}
        />
      </HataSiniri>
    ),
    [renderItem, gorunurluk],
  );
  const icerik = useGetStyle({
    classlar: p.nativeContentClassName,
    ozelStil: p.nativeContentStyle2,
  });
  // The offset comes last and so wins over a paddingTop from the styles. The test is for
  // undefined, so an offset of 0 also replaces it.
  const icerikStili = StyleSheet.flatten([
    icerik.style as ViewStyle,
    p.nativeOffsetTop !== undefined && { paddingTop: p.nativeOffsetTop },
  ]);

  // The rows live in a ref, and changing them there draws nothing. The owner has to pass a new
  // dataDegisim to get past memo and have them read again.
  const satirlar = getStateRef(p.dataRef2, p.dataDegisim);
  const satirAnahtari = useSatirAnahtarlari(listRef, satirlar, p.keyExtractor);
  const yerlesti = useSayfadaKal(listRef, p.sayfaYuksekligi);
  // The components differ in their prop types, so the cast to one loose type is needed. It also
  // turns off checking: a misspelt prop below raises no type error.
  const Liste = Gorunum as unknown as ListeGorunumu;
  // Later spreads win. The plain settings hold scrollEventThrottle 60 and so replace the value
  // given above, while a recycling list keeps at most 16. The paged settings come last, since they
  // must replace the overrideProps from ayarlar.
  return (
    <>
      {!isMenuIci && <OdakIzleyici odaklandi={setOdakta} />}
      <Liste
        ref={listRef as Ref<never>}
        data={satirlar}
        // A row that has only moved is told its new place.
        extraData={p.dataDegisim}
        renderItem={satirCiz}
        keyExtractor={satirAnahtari}
        inverted={inverted}
        // The list hears of every frame: told less often, it draws many new rows at once.
        scrollEventThrottle={Math.min(p.scrollEventThrottle ?? HER_KARE, HER_KARE)}
        onScroll={kaydirma}
        onEndReached={p.onScrollAlt}
        onStartReached={geriDonusumlu ? p.onStartReached : undefined}
        stickyHeaderIndices={p.stickyHeaderIndices}
        keyboardDismissMode={p.keyboardDismissMode}
        keyboardShouldPersistTaps={p.keyboardShouldPersistTaps ?? 'always'}
        showsVerticalScrollIndicator={!p.nativeCubukGizle}
        indicatorStyle={cubukRengi}
        onScrollBeginDrag={p.nativeOnScrollBeginDrag}
        onScrollEndDrag={p.nativeOnScrollEndDrag}
        onMomentumScrollBegin={p.nativeOnMomentumScrollBegin}
        onMomentumScrollEnd={p.nativeOnMomentumScrollEnd}
        contentContainerStyle={icerikStili}
        ItemSeparatorComponent={p.nativeNoReklam ? undefined : ListeNativeItemSeparator}
        ListHeaderComponentStyle={headerStili}
        ListHeaderComponent={
          <>
            {p.yenileniyorWithHeader && <Yukleniyor />}
            {p.header}
          </>
        }
        ListFooterComponent={
          <>
            {p.footer}
            {isMenuIci && <Kap className="pb-safe-xl w-full" />}
            {/* What the last row offers comes out from under it. */}
            {ekleAltindaMi && !!satirlar?.length && <Kap className="h-16" />}
          </>
        }
        // An inverted list turns its empty view the right way up by a style, which only a plain view takes.
        ListEmptyComponent={inverted ? <View>{p.bosRender}</View> : p.bosRender}
        {...(!p.noAnaliz && {
          viewabilityConfig: gorunurlukAyari,
          onViewableItemsChanged: gorunenlerDegisti,
        })}
        refreshControl={
          onYenile && !isMenuIci ? (
            <YenilemeDenetimi
              refreshing={p.yenileniyor ?? false}
              progressViewOffset={yenilemeBoslugu}
              tintColor={yenilemeRengi}
              colors={androidYenilemeRenkleri}
              onRefresh={() => {
                // No refresh state is kept here: the refreshing flag follows p.yenileniyor, which
                // the owner of onYenile has to raise and lower.
                onYenile();
                titretIos('dokunma');
              }}
            />
          ) : undefined
        }
        {...ayarlar}
        {...(p.nativeAramali && aramaliKaydirma)}
        {...(p.sayfaYuksekligi && {
          overrideProps: sayfaliOzellikler,
          onCommitLayoutEffect: yerlesti,
        })}
      />
    </>
  );
}

/** Draws the rows of a list and tells each whether it can be seen. */
export const ListeHam = memo(ListeHamHam);
