/*
 * Stands in for the app after an error at the root. The first error leads to a fresh drawing
 * before anything is painted; one within ten seconds of the last shows a message with a button
 * instead.
 */
import { useLayoutEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { renkSemasi } from '../device/screen/renkSemasi';
import { splash } from '../device/screen/splash';
import { ceviriler } from '../lang/ceviriler';
import { dilVarsayilan } from '../lang/diller';
import { dilStateBox } from '../lang/dilStateBox';
import { getStyleRenkler as r } from '../style/getStyleRenkler';
import type { YerineProps } from '../ui/HataSiniri';

const TEKRAR_ARASI = 10_000;
/**
 * Kept outside the component, which is mounted anew for each error. Starting at minus infinity,
 * the first error is never a repeat.
 */
let sonHata = Number.NEGATIVE_INFINITY;

const stiller = StyleSheet.create({
  sayfa: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  yazi: { fontSize: 20, fontWeight: '700', textAlign: 'center' },
  buton: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16, marginTop: 8 },
  butonYazisi: { fontSize: 16, fontWeight: '700', color: r.mavi },
});

/** Draws the app afresh after an error; one that comes back at once shows instead. Leans on nothing that may have failed. */
export function KokHatasi({ yenidenCiz }: YerineProps) {
  // Fixed at mount: the effect sets sonHata, and a later render would otherwise take this same
  // error for a repeat.
  const [yineMi] = useState(() => Date.now() - sonHata < TEKRAR_ARASI);
  useLayoutEffect(() => {
    sonHata = Date.now();
    // The splash may still cover the screen and would hide the message.
    if (yineMi) splash.gizle();
    else yenidenCiz();
  }, [yineMi, yenidenCiz]);
  if (!yineMi) return null;
  const { baslik, buton } = ceviriler[dilStateBox.get() ?? dilVarsayilan].ortak().mesajYaz;
  const geceMi = renkSemasi.oku() === 'dark';
  return (
    <View style={[stiller.sayfa, { backgroundColor: geceMi ? r.anaGece : r.ana }]}>
      <Text style={[stiller.yazi, { color: geceMi ? r.textGece : r.text }]}>{baslik}</Text>
      <Pressable accessibilityRole="button" style={stiller.buton} onPress={yenidenCiz}>
        <Text style={stiller.butonYazisi}>{buton}</Text>
      </Pressable>
    </View>
  );
}
