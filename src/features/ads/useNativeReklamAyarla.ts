/** Starts the ad network once ads are asked for. */
export function useNativeReklamAyarla() {}
