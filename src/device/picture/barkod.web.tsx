/*
 * Takes a typed code in place of a scanned one: submitting the field hands onKod the same type and
 * text shape that the camera gives.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import type { BarkodKamerasiTuru } from './barkodTuru';

/** A box to type the code in, in the place of the camera. */
export const BarkodKamerasi: BarkodKamerasiTuru = ({ onKod }) => {
  const [text, setText] = useState('');
  return (
    <View style={stiller.kamera}>
      <TextInput
        style={stiller.alan}
        value={text}
        onChangeText={setText}
        placeholder="ISBN / QR"
        placeholderTextColor="#aaa"
        onSubmitEditing={() => {
          // Exactly 13 digits make an ean13, such as 9780306406157; with hyphens the same number
          // goes out as qr. The check digit is not tested.
          const type = /^\d{13}$/.test(text) ? 'ean13' : 'qr';
          // An empty field sends nothing.
          if (text) onKod?.({ type, text });
        }}
      />
    </View>
  );
};
const stiller = StyleSheet.create({
  kamera: { ...StyleSheet.absoluteFill, backgroundColor: '#333', justifyContent: 'center' },
  alan: {
    width: 200,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 8,
    color: '#fff',
    backgroundColor: '#0008',
    textAlign: 'center',
    zIndex: 1,
  },
});
