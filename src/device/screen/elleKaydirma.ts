/** Lists on a phone say themselves that a finger has begun to scroll them. */
export const elleKaydirmayiDinle = (_basladi: () => void) => () => {};
