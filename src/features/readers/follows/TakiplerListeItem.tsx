/*
 * Draws one row of the channel list: a picture that fits the kind, the name with its badges, an
 * unread-style count, the time of the last post and a line of text. Tapping it opens the link that
 * useLinkTakiplerDetay builds from the whole item. A missing record, count or date leaves its part
 * out and the rest still stands.
 */
import { memo } from 'react';
import { emptyDate } from '../../../base/emptyDate';
import { emptyNumber } from '../../../base/emptyNumber';
import { KitapResmi } from '../../../media/KitapResmi';
import { KonuResim } from '../../../media/KonuResim';
import type { TakiplerListeItem as Satir } from '../../../records/takiplerListeItem';
import { Dugme } from '../../../ui/Dugme';
import { OkurOnayIkons } from '../../../ui/icon/OkurOnayIkons';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { YazarResmi } from '../../../ui/picture/YazarResmi';
import { Zaman } from '../../../ui/time/Zaman';
import { Yazi } from '../../../ui/Yazi';
import { useLinkTakiplerDetay } from './useLinkTakiplerDetay';

/**
 * Equal height and least width make a single digit sit in a circle; longer numbers stretch it into
 * a pill.
 */
const baloncuk = { height: 18, minWidth: 18 };

/**
 * Picks the picture by kind. Books are drawn 32 wide and the others 40, inside a box of fixed
 * size, so the names line up.
 */
function SatirResmi({ turu, icerik }: Pick<Satir, 'turu' | 'icerik'>) {
  // The record may be missing; the empty object keeps the reads below from throwing.
  const { resim, adi } = icerik ?? {};
  if (turu === 'okurlar') return <OkurResmi r={resim} w={40} alt={adi} />;
  if (turu === 'kitaplar') return <KitapResmi r={resim} w={32} alt={adi} />;
  if (turu === 'yazarlar') return <YazarResmi r={resim} w={40} alt={adi} />;
  // KonuResim takes the whole record and not just a picture, so a topic without one draws nothing,
  // as does an unknown kind.
  return turu === 'konular' && icerik ? <KonuResim konu={icerik} width={40} /> : null;
}

/**
 * Exported through memo, so a row is drawn again only when it gets another item object; changing a
 * field in place would not show.
 */
function TakiplerListeItemHam({ item }: { item: Satir }) {
  // The yeni flag colours the time blue and gives the text line its stronger look; without it both
  // are muted.
  const { turu, icerik, bilgi, sayi, sonPaylasimZaman, yeni } = item;
  const link = useLinkTakiplerDetay();
  return (
    <Dugme
      className="flex-row ph-4 gap-3 items-center active:bg-button-selected"
      onPress={link(item)}
    >
      <Kap className="wh-10 flex-center">
        <SatirResmi turu={turu} icerik={icerik} />
      </Kap>
      <Kap className="flex-1 min-h-16 justify-center gap-0_5 border-b border-cizgi-thin">
        <Kap className="flex-row items-center gap-2">
          <Kap className="flex-1 flex-row items-center">
            <Yazi fb tekSatir fontSize={15} className="shrink-1">
              {icerik?.adi}
            </Yazi>
            <OkurOnayIkons okur={icerik} fontSize={15} />
            {!emptyNumber(sayi) && (
              <Kap className="bg-mavi rounded-full ph-1 ml-2 flex-center" style2={baloncuk}>
                <Yazi fb fontSize={11} color="beyaz-gunduz">
                  {sayi}
                </Yazi>
              </Kap>
            )}
          </Kap>
          {!emptyDate(sonPaylasimZaman) && (
            <Zaman mini fontSize={13} color={yeni ? 'mavi' : 'silik'}>
              {sonPaylasimZaman}
            </Zaman>
          )}
        </Kap>
        <Yazi tekSatir fontSize={13} fm={yeni} silik={!yeni}>
          {bilgi}
        </Yazi>
      </Kap>
    </Dugme>
  );
}

/** One channel: something that the member follows, with its newest posts in a line. */
export const TakiplerListeItem = memo(TakiplerListeItemHam);
