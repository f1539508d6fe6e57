import { setAudioModeAsync } from 'expo-audio';

let kayitta = false;

const uygula = async () => {
  await setAudioModeAsync({ playsInSilentMode: true, allowsRecording: kayitta }).catch(() => {});
};

/** While recording is allowed, an iPhone plays through its earpiece. */
export function kayitModu(acik: boolean) {
  kayitta = acik;
  return uygula();
}

/** Forbidding to record would end the recording that runs. */
export const dinlemeModu = async () => {
  if (!kayitta) await uygula();
};
