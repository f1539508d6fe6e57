import { type ReactNode, useState } from 'react';
import { Animated, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { type Dokunulan, DokunulanContext, type Suruklenen, SWIPE_GENISLIGI } from './suruklenen';

const SURTUNME = 2;
// Seconds for which a message let go of would run on.
const SAVURMA = 0.05;
const ESIK = 10;
const DONUS_SURESI = 150;

const dolu: ViewStyle = { flex: 1 };

type Props = { children: ReactNode; style?: ViewStyle };

/** How far the message goes with the finger: to its own side, and no further than its icon is wide. */
function kaymasi({ solMu }: Suruklenen, parmak: number) {
  const uzaklik = parmak / SURTUNME;
  return solMu
    ? Math.min(Math.max(uzaklik, 0), SWIPE_GENISLIGI)
    : Math.max(Math.min(uzaklik, 0), -SWIPE_GENISLIGI);
}

// The recogniser gets copies of plain variables: what changes lies in the record.
const hareketYap = (dokunulan: Dokunulan) =>
  Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-ESIK, ESIK])
    .failOffsetY([-ESIK, ESIK])
    .onStart(() => {
      dokunulan.cekilen = dokunulan.mesaj;
      dokunulan.cekilen?.cekiliyor(true);
    })
    .onUpdate(({ translationX }) => {
      const { cekilen } = dokunulan;
      cekilen?.kayma.setValue(kaymasi(cekilen, translationX));
    })
    .onFinalize(({ translationX, velocityX }, bittiMi) => {
      const { cekilen } = dokunulan;
      dokunulan.cekilen = undefined;
      if (!cekilen) return;
      const varis = kaymasi(cekilen, translationX + SAVURMA * velocityX);
      if (bittiMi && Math.abs(varis) > SWIPE_GENISLIGI / 2) cekilen.yanitla();
      Animated.timing(cekilen.kayma, {
        toValue: 0,
        duration: DONUS_SURESI,
        useNativeDriver: false,
      }).start(() => cekilen.cekiliyor(false));
    });

/** Lets the messages in it be swiped. One recogniser serves them all: one for each would cost more than its message. */
export function MesajSwipeAlani({ children, style = dolu }: Props) {
  const [{ dokunulan, hareket }] = useState(() => {
    const dokunulan: Dokunulan = {};
    return { dokunulan, hareket: hareketYap(dokunulan) };
  });
  return (
    <DokunulanContext value={dokunulan}>
      <GestureDetector gesture={hareket} touchAction="pan-y" userSelect="auto">
        <View style={style}>{children}</View>
      </GestureDetector>
    </DokunulanContext>
  );
}
