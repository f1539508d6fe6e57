/*
 * Makes the day and night themes for React Navigation from the app's own palettes, once, when the
 * module loads.
 */
import type { Theme } from '@react-navigation/native';
import { geceTemasi, gunduzTemasi, type TemaPaleti } from './temaPaletleri';

/**
 * The family stays the same for all four; only the weight tells them apart.
 */
const kalinlik = (fontWeight: '400' | '500' | '700' | '900') => ({
  fontFamily: 'Inter',
  fontWeight,
});

/**
 * The page colour lies behind the screens, while cards take the palette's general background.
 */
const navTemasi = (dark: boolean, tema: TemaPaleti): Theme => ({
  dark,
  colors: {
    background: tema.sayfaBackgroundColor,
    card: tema.backgroundColor,
    text: tema.yaziColor,
    primary: tema.linkColor,
    border: tema.borderColor,
    notification: tema.linkColor,
  },
  fonts: {
    regular: kalinlik('400'),
    medium: kalinlik('500'),
    bold: kalinlik('700'),
    heavy: kalinlik('900'),
  },
});

export const navGunduzTema = navTemasi(false, gunduzTemasi);
export const navGeceTema = navTemasi(true, geceTemasi);
