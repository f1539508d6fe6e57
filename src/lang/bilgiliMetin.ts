/** A label with its detail; nothing at all without one. */
export const bilgiliMetin = (etiket: string, bilgi: unknown): string | undefined =>
  typeof bilgi === 'string' && bilgi ? `${etiket}: ${bilgi}` : undefined;
