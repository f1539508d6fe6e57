/*
 * Shows one breakdown of what a reader has read, as rows or, for years, as boxes, and links each
 * entry to the library filtered by it. The parent supplies the data and the heading. `isSene`
 * picks the look, and together with the entry's author it picks the filter. A long list starts cut
 * short, with a button that opens the rest.
 */
import { doluOgeler } from '../../../../base/doluOgeler';
import { sayisi } from '../../../../base/sayisi';
import { useKayitDurumu } from '../../../../base/useKayitDurumu';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkKitaplik } from '../../../../links/useLinkKitaplik';
import { Widget } from '../../../../lists/Widget';
import { ButonWithIkon } from '../../../../ui/button/ButonWithIkon';
import { Dugme } from '../../../../ui/Dugme';
import { IkonAsagi } from '../../../../ui/icon/ikonlar';
import { Kap } from '../../../../ui/Kap';
import { YazarResmi } from '../../../../ui/picture/YazarResmi';
import { Yazi } from '../../../../ui/Yazi';
import type { ProfilOkuru } from '../profilOkuru';
import type { OkumaSayisi } from './kitaplikGenelBakis';

type Props = {
  okur: ProfilOkuru;
  veri?: OkumaSayisi[] | null;
  yazi: string;
  /** Years, which stand in boxes. */
  isSene?: boolean;
};
/**
 * The hook returns a builder, and the builder returns what a button takes as `onPress`, hence the
 * two nested `ReturnType`s.
 */
type OgeProps = { oge: OkumaSayisi; onPress: ReturnType<ReturnType<typeof useLinkKitaplik>> };

/**
 * Both the length of the cut list and the limit for the button: 10 entries show no button, while
 * 11 show ten entries and the button.
 */
const ILKLER = 10;

function Satir({ oge, onPress }: OgeProps) {
  const { kitap } = useCeviri('ortak');
  return (
    <Dugme
      className="flex-row items-center gap-3 pv-2 min-h-11 rounded-2 active:bg-button-selected"
      onPress={onPress}
    >
      {oge.yazar && <YazarResmi r={oge.yazar.resim} w={32} alt={oge.yazar.adi} />}
      <Yazi className="flex-1">{oge.yazi}</Yazi>
      <Yazi silik fontSize={14}>
        {sayisi(oge.sayi)} {kitap}
      </Yazi>
    </Dugme>
  );
}

function SeneKutusu({ oge, onPress }: OgeProps) {
  const { kitap, sayfa } = useCeviri('ortak');
  return (
    <Dugme
      className="border border-cizgi rounded-3 ph-4 pv-2 items-center active:bg-button-selected"
      onPress={onPress}
    >
      <Yazi fb>{oge.yazi}</Yazi>
      <Yazi fontSize={14}>
        {sayisi(oge.sayi)} {kitap}
      </Yazi>
      <Yazi silik fontSize={12}>
        {sayisi(oge.sayfaSayisi)} {sayfa}
      </Yazi>
    </Dugme>
  );
}

/** What a reader has read, by author, genre or year. */
export function OkurKitaplarGenelSayilar({ okur, veri, yazi, isSene = false }: Props) {
  const { hepsiniGoster } = useCeviri('ortak');
  const kitaplik = useLinkKitaplik();
  // Stays above the early return, because hooks must run in the same order on every render, with
  // or without `veri`.
  const [acikMi, setAcikMi] = useKayitDurumu(okur.id, false);
  if (!veri) return null;
  const hepsi = doluOgeler(veri);
  // Both components accept the same `OgeProps`, so one `map` serves either. They are defined at
  // module level, which keeps their identity stable and spares the entries a remount on each
  // render.
  const Oge = isSene ? SeneKutusu : Satir;
  // The entry's `id` has a different meaning in each breakdown, so the filter's key is chosen
  // here. An author comes first: id 7 with `yazar` gives `{ yazarId: 7 }`. Without one, id 2020
  // gives `{ sene: 2020 }` under `isSene`, and id 7 gives `{ turId: 7 }` otherwise.
  const suzgec = ({ id, yazar }: OkumaSayisi) => {
    if (yazar) return { yazarId: id };
    return isSene ? { sene: id } : { turId: id };
  };
  return (
    <Widget isSmall baslik={yazi}>
      <Kap className={isSene ? 'flex-row flex-wrap gap-2' : 'dr'}>
        {(acikMi ? hepsi : hepsi.slice(0, ILKLER)).map((oge) => (
          <Oge
            key={oge.id}
            oge={oge}
            onPress={kitaplik(okur, { raf: 'okuduklari', ...suzgec(oge) })}
          />
        ))}
      </Kap>
      {!acikMi && hepsi.length > ILKLER && (
        <ButonWithIkon
          variant="text"
          className="self-center mt-2"
          IkonSag={IkonAsagi}
          ikonSagFontSize={12}
          onPress={() => setAcikMi(true)}
        >
          {hepsiniGoster}
        </ButonWithIkon>
      )}
    </Widget>
  );
}
