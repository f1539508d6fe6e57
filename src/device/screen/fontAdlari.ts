type Yuz = {
  /** Below the project's folder. */
  dosya: string;
  weight: 300 | 400 | 500 | 700 | 900;
  style: 'normal' | 'italic';
};

const yuz = (dosya: string, weight: Yuz['weight'], style: Yuz['style'] = 'normal'): Yuz => ({
  dosya,
  weight,
  style,
});

const light = yuz('node_modules/@expo-google-fonts/inter/300Light/Inter_300Light.ttf', 300);
const regular = yuz('node_modules/@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf', 400);
const medium = yuz('node_modules/@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf', 500);
const bold = yuz('node_modules/@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf', 700);
const black = yuz('node_modules/@expo-google-fonts/inter/900Black/Inter_900Black.ttf', 900);
const italic = yuz(
  'node_modules/@expo-google-fonts/inter/400Regular_Italic/Inter_400Regular_Italic.ttf',
  400,
  'italic',
);
// The packaged ones lack Turkish and Azerbaijani letters.
const lato = yuz('assets/fonts/Lato-Regular.ttf', 400);
const latoBold = yuz('assets/fonts/Lato-Bold.ttf', 700);

/** Asked for by the navigators, on both systems. */
const ortak = { Inter: [regular, medium, bold, black] };

// The families that our styles ask for. The app embeds each under exactly this name.

/** iOS reads these names from inside the files. */
export const iosFontlari = {
  ...ortak,
  'Inter-Light': [light],
  'Inter-Regular': [regular],
  'Inter-Medium': [medium],
  'Inter-Bold': [bold],
  'Inter-Black': [black],
  'Inter-Italic': [italic],
  'Lato-Regular': [lato],
  'Lato-Bold': [latoBold],
};

export const androidFontlari = {
  ...ortak,
  Inter_300Light: [light],
  Inter_400Regular: [regular],
  Inter_500Medium: [medium],
  Inter_700Bold: [bold],
  Inter_900Black: [black],
  Inter_400Regular_Italic: [italic],
  // Not bold, whatever its name says.
  Lato_RegularBold: [lato],
  Lato_700Bold: [latoBold],
};
