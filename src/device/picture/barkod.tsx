import { type BarcodeType, CameraView, scanFromURLAsync } from 'expo-camera';
import { StyleSheet } from 'react-native';
import type { BarkodKamerasiTuru, ResimdenKodOku } from './barkodTuru';

const barcodeTypes: BarcodeType[] = ['ean13', 'ean8', 'qr', 'code128', 'upc_e', 'pdf417', 'aztec'];

/** The back camera, reading codes. */
export const BarkodKamerasi: BarkodKamerasiTuru = ({ onKod }) => (
  <CameraView
    style={StyleSheet.absoluteFill}
    facing="back"
    barcodeScannerSettings={{ barcodeTypes }}
    onBarcodeScanned={onKod && (({ type, data }) => onKod({ type, text: data }))}
  />
);

export const resimdenKodOku: ResimdenKodOku = async (adres) => {
  try {
    const kodlar = await scanFromURLAsync(adres, barcodeTypes);
    return kodlar.map(({ type, data }) => ({ type, text: data }));
  } catch {
    return [];
  }
};
