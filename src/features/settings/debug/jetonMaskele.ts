/** "*****1234"; a token too short to hide behind its end is all asterisks. */
export const jetonMaskele = (jeton: string) =>
  jeton.length > 4 ? '*'.repeat(jeton.length - 4) + jeton.slice(-4) : '*'.repeat(jeton.length);
