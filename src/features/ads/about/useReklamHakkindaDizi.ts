import { useEkMetin } from '../../../lang/useEkMetin';

/** A question with its answer, or a bare text. */
export type ReklamSorusu =
  string | { baslik: string; emoji?: string; bilgi?: string; liste?: ReklamSorusu[] };

/** What members ask about ads. */
export function useReklamHakkindaDizi(): ReklamSorusu[] {
  const ek = useEkMetin();
  return [
    { baslik: ek('lirevoNedir'), emoji: '', bilgi: ek('lirevoNedirCevap') },
    { baslik: ek('nedenReklam'), emoji: '🤔', bilgi: ek('nedenReklamCevap') },
  ];
}
