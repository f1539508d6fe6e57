/*
 * Draws the bare app, bundled apart from the real one: a root stack holds a drawer, six bottom
 * tabs, a stack in each and three top tabs over a list. The list fetches its rows when it is
 * mounted and draws them with plain inline styles, in a FlashList for feeds or an inverted
 * FlatList for messages, as the address says. Row heights and list settings have to stay in step
 * with the app, or the ratios that the bench prints would compare unequal work.
 */
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { FlashList } from '@shopify/flash-list';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { FlatList, Pressable, Text, View } from 'react-native';
import { Drawer } from 'react-native-drawer-layout';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { Provider } from 'react-redux';
import { ResimGorunumu } from '../src/device/picture/ResimGorunumu';
import { ikonYollari } from '../src/ui/icon/ikonYollari';

// The same libraries in the same order around plain rows, with nothing of ours: what the app is measured against.

type Satir = {
  id: number;
  /**
   * Sets the height of a plain row, and the kind by which FlashList reuses views.
   */
  renderTuru: string;
  adi?: string;
  resim?: string;
  puan?: string;
  okudu?: string;
  yazarlar?: { adi: string }[];
  takipButon?: object;
  /**
   * In the feed list, its presence tells a post from a plain row.
   */
  uye?: { adi: string; kadi?: string; resim: string };
  alt?: { duvar: { durumParse: { parse: string[] } }; resimler: { resim: string }[] };
  begeniSayisi?: number;
  mesaj?: string;
};
const Kok = createNativeStackNavigator();
const Sekmeler = createBottomTabNavigator();
const Yigin = createNativeStackNavigator();
const UstSekmeler = createMaterialTopTabNavigator();
const istemci = new QueryClient();
/**
 * The reducer hands back the state it was given: the provider needs a store, but no action changes
 * this one.
 */
const store = configureStore({ reducer: (durum = {}) => durum });

/**
 * Kept as literals, so that each is checked to be a key of ikonYollari.
 */
const simgeler = ['MtBegenBos', 'MtRtBos', 'MtYorumBos', 'MtKaydetBos'] as const;

/**
 * The number is compared with undefined because 0 is a count to show: the first post has a
 * begeniSayisi of 0.
 */
const Simge = ({ ad, yazi }: { ad: keyof typeof ikonYollari; yazi?: number }) => (
  <Pressable style={{ flexDirection: 'row' }}>
    <Svg width={20} height={20} viewBox="0 0 24 24">
      <Path d={ikonYollari[ad]} />
    </Svg>
    {yazi !== undefined && <Text>{yazi}</Text>}
  </Pressable>
);

/**
 * Draws the first picture and the first piece of text alone. The photo's height follows from the
 * 800 by 600 in the rows: 390 × 600 / 800 = 292.5, cut to 292.
 */
const gonderiCiz = ({ uye, alt, begeniSayisi }: Satir) => (
  // As high as the app's: as many pass in the same time.
  <Pressable style={{ paddingTop: 16, gap: 10, height: 455 }}>
    <View style={{ flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, gap: 12 }}>
      <Pressable>
        <ResimGorunumu source={uye?.resim} contentFit="cover" style={{ width: 40, height: 40 }} />
      </Pressable>
      <View style={{ flex: 1 }}>
        <Text numberOfLines={1}>{uye?.adi}</Text>
        <View style={{ flexDirection: 'row', gap: 4 }}>
          <Text numberOfLines={1}>{uye?.kadi}</Text>
          <Text>·</Text>
          <Text>3yıl</Text>
        </View>
      </View>
      <Simge ad="MtNoktalarYatay" />
    </View>
    <Pressable>
      <ResimGorunumu
        source={alt?.resimler[0]?.resim}
        contentFit="cover"
        style={{ width: 390, height: 292 }}
      />
    </Pressable>
    <Text style={{ paddingHorizontal: 16 }}>{alt?.duvar.durumParse.parse[0]}</Text>
    <View style={{ flexDirection: 'row', paddingHorizontal: 16, paddingBottom: 10, gap: 24 }}>
      {simgeler.map((simge) => (
        <Simge key={simge} ad={simge} yazi={begeniSayisi} />
      ))}
    </View>
  </Pressable>
);

// As high as the app's rows: as many are drawn on the same way.
const yukseklikler: Record<string, number> = { kitap: 114, yazar: 75, okur: 84, konu: 65 };

/**
 * One markup serves the four kinds. A book gets a picture 90 high and its author's name; the
 * others get 50 and, having no yazarlar, the name of their kind. A kind that yukseklikler does not
 * list has no fixed height and grows with its content.
 */
