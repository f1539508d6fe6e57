/*
 * Draws the row above a translated text: a note naming the source language and a link that swaps
 * the two versions. It keeps no state, as the parent owns isOrjinal and toggleOrjinal. While the
 * original is shown the note is left out, and without an original there is no link.
 */
import { memo } from 'react';
import { useCeviri } from '../../lang/useCeviri';
import { type DilBilgisi, metinBosMu } from '../../records/metinParse';
import { Kap } from '../Kap';
import { Yazi } from '../Yazi';
import { YaziLink } from '../YaziLink';

type Props = {
  dilBilgisi?: DilBilgisi;
  fontSize: number;
  isOrjinal: boolean;
  toggleOrjinal: () => void;
};

function MetinOtomatikCeviriHam({ dilBilgisi, fontSize, isOrjinal, toggleOrjinal }: Props) {
  const { ceviri, dilAdlari } = useCeviri('ortak');
  // Returning null here lets MetinKisaltma render this row for every text, translated or not.
  if (!dilBilgisi?.isCeviri) return null;
  return (
    <Kap className="flex-row gap-2 pv-0_5 w-full items-center">
      <Yazi>
        {!isOrjinal && (
          <Yazi className="letter-tight" silik fm fontSize={fontSize - 2}>
            {`${ceviri.otomatikCeviri(dilAdlari(dilBilgisi.kaynakDil ?? ''))}  `}
          </Yazi>
        )}
        {!metinBosMu(dilBilgisi.orjParse) && (
          <YaziLink active fm fontSize={fontSize - 2} onPress={toggleOrjinal}>
            {isOrjinal ? ceviri.cevir : ceviri.orGoster}
          </YaziLink>
        )}
      </Yazi>
    </Kap>
  );
}

/** Says that a text was translated and switches to what was written. */
export const MetinOtomatikCeviri = memo(MetinOtomatikCeviriHam);
