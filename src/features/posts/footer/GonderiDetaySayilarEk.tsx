/*
 * Lists reposts, quotes, arti1 and views as separate items, each behind a narrow box for the dot.
 * Only reposts and quotes can be pressed: the one opens a list of readers, the other the quotes of
 * the post.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useLinkGonderiAlintilar } from '../../../links/useLinkGonderiAlintilar';
import { useLinkOkurListe } from '../../../links/useLinkOkurListe';
import type { Sayi } from '../../../records/degerler';
import type { RenkAdi } from '../../../ui/icon/ikonProps';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';

type Props = {
  gonderiId: Sayi;
  begeniSayisi: number;
  paylasimSayisi: number;
  alintiSayisi: number;
  arti1Sayisi: number;
  gosterimSayisi: number;
  color: RenkAdi;
};

const FONT = 13;

/** The counts that only the page of a post shows, with dots between them. */
export function GonderiDetaySayilarEk(p: Props) {
  const m = useCeviri('ortak');
  const ek = useEkMetin();
  const okurListesiAc = useLinkOkurListe();
  const alintilarLinki = useLinkGonderiAlintilar(p.gonderiId);
  const paylasanlariAc = () =>
    okurListesiAc({
      baslik: ek('gonderiyiPaylasanlar'),
      miniBaslik: ek('okurSayisi')(p.paylasimSayisi),
      id: p.gonderiId,
      turu: 'gonderiPaylasan',
    });
  // The order here is the order on screen, and counts of 0 drop out before the dots are placed.
  // The labels also serve as React keys, so they must differ.
  const ogeler = [
    { sayi: p.paylasimSayisi, ad: m.paylasim, fb: true, onPress: paylasanlariAc },
    { sayi: p.alintiSayisi, ad: m.alinti, fb: true, onPress: alintilarLinki },
    { sayi: p.arti1Sayisi, ad: m.arti1leme },
    { sayi: p.gosterimSayisi, ad: m.gosterim, color: p.color },
  ].filter(({ sayi }) => sayi > 0);
  // The first item has a dot only if the like chip stands before it: 0 likes, 4 reposts and 3
  // quotes give one dot, between the last two. Without a dot the box keeps its width, which
  // offsets the parent's shift to the left.
  return ogeler.map(({ sayi, ad, fb, color = 'silik', onPress }, sira) => (
    <Kap key={ad} className="flex-row items-center">
      <Yazi silik fb textCenter fontSize={FONT} className="w-3">
        {sira > 0 || p.begeniSayisi > 0 ? '·' : ''}
      </Yazi>
      <YaziLink fontSize={FONT} fb={fb} color={color} onPress={onPress}>
        {`${m.numberToWords(sayi)} ${ad}`}
      </YaziLink>
    </Kap>
  ));
}
