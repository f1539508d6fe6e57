/*
 * Draws a quote with a bar at its side, a line for its page and source, and a row for its book and
 * author. The main component picks the parse and returns null when it isn't filled, so the two
 * rows never appear without a text. Both rows receive the full props, read their own part of the
 * post and drop out when it is empty.
 */
import { memo } from 'react';
import { doluOgeler } from '../../../base/doluOgeler';
import { metni } from '../../../base/metni';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkKitap } from '../../../links/useLinkKitap';
import { useLinkYazar } from '../../../links/useLinkYazar';
import { KitapResmi } from '../../../media/KitapResmi';
import type { Gonderi } from '../../../records/gonderi';
import { Kap } from '../../../ui/Kap';
import { Metin } from '../../../ui/text/Metin';
import type { MetinVariant } from '../../../ui/text/metinProps';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { GonderiGovde } from './GonderiGovde';
import { MetinCizgisi } from './MetinCizgisi';
import { useGonderiMetniProps } from './useGonderiMetniProps';

type Props = {
  gonderi: Gonderi;
  style: GonderiStyle;
  metinVariant?: MetinVariant;
  uxTuru: UxTuru;
};

/** Where the quote stands, and what belongs to it. */
function KaynakSatiri({ gonderi, style }: Props) {
  const { sayfaLabel } = useCeviri('ortak');
  const { sayfa, kaynak } = gonderi.alt?.sozler ?? {};
  // Filtering before joining keeps the dash between two real parts only. With page 12 and source
  // "X" the line is the label, then "12 - X"; with the source alone it is just "X".
  const satir = [nu(sayfa) && `${sayfaLabel} ${sayfa}`, metni(kaynak)].filter(Boolean).join(' - ');
  // `GonderiGovde` filters the same list in the same way, so this tells beforehand whether it will
  // draw anything. The dot between the two parts and the early return both depend on that.
  const govdeVarMi = doluOgeler(gonderi.govde).length > 0;
  if (!satir && !govdeVarMi) return null;
  const fontSize = style.fontSize.alintiEkBilgi;
  return (
    <Kap className="flex-row flex-wrap gap-1_5 pt-1_5">
      {!!satir && (
        <Yazi silik fontSize={fontSize}>
          {satir}
        </Yazi>
      )}
      {!!satir && govdeVarMi && (
        <Yazi fb silik fontSize={fontSize}>
          ·
        </Yazi>
      )}
      <GonderiGovde gonderi={gonderi} fontSize={fontSize} />
    </Kap>
  );
}

function KitapSatiri({ gonderi, style }: Props) {
  // Both hooks run before the early return, as React needs the same hooks in the same order on
  // every render.
  const kitapLinki = useLinkKitap();
  const yazarLinki = useLinkYazar();
  const { kitaplar: kitap, yazarlar: yazar } = gonderi.alt ?? {};
  // Either name is enough for the row. A quote with only an author gets no cover and no title,
  // just the author's link.
  if (!kitap?.adi && !yazar?.adi) return null;
  // Without a book there is nothing to build a link from; the value is then unused, because cover
  // and title both ask for `kitap.adi`.
  const link = kitap && kitapLinki({ kitap, id: kitap.id, seo_adi: kitap.seo_adi });
  const { alintiKitapBaslik, alintiYazarBaslik } = style.fontSize;
  return (
    <Kap className={`flex-row gap-2 ph-${style.yanBosluk} pb-${style.ogelerDikeyBosluk}`}>
      {!!kitap?.adi && <KitapResmi r={kitap.resim} w={28} alt={kitap.adi} onPress={link} />}
      <Kap className="flex-1 justify-center">
        {!!kitap?.adi && (
          <YaziLink fb tekSatir fontSize={alintiKitapBaslik} className="self-start" onPress={link}>
            {kitap.adi}
          </YaziLink>
        )}
        {!!yazar?.adi && (
          <YaziLink
            tekSatir
            fontSize={alintiYazarBaslik}
            className="self-start"
            onPress={yazarLinki({ yazar })}
          >
            {yazar.adi}
          </YaziLink>
        )}
      </Kap>
    </Kap>
  );
}

function GonderiSozlerAltHam(p: Props) {
  const { gonderi, style, metinVariant, uxTuru } = p;
  const { tamMi, basmalar } = useGonderiMetniProps(gonderi);
  const soz = gonderi.alt?.sozler;
  // The long form needs both the whole-text flag and a record that has it; in other cases the
  // short form is drawn.
  const parse = (tamMi && soz?.sozUzunParse) || soz?.sozParse;
  if (!parse?.dolu) return null;
  // This comes from the style, not from the `uxTuru` prop. It forces shortening, gives the native
  // button a background and leaves out the source line, but the book row stays.
  const yatayMi = style.uxTuru === 'yatay';
  // Only the vertical padding depends on this; the text is cut the same way.
  const kisaMi = uxTuru === 'ekranGoruntusu' || uxTuru === 'minimal';
  const kesim = yatayMi ? 'force-kisalt' : (metinVariant ?? 'normal');
  return (
    <>
      <Kap className={`ph-4 mb-${style.ogelerDikeyBosluk}`}>
        <MetinCizgisi renk="border-alinti-baskin" />
        <Kap className={kisaMi ? 'pv-2' : 'pv-3'}>
          <Metin
            parse={parse}
            fontSize={style.fontSize.body}
            variant={tamMi ? 'force-no-kisaltma' : kesim}
            disabledShowMore={tamMi || style.noMetinButon}
            nativeSelectable={uxTuru === 'gonderiDetay'}
            nativeButonBgClassName={yatayMi ? 'bg-alinti-acik' : undefined}
            {...basmalar}
          />
          {!yatayMi && <KaynakSatiri {...p} />}
        </Kap>
      </Kap>
      <KitapSatiri {...p} />
    </>
  );
}

/** A quote, its page, its book and its author. */
export const GonderiSozlerAlt = memo(GonderiSozlerAltHam);
