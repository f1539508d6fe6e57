/*
 * Shows six counts of a reader in a strip that scrolls sideways, or three placeholders while the
 * profile loads. Each row of `sayilar` ties a label and a count to a press action, and
 * `SayiRender` draws it. The first three lead away through links, the last three to a section of
 * the same profile through `bolum`. When `isGorunur` is not set the counts can still be read, but
 * they are dimmed and cannot be pressed.
 */
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkKitaplik } from '../../../../links/useLinkKitaplik';
import { useLinkOkurTakipler } from '../../../../links/useLinkOkurTakipler';
import type { Sayi } from '../../../../records/degerler';
import type { BasmaEylemi } from '../../../../ui/basmaEylemi';
import { Dugme } from '../../../../ui/Dugme';
import { Kap } from '../../../../ui/Kap';
import { YaziYukleniyor } from '../../../../ui/page/YaziYukleniyor';
import { Scroll } from '../../../../ui/Scroll';
import { Yazi } from '../../../../ui/Yazi';
import type { ProfilOkuru } from '../profilOkuru';
import { useProfilBolumu } from '../useProfilBolumu';
import { okurBlgiItemFntSize } from './okurBilgiOlculeri';

/**
 * `sayi` may be missing from the record; it goes through `nu` before it is put into words.
 */
type SayiProps = { sayi?: Sayi; baslik: string; disabled: boolean; onPress: BasmaEylemi };

function SayiRender({ sayi, baslik, disabled, onPress }: SayiProps) {
  const { numberToWords } = useCeviri('ortak');
  // `hitSlop` makes the touch area 4 larger on each side, since the text itself is small.
  return (
    <Dugme
      className="flex-row gap-1 pv-2 active:opacity-50__i"
      hitSlop={4}
      disabled={disabled}
      onPress={onPress}
    >
      <Yazi fb silik={disabled} fontSize={okurBlgiItemFntSize}>
        {numberToWords(nu(sayi))}
      </Yazi>
      <Yazi silik fontSize={okurBlgiItemFntSize}>
        {baslik}
      </Yazi>
    </Dugme>
  );
}

/** A reader in numbers; each leads to what it counts. */
export function OkurSayilari({ okur, loading }: { okur: ProfilOkuru; loading: boolean }) {
  const { profilSayilar: m } = useCeviri('okurlar');
  const kitaplik = useLinkKitaplik();
  const takipler = useLinkOkurTakipler();
  const bolum = useProfilBolumu(okur);
  // Stands after the link hooks, because React needs the same hooks in the same order on each
  // render, loading or not.
  if (loading) {
    return (
      <Kap className="flex-row gap-4 pv-2">
        {[0, 1, 2].map((sira) => (
          <YaziYukleniyor key={sira} fontSize={okurBlgiItemFntSize} className="w-18" />
        ))}
      </Kap>
    );
  }
  // The order here is the order on screen. The label is also the React key, so the six labels must
  // differ from one another in each language.
  const sayilar: [string, Sayi | undefined, BasmaEylemi][] = [
    [m.kitap, okur.okuduDuz, kitaplik(okur, { raf: 'okuduklari' })],
    [m.takipEdilen, okur.takipEttigiSayisiDuz, takipler({ okur, turu: 'takip' })],
    [m.takipci, okur.takipciSayisiDuz, takipler({ okur, turu: 'takipcileri' })],
    [m.inceleme, okur.incelemeSayisiDuz, bolum('incelemeler')],
    [m.alinti, okur.alintiSayisiDuz, bolum('alintilar')],
    [m.ileti, okur.iletiSayisiDuz, bolum('iletiler')],
  ];
  // The negative right margin lets the strip scroll through the space at the right edge, and
  // `pr-4` inside gives that space back after the last count.
  return (
    <Scroll horizontal scrollCubukGizle className="mr-eksi-4">
      <Kap className="flex-row gap-4 pr-4">
        {sayilar.map(([baslik, sayi, onPress]) => (
          <SayiRender
            key={baslik}
            baslik={baslik}
            sayi={sayi}
            disabled={!nu(okur.isGorunur)}
            onPress={onPress}
          />
        ))}
      </Kap>
    </Scroll>
  );
}
