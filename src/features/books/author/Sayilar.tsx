/*
 * Lays out four figures about an author in a strip: the rating with its number of voters, then
 * reads, likes and views. Only the rating can be pressed, and it leads to the author's reviews.
 */
import { memo } from 'react';
import { metni } from '../../../base/metni';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkYazar } from '../../../links/useLinkYazar';
import type { Sayi } from '../../../records/degerler';
import type { Yazar } from '../../../records/yazar';
import {
  IkonMtBegenDolu,
  IkonMtGozBos,
  IkonOkuyorDolu,
  IkonYildiz,
} from '../../../ui/icon/ikonlar';
import { SayilarSeridi } from '../page/stats/SayilarSeridi';

function SayilarHam({ yazar, loading }: { yazar: Partial<Yazar>; loading: boolean }) {
  const m = useCeviri('yazarlar');
  const { numberToWords } = useCeviri('ortak');
  const yazarLinki = useLinkYazar();
  const { puan_kisiDuz: kisi, okuduDuz: okuma, begeniDuz: begeni, gosterimDuz: gosterim } = yazar;
  // The link that led here brings the author's name and rating at most.
  const gelmediMi = [kisi, okuma, begeni, gosterim].every((sayi) => sayi === undefined);
  // While loading, the strip appears in its loading form. Afterwards it needs an id and at least
  // one count that is not undefined; a count of 0 has arrived and keeps the strip.
  if ((!yazar.id || gelmediMi) && !loading) return null;
  // With the strip shown, a single missing count reads as 0: given reads of 1200 and no voters,
  // the first entry has 0 voters.
  const yazi = (sayi?: Sayi) => String(numberToWords(sayi ?? 0));
  return (
    <SayilarSeridi
      loading={loading}
      ogeler={[
        {
          Ikon: IkonYildiz,
          ikonColor: 'turuncu',
          baslik: `${metni(yazar.puan) || 0}/10`,
          bilgi: `${yazi(kisi)} ${m.kisi}`,
          onPress: yazarLinki({ yazar, bolum: 'incelemeler' }),
        },
        { Ikon: IkonOkuyorDolu, baslik: yazi(okuma), bilgi: m.okunma },
        { Ikon: IkonMtBegenDolu, baslik: yazi(begeni), bilgi: m.begeni },
        { Ikon: IkonMtGozBos, baslik: yazi(gosterim), bilgi: m.gosterim },
      ]}
    />
  );
}

/** How an author was rated, and how often read, liked and looked at. */
export const Sayilar = memo(SayilarHam);
