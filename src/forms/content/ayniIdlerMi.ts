// A picker gives them in an order of its own.
const sirali = (idler: string) => idler.split(',').sort().join();

/** Whether two texts name the same ids. */
export const ayniIdlerMi = (a: string, b: string) => sirali(a) === sirali(b);
