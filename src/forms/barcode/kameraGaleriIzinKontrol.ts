import { medyaSecici } from '../../device/picture/medyaSecici';
import type { useEkMetin } from '../../lang/useEkMetin';
import { Uyari } from '../../ui/message/Uyari';

/** Asks for camera and photos, both before either refusal is told. */
export async function kameraGaleriIzinKontrol(ek: ReturnType<typeof useEkMetin>) {
  const kamera = await medyaSecici.kameraIzniAl();
  const galeri = await medyaSecici.kutuphaneIzniAl();
  if (kamera && galeri) return true;
  Uyari(ek(kamera ? 'fotografIzniYok' : 'kameraIzniYok'));
  return false;
}
