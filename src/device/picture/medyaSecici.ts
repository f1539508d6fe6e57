/*
 * Opens the phone's camera or photo library through expo-image-picker and turns what comes back
 * into the app's own file shape. Both openers are built by ac, and permission questions go through
 * verildiMi. Errors end as an empty list or as false, so callers need no catch.
 */
import {
  getCameraPermissionsAsync,
  getPendingResultAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import type { MedyaSecici, SecilenDosya, SecimIstegi } from './medyaSeciciTuru';

type Izin = { granted: boolean };

/**
 * A pairedVideo counts as a video, and a missing type as an image. Without a value, base64 and
 * duration are left out altogether; a duration of 0 stays.
 */
const dosya = ({ uri, width, height, type, base64, duration }: ImagePickerAsset): SecilenDosya => ({
  uri,
  width,
  height,
  type: type === 'video' || type === 'pairedVideo' ? 'videos' : 'images',
  ...(base64 && { base64 }),
  ...(typeof duration === 'number' && { duration }),
});

/**
 * A cancelled pick has null assets and gives an empty list.
 */
const dosyalar = (assets?: ImagePickerAsset[] | null) =>
  (assets ?? []).filter(({ uri }) => uri).map(dosya);

const ac =
  (pencere: (ayarlar: ImagePickerOptions) => Promise<ImagePickerResult>) =>
  async (istek: SecimIstegi): Promise<SecilenDosya[]> => {
    try {
      const { assets } = await pencere({
        ...istek,
        quality: 1,
        // Pictures travel as JPEG; the phone's own format is another one.
        preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
      });
      return dosyalar(assets);
    } catch {
      return [];
    }
  };

const verildiMi = async (sor: () => Promise<Izin>) => {
  try {
    return (await sor()).granted;
  } catch {
    return false;
  }
};

export const medyaSecici: MedyaSecici = {
  // Asks the reader only when the permission is not there yet.
  kameraIzniAl: async () =>
    (await verildiMi(getCameraPermissionsAsync)) || verildiMi(requestCameraPermissionsAsync),
  kutuphaneIzniAl: () => verildiMi(requestMediaLibraryPermissionsAsync),
  kamera: ac(launchCameraAsync),
  kutuphane: ac(launchImageLibraryAsync),
  async yarimKalan() {
    try {
      const sonuc = await getPendingResultAsync();
      // The pending result can be null or an error without assets; both give an empty list.
      return sonuc && 'assets' in sonuc ? dosyalar(sonuc.assets) : [];
    } catch {
      return [];
    }
  },
};
