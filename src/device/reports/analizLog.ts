import { ortakDegiskenler } from '../../base/config/ortakDegiskenler';
import { analitik } from './analitik';

export const analizEkParams = {
  sdkVersion: ortakDegiskenler.sdkSurum,
  appVersion: ortakDegiskenler.appSurum,
  os: ortakDegiskenler.os,
};

for (const [ad, deger] of Object.entries(analizEkParams)) {
  try {
    analitik.kullaniciOzelligi(ad, deger);
  } catch {
    // Nobody waits for analytics.
  }
}

/** Sends one event to the analytics service. Its failures concern nobody. */
export function analizLog(ad: string, params: Record<string, unknown> = {}) {
  try {
    analitik.olay(ad?.replace(/[^A-Za-z0-9_]/g, '_'), { ...analizEkParams, ...params });
  } catch {
    // As above.
  }
}
