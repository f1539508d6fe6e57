/** The one place to change the unit of every length. */
export const rem = (n: number): number => n;
