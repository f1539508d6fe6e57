/*
 * Records the microphone through expo-audio, behind one object that stays the same for the life of
 * the view. baslat, durdur and the cleanup share bittiMi, which is never reset, so a recorder
 * serves one recording.
 */
import { RecordingPresets, requestRecordingPermissionsAsync, useAudioRecorder } from 'expo-audio';
import { useEffect, useRef, useState } from 'react';
import type { SesKaydedici, UseSesKaydedici } from './sesKaydediciTuru';
import { kayitModu } from './sesModu';

export const useSesKaydedici: UseSesKaydedici = () => {
  const telefonda = useAudioRecorder(RecordingPresets.HIGH_QUALITY);
  const bittiMi = useRef(false);
  useEffect(
    () => () => {
      bittiMi.current = true;
      void kayitModu(false);
    },
    [],
  );
  const [kaydedici] = useState(
    (): SesKaydedici => ({
      async baslat() {
        try {
          const { granted } = await requestRecordingPermissionsAsync();
          // The view may have gone, or durdur been called, while the permission dialog was open.
          if (!granted || bittiMi.current) return;
          // The audio mode must allow recording before the recorder is prepared.
          await kayitModu(true);
          await telefonda.prepareToRecordAsync();
          if (!bittiMi.current) telefonda.record();
        } catch {}
      },
      durum() {
        const { isRecording, durationMillis } = telefonda.getStatus();
        return { kaydediyorMu: isRecording, saniye: durationMillis / 1000 };
      },
      async durdur() {
        bittiMi.current = true;
        // The address is read before the stop, so a failing stop doesn't lose it.
        const { url } = telefonda.getStatus();
        // Also while a call interrupts it: a file that was never closed can't be played.
        await telefonda.stop().catch(() => {});
        return url ?? '';
      },
    }),
  );
  return kaydedici;
};
