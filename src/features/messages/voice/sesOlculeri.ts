import { nu } from '../../../base/nu';

const EN_GENIS = 275;
const EN_DAR = 100;
const TAM_SANIYE = 30;

/** Seconds: of the player once it knows, until then of the message. */
export const sesSuresi = (oynaticida: number, mesajda: string | undefined) =>
  oynaticida > 0 ? oynaticida : nu(mesajda);

/** Points: longer messages are wider, up to half a minute. */
export const sesGenisligi = (sure: number) =>
  Math.max(EN_DAR, Math.min(EN_GENIS, (sure / TAM_SANIYE) * EN_GENIS));
