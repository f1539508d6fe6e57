/*
 * Draws a review as a block with a bar at its side, the rating and progress row over the text, and
 * a row for the book underneath. Text and book both come from the post's `alt`, but the text
 * decides: without a filled parse the whole component is null, book row included. The press
 * handlers and the whole-text flag come from the shared hook.
 */
import { memo } from 'react';
import { noktali } from '../../../base/noktali';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkKitap } from '../../../links/useLinkKitap';
import { KitapResmi } from '../../../media/KitapResmi';
import type { Gonderi } from '../../../records/gonderi';
import type { Kitap } from '../../../records/kitap';
import { Kap } from '../../../ui/Kap';
import { Metin } from '../../../ui/text/Metin';
import type { MetinVariant } from '../../../ui/text/metinProps';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { GonderiKitapSayfa } from './GonderiKitapSayfa';
import { MetinCizgisi } from './MetinCizgisi';
import { useGonderiMetniProps } from './useGonderiMetniProps';

type Props = {
  gonderi: Gonderi;
  style: GonderiStyle;
  metinVariant?: MetinVariant;
  uxTuru: UxTuru;
  /** The list is about that one book. */
  noIncelemeKitap?: boolean;
};

/**
 * The record is partial, so the detail line and the reader count each drop out when they have
 * nothing to show. A reader count of 0 hides its line as well.
 */
function KitapSatiri({ kitap, style }: { kitap: Partial<Kitap>; style: GonderiStyle }) {
  const { okunma, numberToWords } = useCeviri('ortak');
  const { adi, id, seo_adi, resim, ilkYazar } = kitap;
  const okudu = kitap.okuduDuz || kitap.okudu;
  // The hook returns a link builder, which is called at once. Cover and title share the one link,
  // so both lead to the same place.
  const link = useLinkKitap()({ kitap, id, seo_adi });
  const { yayinevi, baskiYili } = kitap.baskiBilgileriArray ?? {};
  const bilgiler = noktali(ilkYazar, yayinevi, baskiYili);
  const { uyeAdi, uyeKadi } = style.fontSize;
  return (
    <Kap className={`flex-row gap-2 ph-${style.yanBosluk} pb-${style.ogelerDikeyBosluk}`}>
      <KitapResmi r={resim} w={40} alt={adi} onPress={link} />
      <Kap className="flex-1">
        <YaziLink fb tekSatir fontSize={uyeAdi} className="self-start" onPress={link}>
          {adi}
        </YaziLink>
        {!!bilgiler && (
          <Yazi silik tekSatir fontSize={uyeKadi}>
            {bilgiler}
          </Yazi>
        )}
        {!!okudu && (
          <Yazi silik fl fontSize={uyeKadi - 2} className="mt-1">
            {`${numberToWords(okudu)} ${okunma}`}
          </Yazi>
        )}
      </Kap>
    </Kap>
  );
}

function GonderiIncelemelerAltHam(p: Props) {
  const { gonderi, style, metinVariant, uxTuru, noIncelemeKitap } = p;
  const { tamMi, basmalar } = useGonderiMetniProps(gonderi);
  const { yorumlar: inceleme, kitaplar: kitap } = gonderi.alt ?? {};
  // The long form is used only on a screen that shows whole texts and only if the record has it;
  // otherwise the short form stands in.
  const parse = (tamMi && inceleme?.yorumUzunParse) || inceleme?.yorumParse;
  if (!parse?.dolu) return null;
  // Two values steer the layout here: 'minimal' is read from the `uxTuru` prop, while 'yatay' is
  // read from the style. A minimal card loses the rating row, the rounded corners and the
  // show-more control.
  const minimalMi = uxTuru === 'minimal';
  // This matters only while `tamMi` is false, since a whole text overrides it below. A 'yatay'
  // style ignores the caller's variant, and 'normal' is the fallback.
  const kesim = style.uxTuru === 'yatay' ? 'force-az-kisalt' : (metinVariant ?? 'normal');
  return (
    <>
      <Kap
        className={`ph-4 mb-${style.ogelerDikeyBosluk} ${minimalMi ? '' : `md:rounded-${style.roundedXl}`}`}
      >
        <MetinCizgisi renk="border-gri-v3" />
        <Kap className={minimalMi || uxTuru === 'ekranGoruntusu' ? 'pv-2' : 'pv-3'}>
          {!minimalMi && <GonderiKitapSayfa veri={gonderi} styles={style} />}
          <Metin
            parse={parse}
            fontSize={style.fontSize.body}
            variant={tamMi ? 'force-no-kisaltma' : kesim}
            disabledShowMore={tamMi || style.noMetinButon || minimalMi}
            {...basmalar}
          />
        </Kap>
      </Kap>
      {!!kitap?.adi && !style.isNoIncelemeAltKitap && !noIncelemeKitap && (
        <KitapSatiri kitap={kitap} style={style} />
      )}
    </>
  );
}

/** A review of a book, with the rating and the book. */
export const GonderiIncelemelerAlt = memo(GonderiIncelemelerAltHam);
