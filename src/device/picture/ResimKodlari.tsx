import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { SayfaGorunumu } from '../sharing/SayfaGorunumu';
import { dosyaBase64 } from '../system/dosyaBase64';
import type { ResimKodlariTuru } from './barkodTuru';

const gizli = { position: 'absolute', width: 1, height: 1, opacity: 0 } as const;

/** A page that finds codes in one picture. What it needs is read when it opens. */
async function okuyucuSayfasi(adres: string) {
  const derlenmis = Asset.fromModule(require('zxing-wasm/reader/zxing_reader.wasm'));
  const { localUri, uri } = await derlenmis.downloadAsync();
  const veri = { okuyucu: await dosyaBase64(localUri ?? uri), resim: await dosyaBase64(adres) };
  // The package names no way to this file.
  const kitaplik = require('../../../node_modules/zxing-wasm/dist/iife/reader/index.js') as string;
  return `<!doctype html>
<script>window.VERI = ${JSON.stringify(veri)};</script>
<script>${kitaplik}</script>
<script type="module">${require('./barkod.page')}</script>`;
}

/** In a hidden page: the camera's own reader finds only QR codes in an iPhone's pictures. */
export const ResimKodlari: ResimKodlariTuru = ({ adres, onKodlar }) => {
  const [html, setHtml] = useState<string>();
  const bitti = useNonReactiveCallback(onKodlar);
  useEffect(() => {
    okuyucuSayfasi(adres).then(setHtml, () => bitti([]));
  }, [adres, bitti]);
  if (!html) return null;
  return (
    <View style={gizli} pointerEvents="none" aria-hidden>
      <SayfaGorunumu html={html} onMesaj={(metin) => bitti(JSON.parse(metin))} />
    </View>
  );
};
