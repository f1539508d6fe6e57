/*
 * Draws a text in a box whose class limits its height, with a button to get at the rest. All
 * pieces are rendered whether the box is open or not; only the classes hide the overflow. The two
 * flags of the parse lead to different buttons: with isUzunKisaltma a press runs onTamaminiOku and
 * leaves the box as it is, otherwise it opens or closes the box in place.
 */
import { memo, type ReactNode } from 'react';
import { useKayitDurumu } from '../../base/useKayitDurumu';
import { useCeviri } from '../../lang/useCeviri';
import type { DilBilgisi, MetinParse, ParseParcasi } from '../../records/metinParse';
import type { BasmaEylemi } from '../basmaEylemi';
import { Dugme } from '../Dugme';
import type { RenkAdi } from '../icon/ikonProps';
import { Kap } from '../Kap';
import { Yazi } from '../Yazi';
import { MetinOtomatikCeviri } from './MetinOtomatikCeviri';
import type { MetinProps, MetinVariant } from './metinProps';

type Props = Pick<
  MetinProps,
  | 'onDahaFazla'
  | 'onTamaminiOku'
  | 'nativeButonBgClassName'
  | 'disabledShowMore'
  | 'nativeSelectable'
  | 'tersLinkColor'
> & {
  parse: MetinParse;
  toggleOrjinal: () => void;
  isOrjinal: boolean;
  fontSize: number;
  /** The paragraph's classes. */
  classlar: string;
  renderItem: (parca: string | ParseParcasi, sira: number) => ReactNode;
  variant?: MetinVariant;
  dilBilgisi?: DilBilgisi;
};

/**
 * Endings of the height class: font size 16 with 'daha-kisa' gives text-16-metin-kisalt-kisa. A
 * variant that isn't listed gets the class without an ending.
 */
const kesimler: Partial<Record<MetinVariant, string>> = {
  'force-az-kisalt': '-uzun',
  'daha-uzun': '-uzun',
  'daha-kisa': '-kisa',
};

type ButonProps = {
  fontSize: number;
  renk: RenkAdi;
  acik: boolean;
  ters: boolean;
  zemin?: string;
  onPress?: BasmaEylemi;
  children: string;
};

/**
 * While the text is cut, the button is placed absolutely over the end of the last line, so zemin
 * has to cover the words beneath it and the dots lead into the label. Once open, it takes a row of
 * its own and needs no dots.
 */
const DevamButonu = ({
  fontSize,
  renk,
  acik,
  ters,
  zemin = 'bg-ana',
  onPress,
  children,
}: ButonProps) => (
  <Kap
    className={`z-index-2 flex-row ${acik ? 'w-full justify-end' : 'absolute right bottom justify-end'}`}
  >
    <Dugme className="ph-2 mr-eksi-2 pv-2 mt-eksi-2 mb-eksi-2 rounded-2" onPress={onPress}>
      <Kap className={`${zemin} flex-row`}>
        {!acik && (
          <Yazi fontSize={fontSize} color={ters ? 'beyaz' : undefined}>
            {'... '}
          </Yazi>
        )}
        <Yazi fm fontSize={fontSize} color={renk}>
          {children}
        </Yazi>
      </Kap>
    </Dugme>
  </Kap>
);

function MetinKisaltmaHam({
  parse,
  toggleOrjinal,
  isOrjinal,
  fontSize,
  onDahaFazla,
  classlar,
  onTamaminiOku,
  renderItem,
  nativeButonBgClassName,
  disabledShowMore,
  variant = 'normal',
  tersLinkColor = false,
  dilBilgisi,
  nativeSelectable,
}: Props) {
  const { devaminioku, dahafazla, dahaaz } = useCeviri('ortak');
  const [acik, setAcik] = useKayitDurumu(parse.key, false);
  const { isUzunKisaltma, isKisaKisaltma } = parse;

  // isUzunKisaltma is tested first, so a text with both flags gets the "read on" button and can't
  // be opened in place.
  const buton = isUzunKisaltma
    ? { yazi: devaminioku, renk: tersLinkColor ? 'silik-ters' : 'mavi', onPress: onTamaminiOku }
    : {
        yazi: acik ? dahaaz : dahafazla,
        renk: tersLinkColor ? 'beyaz' : 'silik',
        onPress: () => {
          setAcik(!acik);
          // acik still holds the value of this render, so !acik means that this press opens the
          // text. Closing it doesn't call onDahaFazla.
          if (!acik) onDahaFazla?.();
        },
      };
  // A text that is shortened by 'force-kisalt' alone, with neither flag set, is cut without a
  // button.
  return (
    <Kap className="w-full">
      <MetinOtomatikCeviri
        dilBilgisi={dilBilgisi}
        fontSize={fontSize}
        isOrjinal={isOrjinal}
        toggleOrjinal={toggleOrjinal}
      />
      <Kap
        className={
          acik
            ? 'w-full'
            : `w-full text-${fontSize}-metin-kisalt${kesimler[variant] ?? ''} overflow-hidden`
        }
      >
        <Yazi className={classlar} nativeSelectable={nativeSelectable}>
          {parse.parse?.map(renderItem)}
        </Yazi>
      </Kap>
      {!disabledShowMore && (!!isKisaKisaltma || !!isUzunKisaltma) && (
        <DevamButonu
          fontSize={fontSize}
          renk={buton.renk as RenkAdi}
          acik={acik}
          ters={tersLinkColor}
          zemin={nativeButonBgClassName}
          onPress={buton.onPress}
        >
          {buton.yazi}
        </DevamButonu>
      )}
    </Kap>
  );
}

/** A long text, cut after a few lines. */
export const MetinKisaltma = memo(MetinKisaltmaHam);
