/** The height of a profile's cover picture as a share of the centre column. */
export const uiKapakOlcusu = 10 / 27;
