/** Lists on a phone say themselves when they have come to rest. */
export const kaydirmaSonunuDinle = (_bitti: () => void) => () => {};
