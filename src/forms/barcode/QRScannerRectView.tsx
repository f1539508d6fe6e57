/*
 * Draws a clear rectangle in a darkened screen, with marked corners, a moving bar and a hint
 * below. The dark parts are separate views around the middle one, so nothing has to be cut out of
 * a single mask. The caller's styles are laid over the defaults, and the merged sizes feed both
 * the layout and the path of the bar, which keeps the two in step. The whole drawing takes no
 * touches, so they reach what lies beneath.
 */
import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  Image,
  type ImageSourcePropType,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { nu } from '../../base/nu';
import { yerelSurucu } from '../../device/screen/yerelSurucu';

type Props = {
  maskColor?: string;
  rectStyle?: ViewStyle;
  cornerStyle?: ViewStyle;
  cornerOffsetSize?: number;
  isShowCorner?: boolean;
  isShowScanBar?: boolean;
  /** Milliseconds. */
  scanBarAnimateTime?: number;
  scanBarAnimateReverse?: boolean;
  scanBarImage?: ImageSourcePropType;
  scanBarStyle?: ViewStyle;
  hintText?: string;
  hintTextStyle?: TextStyle;
};

/**
 * Defaults that rectStyle overrides field by field: a rectStyle with just a width of 200 keeps the
 * height of 220.
 */
const cerceve = {
  height: 220,
  width: 280,
  borderWidth: 0,
  borderColor: '#000000',
  marginBottom: 0,
};
/**
 * The border width here is the thickness of a corner mark, drawn on two sides of its box.
 */
const kose = { height: 32, width: 32, borderWidth: 6, borderColor: '#c80000' };
const cubuk: ViewStyle = { marginHorizontal: 8, borderRadius: 2, backgroundColor: '#c80000' };
const ipucu: TextStyle = {
  color: '#fff',
  fontSize: 14,
  backgroundColor: 'transparent',
  marginTop: 32,
};
const CUBUK_YUKSEKLIGI = 4;
/**
 * The capitals matter: 'Top' is put into borderTopWidth as it stands and lowercased for the
 * position key top.
 */
const koseler = [
  ['Top', 'Left'],
  ['Top', 'Right'],
  ['Bottom', 'Left'],
  ['Bottom', 'Right'],
] as const;

type HareketProps = { bas: number; son: number; sure: number; geriDoner: boolean };

function useCubukHareketi({ bas, son, sure, geriDoner }: HareketProps) {
  // Made once and kept across drawings, so that the view stays bound to the value that the loop
  // moves.
  const [yer] = useState(() => new Animated.Value(bas));
  useEffect(() => {
    const git = (toValue: number) =>
      Animated.timing(yer, {
        toValue,
        duration: sure,
        easing: Easing.linear,
        // Work that waits for the end of interactions would wait for ever.
        isInteraction: false,
        useNativeDriver: yerelSurucu,
      });
    // A change of size or time starts the bar from the top of its new path.
    yer.setValue(bas);
    // One way, the loop jumps back to the start after each run. With geriDoner, sure is the time
    // of each direction, so 3000 makes a full round of 6000 milliseconds.
    const hareket = Animated.loop(geriDoner ? Animated.sequence([git(son), git(bas)]) : git(son));
    hareket.start();
    // Without this, the loop of the earlier path would go on after a change or after unmounting.
    return () => hareket.stop();
  }, [yer, bas, son, sure, geriDoner]);
  return yer;
}

/** The frame that a code is held into, with a bar that runs through it. */
export function QRScannerRectView({
  maskColor = '#0000004D',
  rectStyle,
  cornerStyle,
  cornerOffsetSize = 0,
  isShowCorner = true,
  isShowScanBar = true,
  scanBarAnimateTime = 3000,
  scanBarAnimateReverse = false,
  scanBarImage,
  scanBarStyle,
  hintText = '',
  hintTextStyle,
}: Props) {
  // These three are taken out because they are drawn elsewhere: the margin as a masked strip at
  // the very bottom, the border on the inner view. Left in dis, the margin would open an
  // undarkened gap.
  const { marginBottom, borderWidth, borderColor, ...dis } = { ...cerceve, ...rectStyle };
  const {
    borderWidth: kalinlik,
    borderColor: koseRengi,
    ...koseBoyu
  } = { ...kose, ...cornerStyle };
  // The height comes first, so that scanBarStyle can replace it.
  const cubukStili = { height: CUBUK_YUKSEKLIGI, ...cubuk, ...scanBarStyle };
  const yukseklik = nu(dis.height);
  const genislik = nu(dis.width);
  // The bar moves between the corner marks' thickness at the top and the same distance at the
  // bottom, less its own height. With the default sizes taken as plain numbers it goes from 6 to
  // 220 - (0 + 0 + 6) - 4 = 210, where its lower edge is at 214, 6 above the end.
  const y = useCubukHareketi({
    bas: nu(kalinlik),
    son:
      yukseklik -
      (nu(borderWidth) + cornerOffsetSize + nu(kalinlik)) -
      (isShowScanBar ? nu(cubukStili.height) : 0),
    sure: scanBarAnimateTime,
    geriDoner: scanBarAnimateReverse,
  });
  // Shared by the areas above, left, right and below; the equal flex centres the rectangle, with
  // marginBottom pushing it up.
  const maske = { flex: 1, backgroundColor: maskColor };
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents="none">
      <View style={maske} />
      <View style={stiller.satir}>
        <View style={maske} />
        <View style={[dis, stiller.orta]}>
          <View
            style={{
              width: genislik - cornerOffsetSize * 2,
              height: yukseklik - cornerOffsetSize * 2,
              borderWidth,
              borderColor,
            }}
          >
            {isShowScanBar && (
              <Animated.View style={{ transform: [{ translateY: y }] }}>
                {scanBarImage ? (
                  <Image
                    source={scanBarImage}
                    resizeMode="contain"
                    style={{ width: genislik - nu(cubukStili.marginHorizontal) * 2 }}
                  />
                ) : (
                  <View style={cubukStili} />
                )}
              </Animated.View>
            )}
          </View>
          {isShowCorner &&
            koseler.map(([dikey, yatay]) => (
              <View
                key={dikey + yatay}
                style={[
                  stiller.kose,
                  koseBoyu,
                  {
                    borderColor: koseRengi,
                    [dikey.toLowerCase()]: 0,
                    [yatay.toLowerCase()]: 0,
                    [`border${dikey}Width`]: kalinlik,
                    [`border${yatay}Width`]: kalinlik,
                  },
                ]}
              />
            ))}
        </View>
        <View style={maske} />
      </View>
      <View style={[maske, stiller.ipucu]}>
        <Text style={[ipucu, hintTextStyle]} numberOfLines={1}>
          {hintText}
        </Text>
      </View>
      <View style={{ height: marginBottom, backgroundColor: maskColor }} />
    </View>
  );
}
const stiller = StyleSheet.create({
  satir: { flexDirection: 'row' },
  orta: { alignItems: 'center', justifyContent: 'center' },
  kose: { position: 'absolute' },
  ipucu: { alignItems: 'center' },
});
