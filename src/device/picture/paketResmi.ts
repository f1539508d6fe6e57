import { Asset } from 'expo-asset';

const resimMi = /^(?:png|jpe?g|webp|gif)$/;

/** The picture that the bundler packed under a number; a number out of a reply names none. */
export function paketResmi(no: unknown): Asset | undefined {
  if (typeof no !== 'number') return undefined;
  try {
    const paket = Asset.fromModule(no);
    return resimMi.test(paket.type) ? paket : undefined;
  } catch {
    return undefined;
  }
}
