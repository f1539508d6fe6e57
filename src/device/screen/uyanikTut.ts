/*
 * Asks the phone to keep its screen on, ignoring a refusal.
 */
import { activateKeepAwakeAsync } from 'expo-keep-awake';

export function uyanikTut() {
  activateKeepAwakeAsync().catch(() => {});
}
