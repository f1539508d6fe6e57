/*
 * Walks two journeys on the phone bundles: a channel opened from `/takipler`, and a follower
 * removed after a confirmation.
 */
import { test } from './telefon';

test('a channel opens at its newest post, and a follower is removed', async ({ telefon }) => {
  await telefon.ac({ uye: 'mehmet', link: '/takipler' });
  await telefon.bas('Kürk Mantolu Madonna');
  await telefon.gor('Okudum');
  await telefon.git('/mehmet/takipcileri');
  await telefon.bas('Takipçiyi çıkar');
  await telefon.bas('Evet');
  await telefon.gorme('Evet');
});
