/*
 * Builds the function that draws one piece of a parsed text. The link hooks run once per
 * paragraph, and a memoised table then maps each linkable type to its text, link and picture.
 * Strings and the simply styled types become Yazi runs, while types in the table go through
 * baglanti, which makes a pressable run. Link targets are built when a run is pressed, not while
 * it is drawn.
 */
import type { ReactNode } from 'react';
import { useMemo } from 'react';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { metni } from '../../base/metni';
import { metinIciResim } from '../../device/picture/metinIciResim';
import type { LinkNesnesi } from '../../links/LinkNesnesi';
import { useLinkDis } from '../../links/useLinkDis';
import { useLinkGonderi } from '../../links/useLinkGonderi';
import { useLinkKitap } from '../../links/useLinkKitap';
import { useLinkKonu } from '../../links/useLinkKonu';
import { useLinkOkurV2Dynamic } from '../../links/useLinkOkurV2Dynamic';
import { useLinkYazar } from '../../links/useLinkYazar';
import type { Kitap } from '../../records/kitap';
import type { Konu } from '../../records/konu';
import { adi, type ParseParcasi } from '../../records/metinParse';
import type { Okur } from '../../records/okur';
import type { Yazar } from '../../records/yazar';
import { addEkOnPress } from '../addEkOnPress';
import { basmaIslevi } from '../basmaEylemi';
import { Kap } from '../Kap';
import { OkurResmi } from '../picture/OkurResmi';
import { YazarResmi } from '../picture/YazarResmi';
import { TextNative } from '../TextNative';
import { Yazi } from '../Yazi';

type Secenekler = {
  onPressLink?: () => void;
  fontSize: number;
  disableLink?: boolean;
  tersLinkColor?: boolean;
};

/**
 * link is a function so that drawing needs only the text and picture; the target is worked out on
 * press.
 */
type Baglanti = { yazi: string; link: () => LinkNesnesi; resim?: string; yuvarlakMi?: boolean };

function Resim({
  resim,
  yazi,
  yuvarlakMi,
  fontSize,
}: Omit<Baglanti, 'link'> & { fontSize: number }) {
  // Only okurKadiler sets yuvarlakMi, so the other pieces with a picture get YazarResmi.
  const Gorunum = yuvarlakMi ? OkurResmi : YazarResmi;
  return (
    <Kap className={`h-text-${fontSize} flex-center`} style2={metinIciResim.kutu}>
      <Kap className="mr-1 top-2 flex-center inline-flex flex-center" style2={metinIciResim.resim}>
        <Gorunum r={resim} w={16} alt={yazi} />
      </Kap>
    </Kap>
  );
}

/** Draws the pieces of a parsed text as runs of one paragraph. */
export function useMetinRenderItem({
  onPressLink,
  fontSize,
  disableLink = false,
  tersLinkColor = false,
}: Secenekler) {
  const okurLinki = useLinkOkurV2Dynamic();
  const kitapLinki = useLinkKitap();
  const yazarLinki = useLinkYazar();
  const konuLinki = useLinkKonu();
  const gonderiLinki = useLinkGonderi();
  const disLink = useLinkDis();

  // onPressLink is among the dependencies: a caller that passes a new function on each render has
  // the whole table rebuilt each time.
  return useMemo(() => {
    // An id of 12 is written as #12. Without an id the text is empty, and baglanti then draws
    // nothing.
    const gonderi = ({ id = '' }: ParseParcasi): Baglanti => ({
      yazi: id ? `#${id}` : '',
      link: () => gonderiLinki({ islemid: id }),
    });
    const icerik = (item: unknown, link: () => LinkNesnesi, yuvarlakMi = false): Baglanti => ({
      yazi: adi(item),
      link,
      resim: (item as { resim?: string } | undefined)?.resim,
      yuvarlakMi,
    });
    const baglantilar: Record<string, (parca: ParseParcasi) => Baglanti> = {
      okurKadiler: ({ item }) => icerik(item, () => okurLinki(item as Okur), true),
      kitapIdler: ({ item }) => {
        // The fields of kitap are read inside the link function, so a piece that has an id but no
        // item doesn't fail on them while being drawn.
        const kitap = item as Kitap;
        return icerik(item, () => kitapLinki({ seo_adi: kitap.seo_adi, id: kitap.id, kitap }));
      },
      yazarSeolar: ({ item }) => icerik(item, () => yazarLinki({ yazar: item as Yazar })),
      konuSeolar: ({ item }) => icerik(item, () => konuLinki({ item: item as Konu })),
      gonderiIdler: gonderi,
      gonderiIdTagler: gonderi,
      // The id, when there is one, is the address and item is only what the reader sees; without
      // an id, item serves as both.
      url: ({ item, id }) => ({ yazi: metni(item), link: () => disLink(String(id || item)) }),
      urlSade: ({ item, id }) => ({
        yazi: metni(item),
        link: () => disLink(`https://${id || item}`),
      }),
    };

    const baglanti = ({ yazi, link, resim, yuvarlakMi }: Baglanti, key: string) => {
      if (!yazi) return null;
      const basildi = () => {
        // link() is called inside the handler, once per press, in either branch.
        const hedef = onPressLink ? addEkOnPress(link(), onPressLink) : link();
        basmaIslevi(hedef)?.(undefined as never);
      };
      // With disableLink the run keeps its link colour but gets no press handler.
      return (
        <TextNative key={key} onPress={disableLink ? undefined : basildi}>
          {!!resim && (
            <Resim resim={resim} yazi={yazi} yuvarlakMi={yuvarlakMi} fontSize={fontSize} />
          )}
          <Yazi fb noTextClass color={tersLinkColor ? 'silik-ters' : 'mavi'}>
            {yazi}
          </Yazi>
        </TextNative>
      );
    };

    // Keys come from the position in the text, so equal pieces, such as the same mention twice,
    // don't clash.
    return (parca: string | ParseParcasi, sira: number): ReactNode => {
      const key = `parsedText-${sira}`;
      if (!parca) return null;
      if (typeof parca === 'string') {
        return (
          <Yazi key={key} noTextClass>
            {parca}
          </Yazi>
        );
      }
      const { type, item } = parca;
      if (type === 'eposta' || type === 'kalin' || type === 'egik') {
        return (
          <Yazi
            key={key}
            noTextClass
            fb={type === 'kalin'}
            className={type === 'egik' ? 'font-italic' : undefined}
          >
            {metni(item)}
          </Yazi>
        );
      }
      // The own-property test stops a type like 'toString' from picking up an inherited function.
      const yap = Object.hasOwn(baglantilar, type) ? baglantilar[type] : undefined;
      // A piece with neither item nor id never reaches yap. The empty yazi makes baglanti return
      // null, so the placeholder link is never called.
      if (yap)
        return baglanti(item || parca.id ? yap(parca) : { yazi: '', link: () => disLink('') }, key);
      // An unknown type is dropped silently, except in beta, where its name is drawn to make it
      // noticed.
      if (!derlemeBilgileri.beta) return null;
      return (
        <Yazi key={key} activeKirmizi fb noTextClass>
          {`ayarlanmadı ${type}`}
        </Yazi>
      );
    };
  }, [
    okurLinki,
    kitapLinki,
    yazarLinki,
    konuLinki,
    gonderiLinki,
    disLink,
    onPressLink,
    fontSize,
    disableLink,
    tersLinkColor,
  ]);
}
