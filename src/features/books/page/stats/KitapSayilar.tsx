/*
 * Shows four figures of a book in a strip: its rating with the number of raters, then how often it
 * was read, liked and viewed. The first three lead into sections of the book's page, while the
 * views have no press action.
 */
import { doluYazi } from '../../../../base/doluYazi';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkKitap } from '../../../../links/useLinkKitap';
import type { Sayi } from '../../../../records/degerler';
import type { Kitap } from '../../../../records/kitap';
import {
  IkonMtBegenDolu,
  IkonMtGozBos,
  IkonOkuyorDolu,
  IkonYildiz,
} from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { SayilarSeridi } from './SayilarSeridi';

/** How a book was rated, and how often it was read, liked and looked at. */
export function KitapSayilar({ kitap, loading }: { kitap: Partial<Kitap>; loading?: boolean }) {
  const m = useCeviri('ortak');
  const kitapLinki = useLinkKitap();
  const { id, seo_adi, puan } = kitap;
  // Without an id there is no book to show or link to. Loading is let through, because the strip
  // then draws placeholders.
  if (!id && !loading) return null;
  // The second argument goes into the link as s: the likes open okurlar with begenenler, the reads
  // open okurlar without one.
  const bolum = (ad: string, s?: string) => kitapLinki({ kitap, id, seo_adi, bolum: ad, s });
  const yazi = (sayi?: Sayi) => String(m.numberToWords(sayi ?? 0));
  // SayilarSeridi uses bilgi as the key of each entry, so these labels must differ from one
  // another.
  const ogeler = [
    {
      Ikon: IkonYildiz,
      ikonColor: 'turuncu',
      baslik: doluYazi`${puan}/10`,
      bilgi: `${yazi(kitap.puan_kisiDuz)} ${m.kisi}`,
      onPress: bolum('incelemeler'),
    },
    {
      Ikon: IkonOkuyorDolu,
      baslik: yazi(kitap.okuduDuz),
      bilgi: m.Okunma,
      onPress: bolum('okurlar'),
    },
    {
      Ikon: IkonMtBegenDolu,
      baslik: yazi(kitap.begeniDuz),
      bilgi: m.Begeni,
      onPress: bolum('okurlar', 'begenenler'),
    },
    { Ikon: IkonMtGozBos, baslik: yazi(kitap.gosterimDuz), bilgi: m.Gosterim },
  ] as const;
  return (
    <Kap className="border-b border-cizgi-thin">
      <SayilarSeridi ogeler={ogeler} loading={loading} />
    </Kap>
  );
}
