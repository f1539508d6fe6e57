/*
 * Wraps an expo-audio player: commands go straight to it, and the state comes from its status,
 * refreshed about every 250 milliseconds while it plays.
 */
import { useAudioPlayer, useAudioPlayerStatus } from 'expo-audio';
import { useEffect } from 'react';
import { dinlemeModu } from './sesModu';
import type { UseSesOynatici } from './sesOynaticiTuru';

const ayarlar = { updateInterval: 250 };

export const useSesOynatici: UseSesOynatici = (adres) => {
  // An empty address becomes null, which makes a player without a source.
  const telefonda = useAudioPlayer(adres || null, ayarlar);
  const durum = useAudioPlayerStatus(telefonda);
  useEffect(() => void dinlemeModu(), []);
  return {
    hazirMi: durum.isLoaded && !durum.isBuffering,
    oynuyorMu: durum.playing,
    sure: durum.duration || 0,
    konum: durum.currentTime || 0,
    oynat: () => telefonda.play(),
    duraklat: () => telefonda.pause(),
    basaSar: () => telefonda.seekTo(0),
  };
};