const duzSatirCiz = (item: Satir) => (
  <View
    style={{
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: 16,
      gap: 16,
      height: yukseklikler[item.renderTuru],
    }}
  >
    <Pressable>
      <ResimGorunumu
        source={item.resim}
        contentFit="cover"
        style={{ width: 50, height: item.renderTuru === 'kitap' ? 90 : 50 }}
      />
    </Pressable>
    <View style={{ flex: 1 }}>
      <Pressable>
        <Text numberOfLines={1}>{item.adi}</Text>
      </Pressable>
      <Pressable>
        <Text numberOfLines={1}>{item.yazarlar?.[0]?.adi ?? item.renderTuru}</Text>
      </Pressable>
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <Svg width={14} height={14} viewBox="0 0 24 24">
          <Path d={ikonYollari.Yildiz} />
        </Svg>
        <Text>{` ${item.puan}/10 · ${item.okudu}`}</Text>
      </View>
    </View>
    {item.takipButon && (
      <Pressable>
        <Text>Takip et</Text>
      </Pressable>
    )}
  </View>
);

/**
 * Unlike the other rows this one has no fixed height: the length of the message sets it, up to 70%
 * of the width.
 */
const mesajCiz = ({ item: { mesaj, uye } }: { item: Satir }) => (
  <Pressable style={{ flexDirection: 'row', alignItems: 'flex-end', padding: 12, gap: 8 }}>
    <ResimGorunumu source={uye?.resim} contentFit="cover" style={{ width: 28, height: 28 }} />
    <View style={{ maxWidth: '70%', padding: 12, borderRadius: 16, backgroundColor: '#eee' }}>
      <Text>{mesaj}</Text>
    </View>
  </Pressable>
);

/**
 * Messages have a uye too, but Liste draws them by mesajCiz, so they are not taken for posts here.
 */
const satirCiz = ({ item }: { item: Satir }) => (item.uye ? gonderiCiz(item) : duzSatirCiz(item));

/**
 * FlashList reuses a view for rows of the same kind, so a book's view is not made over into a
 * reader's.
 */
const satirTuru = (satir: Satir) => satir.renderTuru;

// As high as the app's list, which goes on under its bars: as many rows are drawn at a time.
const listeStili = { marginTop: -104 };

function Liste() {
  const [satirlar, setSatirlar] = useState<Satir[]>([]);
  // The empty dependencies make it one request for each mounted list. Until the answer comes the
  // list has no rows, so the time to the first row includes the fetch.
  useEffect(() => {
    fetch('/yalin/satirlar')
      .then((cevap) => cevap.json())
      .then(({ gonderiler }: { gonderiler: Satir[] }) => setSatirlar(gonderiler));
  }, []);
  // Stands below the hooks, which have to run in the same order on each render. The whole query is
  // compared, question mark included.
  if (location.search === '?sohbet') {
    // Inverted, so that the first row, the newest message, stands at the bottom. A windowSize of 7
    // keeps about three screens of rows on either side of the one in view.
    return (
      <FlatList
        inverted
        data={satirlar}
        renderItem={mesajCiz}
        initialNumToRender={5}
        maxToRenderPerBatch={5}
        updateCellsBatchingPeriod={16}
        windowSize={7}
      />
    );
  }
  return (
    <FlashList data={satirlar} renderItem={satirCiz} getItemType={satirTuru} style={listeStili} />
  );
}

/**
 * Lazy, so that a top tab mounts its Liste when it is first shown; otherwise three lists would
 * fetch and draw at once.
 */
const Akis = () => (
  <UstSekmeler.Navigator screenOptions={{ lazy: true }}>
    {['Akis', 'Kesfet', 'Videolar'].map((ad) => (
      <UstSekmeler.Screen key={ad} name={ad} component={Liste} />
    ))}
  </UstSekmeler.Navigator>
);

/**
 * Each bottom tab gets a stack of its own. Its header stays shown, while those of the root stack
 * and the bottom tabs are hidden.
 */
const Sekme = () => (
  <Yigin.Navigator>
    <Yigin.Screen name="Liste" component={Akis} />
  </Yigin.Navigator>
);

/**
 * The drawer is mounted but stays closed: open is fixed and the handlers do nothing. Bottom tabs
 * are lazy by default, so the first of the six is the one mounted at the start.
 */
const Uygulama = () => (
  <Drawer open={false} onOpen={() => {}} onClose={() => {}} renderDrawerContent={() => null}>
    <Sekmeler.Navigator screenOptions={{ headerShown: false }}>
      {['Bir', 'Iki', 'Uc', 'Dort', 'Bes', 'Alti'].map((ad) => (
        <Sekmeler.Screen key={ad} name={ad} component={Sekme} />
      ))}
    </Sekmeler.Navigator>
  </Drawer>
);

// On the web this mounts into the element with the id root, which the page written by the bench
// provides. The providers stand outside the navigators, so that every screen is within their
// reach.
registerRootComponent(() => (
  <GestureHandlerRootView style={{ flex: 1 }}>
    <SafeAreaProvider>
      <Provider store={store}>
        <QueryClientProvider client={istemci}>
          <NavigationContainer>
            <BottomSheetModalProvider>
              <Kok.Navigator screenOptions={{ headerShown: false }}>
                <Kok.Screen name="Uygulama" component={Uygulama} />
              </Kok.Navigator>
            </BottomSheetModalProvider>
          </NavigationContainer>
        </QueryClientProvider>
      </Provider>
    </SafeAreaProvider>
  </GestureHandlerRootView>
));
