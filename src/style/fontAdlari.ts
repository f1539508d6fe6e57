import { platformBilgileri } from '../app/platformBilgileri';

/** Font families by class: [class, iOS, Android, weight]. The fonts are registered under exactly these names. */
export const fontlar = [
  ['font', 'Inter-Regular', 'Inter_400Regular', '400'],
  ['font-normal', 'Inter-Regular', 'Inter_400Regular', '400'],
  ['font-light', 'Inter-Light', 'Inter_300Light', '300'],
  ['font-medium', 'Inter-Medium', 'Inter_500Medium', '500'],
  ['font-bold', 'Inter-Bold', 'Inter_700Bold', '700'],
  ['font-black', 'Inter-Black', 'Inter_900Black', '900'],
  ['font-italic', 'Inter-Italic', 'Inter_400Regular_Italic', '400'],
  ['font-lato', 'Lato-Regular', 'Lato_RegularBold', '400'],
  ['font-lato-bold', 'Lato-Bold', 'Lato_700Bold', '700'],
] as const;

export const fontAilesi = (ios: string, android: string) =>
  platformBilgileri.iosP ? ios : android;
