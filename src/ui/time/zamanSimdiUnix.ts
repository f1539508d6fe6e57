/**
 * Gives the device clock in whole seconds, rounded down: 1999 ms gives 1.
 */
export const zamanSimdiUnix = () => Math.floor(Date.now() / 1000);
