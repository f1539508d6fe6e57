import { portreYok, resimCek, resimYok } from '../ui/picture/resimAdresleri';

/** Shown in the place of a missing or withheld picture. */
export const varsayilanResimler = {
  kapak: resimCek('/resimler/Logo/131_ask-tile3.jpg'),
  profil: portreYok,
  kitap: resimYok,
  yazar: resimYok,
  konu: resimYok,
} as const;

/**
 * The path brings its own slash: '/kare/kaynak_100.png' is looked up under
 * '/logo/yeniLogoV2/kare/'.
 */
const logo = (yol: string) => resimCek(`/logo/yeniLogoV2${yol}`);

export const logoConfig = {
  kare: logo('/kare/kaynak_100.png'),
  kareGece: logo('/kare_dark/kaynak_100.png'),
  logo: logo('/yatay/kaynak_200x34.png'),
  logoGece: logo('/yatay_dark/kaynak_200x34.png'),
  sosyal: resimCek('/resimler/kitaplar/24_57dd1_1606935916.jpg'),
} as const;
