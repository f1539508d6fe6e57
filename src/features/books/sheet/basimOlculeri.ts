/** The side of an edition's picture, in points. */
export const uyeKitapBasimResimGen = 60;
