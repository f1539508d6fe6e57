import { useEffect } from 'react';
import { dbGetItem, dbRemoveItem, dbSetItem } from '../../base/db';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { medyaSecici } from '../../device/picture/medyaSecici';
import type { SecilenDosya, SecimIstegi } from '../../device/picture/medyaSeciciTuru';
import { useUyeId } from '../../state/useUyeBilgileri';

const ANAHTAR = 'acikKamera';
/** Where the camera was open when the last run ended. */
let kalanYer: Promise<unknown> | undefined;
const kalanYeriOku = () => (kalanYer ??= dbGetItem(ANAHTAR));

/**
 * Opens the camera for a place, such as a conversation. Android may end the app meanwhile: what was taken comes to that
 * place when it is open again.
 */
export function useKamera(yer: string | undefined, geldi: (dosyalar: SecilenDosya[]) => void) {
  const uyeId = useUyeId();
  const uyeninYeri = yer && uyeId ? `${uyeId} ${yer}` : undefined;
  const yarimKalaniAl = useNonReactiveCallback(async () => {
    if (!uyeninYeri || (await kalanYeriOku()) !== uyeninYeri) return;
    kalanYer = Promise.resolve();
    void dbRemoveItem(ANAHTAR);
    geldi(await medyaSecici.yarimKalan());
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the member may be known only later
  useEffect(() => void yarimKalaniAl(), [yarimKalaniAl, uyeninYeri]);
  return useNonReactiveCallback(async (istek: SecimIstegi) => {
    await kalanYeriOku();
    if (uyeninYeri) await dbSetItem(ANAHTAR, uyeninYeri);
    const dosyalar = await medyaSecici.kamera(istek);
    void dbRemoveItem(ANAHTAR);
    return dosyalar;
  });
}
