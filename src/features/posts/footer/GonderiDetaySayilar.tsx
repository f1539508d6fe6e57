import type { Sayi } from '../../../api/kayit/degerler';
import type { Tanidik } from '../../../api/kayit/gonderi';
import type { Okur } from '../../../api/kayit/okur';
import type { GonderiStyle, UxTuru } from '../card/gonderiStyleBul';

type Props = {
  uxTuru: UxTuru;
  gonderiDetay: boolean;
  gosterimSayisi?: Sayi;
  styles: GonderiStyle;
  okur?: Partial<Okur>;
  ekranGoruntusu: boolean;
  gonderiId: Sayi;
  begenenTanidiklar?: Tanidik[];
  tanidikTakipciler?: { sayi?: Sayi; liste?: Tanidik[] };
  paylasimSayisi: number;
  begeniSayisi: number;
  alintiSayisi: number;
  arti1Sayisi: number;
};

/** Will show who liked a post, and how often it was shared and seen. */
export const GonderiDetaySayilar = (_props: Props) => null;
