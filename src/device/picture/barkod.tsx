/*
 * Shows the camera and passes each code it reads to onKod as type and text.
 */
import { CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';
import { type BarkodKamerasiTuru, barkodTurleri } from './barkodTuru';

/**
 * Kept outside the component so that each render passes the same object.
 */
const ayarlar = { barcodeTypes: barkodTurleri };

/** The back camera, reading codes. */
export const BarkodKamerasi: BarkodKamerasiTuru = ({ onKod }) => (
  <CameraView
    style={StyleSheet.absoluteFill}
    facing="back"
    barcodeScannerSettings={ayarlar}
    onBarcodeScanned={onKod && (({ type, data }) => onKod({ type, text: data }))}
  />
);
