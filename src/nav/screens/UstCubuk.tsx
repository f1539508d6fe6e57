/*
 * Sets the status bar from the current page and theme: hidden on the pages in gizleyenler, light
 * in the 'gece' theme or on the pages in acikYazililar, dark on the rest.
 */
import { memo } from 'react';
import { StatusBar } from '../../device/screen/statusBar';
import { useSayfa } from '../../links/page/useSayfa';
import { useMevcutTema } from '../../style/temaContext';

const gizleyenler = [
  'gonderi-ekran-al/[islemid]',
  'okuma-fotografi/[uyeId]/[sene]',
  'okuma-raporu/[uyeId]/[sene]',
  'IcerikQrKodu',
  'ResimBuyut',
];
const acikYazililar = ['[id]', '[id]/[bolum]', 'hesap', 'video', 'video/[id]'];

function UstCubukHam() {
  const sayfa = useSayfa();
  const acikYaziMi = useMevcutTema() === 'gece' || acikYazililar.includes(sayfa);
  return <StatusBar hidden={gizleyenler.includes(sayfa)} style={acikYaziMi ? 'light' : 'dark'} />;
}
export const UstCubuk = memo(UstCubukHam);
