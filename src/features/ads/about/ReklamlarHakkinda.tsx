/*
 * Draws the questions about ads as numbered boxes with their answers. Soru calls itself for the
 * entries of liste, so answers may nest; the top level is numbered from 1 and the levels below are
 * lettered.
 */
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { harfler } from './harfler';
import { type ReklamSorusu, useReklamHakkindaDizi } from './useReklamHakkindaDizi';

/**
 * sira counts from 1 on both levels. altMi marks a nested part, which gets a letter, smaller type
 * and no box.
 */
type Props = { soru: ReklamSorusu; sira: number; altMi?: boolean };

function Soru({ soru, sira, altMi = false }: Props) {
  const metinMi = typeof soru === 'string';
  // A bare text becomes the answer with no heading, and the empty default for liste ends the
  // nesting.
  const { baslik, emoji, bilgi, liste = [] } = metinMi ? { baslik: '', bilgi: soru } : soru;
  // harfler counts from 0, hence the minus one: part 1 gets "a" and part 4 "ç". Past the alphabet
  // it gives undefined, and no mark is drawn.
  const no = altMi ? harfler(sira - 1) : sira;
  return (
    <Kap className={`flex-row gap-3 ${altMi ? '' : 'bg-gri rounded-3 p-4'}`}>
      <Kap className="items-center min-w-6 gap-1">
        {!!no && <Yazi fb fontSize={altMi ? 15 : metinMi ? 16 : 17}>{`${no}.`}</Yazi>}
        {!!emoji && <Yazi fontSize={altMi ? 18 : 20}>{emoji}</Yazi>}
      </Kap>
      <Kap className="flex-1 gap-2">
        {!!baslik && (
          <Yazi fb fontSize={altMi ? 15 : 17}>
            {baslik}
          </Yazi>
        )}
        {!!bilgi && <Yazi fontSize={altMi ? 15 : 16}>{bilgi}</Yazi>}
        {liste.map((alt, altSira) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a fixed list of texts
          <Soru key={altSira} soru={alt} sira={altSira + 1} altMi />
        ))}
      </Kap>
    </Kap>
  );
}

/** Why there are ads, question by question. */
export const ReklamlarHakkinda = () => (
  <Kap className="gap-3 p-4">
    {useReklamHakkindaDizi().map((soru, sira) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a fixed list of texts
      <Soru key={sira} soru={soru} sira={sira + 1} />
    ))}
  </Kap>
);
