/*
 * Draws a text in a padded, rounded box. The measures are fixed in the style sheet, while the
 * background is picked for the current theme at each render.
 */
import type { ViewStyle } from 'react-native';
import { useMevcutTema } from '../../../style/temaContext';
import { tema_to_style } from '../../../style/temaYardimcilari';
import { RNSS, View } from '../../../ui/hamGorunumler';
import { styleTema } from '../../../ui/styleTema';
import { uiDegiskenler } from '../../../ui/uiDegiskenler';
import { Yazi } from '../../../ui/Yazi';

/**
 * The spread adds the theme's entries under 'Zemin', the same name that `styleTema` is given
 * below, so the two must change together.
 */
const stiller = RNSS.create({
  kutu: { padding: 15, borderRadius: uiDegiskenler.borderRadius, marginBottom: 10 },
  ...tema_to_style('Zemin', ({ alertBg }) => ({ backgroundColor: alertBg })),
});

/** What the service wants readers to know before they ask. */
export const IstekAciklamasi = ({ mesaj }: { mesaj: string }) => (
  <View style={[stiller.kutu, styleTema<ViewStyle, 'Zemin'>(useMevcutTema(), stiller, 'Zemin')]}>
    <Yazi>{mesaj}</Yazi>
  </View>
);
