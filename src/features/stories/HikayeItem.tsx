/*
 * Draws the card of a story: cover, warnings, removal notice, title, chapter count, counters and a
 * button to the chapter to read. One value, `bicim`, decides the variant, and the smaller cards
 * each take what they need from the same `item`. Cover and title share one link, while the button
 * has its own to the chapter; both get `setHiddenVisble` as an extra press action.
 */
import { memo } from 'react';
import { emptyArray } from '../../base/emptyArray';
import { nu } from '../../base/nu';
import { sayisi } from '../../base/sayisi';
import { useCeviri } from '../../lang/useCeviri';
import { useEkMetin } from '../../lang/useEkMetin';
import { useLinkHikaye } from '../../links/useLinkHikaye';
import { useLinkHikayeBolum } from '../../links/useLinkHikayeBolum';
import { HikayeResim } from '../../media/HikayeResim';
import type { Hikaye } from '../../records/hikaye';
import { metinBosMu } from '../../records/metinParse';
import { useIsBpUp } from '../../style/useWindowSizes';
import { Buton } from '../../ui/button/Buton';
import { IkonMtList } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { Metin } from '../../ui/text/Metin';
import { Yazi } from '../../ui/Yazi';
import { YaziLink } from '../../ui/YaziLink';
import { HikayeItemDevamLabel } from './cards/HikayeItemDevamLabel';
import { HikayeItemOkumaCubugu } from './cards/HikayeItemOkumaCubugu';
import { HikayeItemRed } from './cards/HikayeItemRed';
import { HikayeSayilari } from './cards/HikayeSayilari';

type Props = {
  item: Partial<Hikaye>;
  /** "hikayeProfil": the head of the story's page; "yatayItem": in a sheet; anything else: a row. */
  uxTuru?: string;
  /** Closes the sheet that the card stands in. */
  setHiddenVisble?: () => void;
};

/**
 * Gives null for a missing or empty list, so no blank row takes up a gap in the card. Each text is
 * its own React key, so the texts of one story have to differ.
 */
const Uyarilar = ({ uyarilar }: Pick<Hikaye, 'uyarilar'>) =>
  !uyarilar || emptyArray(uyarilar) ? null : (
    <Kap className="flex-row flex-wrap gap-2">
      {uyarilar.map((uyari) => (
        <Kap key={uyari} className="bg-siyah-gunduz rounded-full ph-2 pv-0_5">
          <Yazi fontSize={13} color="beyaz-gunduz">
            {uyari}
          </Yazi>
        </Kap>
      ))}
    </Kap>
  );

/**
 * Wrapped in memo below, which compares props by reference: an `item` changed in place isn't drawn
 * again, so pass a new object.
 */
function HikayeItemHam({ item, uxTuru, setHiddenVisble }: Props) {
  const { bolumYekil } = useCeviri('ortak');
  const ek = useEkMetin();
  const genisMi = useIsBpUp('md');
  const hikayeLinki = useLinkHikaye();
  const bolumLinki = useLinkHikayeBolum();
  // The button appears when `okuItem` has an id. Its `sira` picks the label: 1 gives
  // `okumayaBasla`, 4 gives `okumayaDevamEt`.
  const { okuItem, baslik } = item;
  // The story's own `uxTuru` wins over the prop, which counts when the story has none.
  const bicim = item.uxTuru || uxTuru;
  const profilMi = bicim === 'hikayeProfil';
  // On the story's own page there is nothing to open, so cover and title get no press action.
  const ac = profilMi ? undefined : hikayeLinki({ item, onPressEk: setHiddenVisble });
  // The head of the page is shaded, with rounded corners from `md` up; rows and sheets get no
  // extra classes.
  const cerceve = profilMi
    ? `bg-button-selected${genisMi ? ' rounded-3 overflow-hidden' : ''}`
    : '';
  return (
    <Kap className={`flex-row p-4 gap-4 ${cerceve}`}>
      <HikayeResim item={item} width={genisMi ? 100 : 80} onPress={ac} />
      <Kap className={`flex-1 ${profilMi ? 'gap-3' : 'gap-1_5'}`}>
        <Uyarilar uyarilar={item.uyarilar} />
        <HikayeItemRed item={item} />
        <YaziLink fb fontSize={genisMi ? 18 : 16} onPress={ac}>
          {baslik}
        </YaziLink>
        <Kap className="flex-row flex-wrap items-center gap-2">
          <Kap className="flex-row items-center gap-1">
            <IkonMtList silik fontSize={16} fontSizeForHeight={14} />
            <Yazi silik fontSize={14}>
              {`${sayisi(item.sayiBolum)} ${bolumYekil}`}
            </Yazi>
          </Kap>
          <HikayeItemDevamLabel item={item} />
        </Kap>
        <HikayeSayilari
          sayiOkunma={item.sayiOkunma}
          sayiPuan={item.sayiPuan}
          sayiGosterim={item.sayiGosterim}
          sayiYorum={item.sayiYorum}
          baslikli={profilMi}
        />
        {!!okuItem?.id && (
          <Kap className="flex-row">
            <Buton
              size="small-medium"
              onPress={bolumLinki({ item: okuItem, onPressEk: setHiddenVisble })}
            >
              {ek(nu(okuItem.sira) > 1 ? 'okumayaDevamEt' : 'okumayaBasla')}
            </Buton>
          </Kap>
        )}
        {!profilMi && <HikayeItemOkumaCubugu item={item} width={140} />}
        {bicim === 'yatayItem' && !metinBosMu(item.aciklamaParse) && (
          <Metin parse={item.aciklamaParse} fontSize={14} />
        )}
      </Kap>
    </Kap>
  );
}

/** A story in a list, in a sheet or at the head of its own page. */
export const HikayeItem = memo(HikayeItemHam);
