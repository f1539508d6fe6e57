/*
 * Turns the facts about the running update into labelled text rows, and joins them with the
 * version details and the last check into one report. The rows are computed once at load and
 * shared with the screen; the report is put together on each call because the last check changes.
 */
import { surumBilgileri } from '../../../base/config/surumBilgileri';
import { platform } from '../../../base/platform/platform';
import { guncelleme } from '../../../device/system/guncelleme';

const { bilgi } = guncelleme;
/**
 * Replaces only null and undefined, so a flag that is false is still written as "false".
 */
const yazi = (deger: unknown) => String(deger ?? 'null');

/**
 * Strict equality: a missing native version doesn't match a configured one.
 */
export const surumEslesiyor = bilgi.runtimeVersion === surumBilgileri.runtimeVersion;

/**
 * Without a creation date the optional call gives undefined, which is written as "null" instead of
 * throwing.
 */
export const guncellemeSatirlari = [
  ['Update ID', yazi(bilgi.updateId)],
  ['Channel', yazi(bilgi.channel)],
  ['Created At', yazi(bilgi.createdAt?.toISOString())],
] as const;

export const bayrakSatirlari = [
  ['isEmbeddedLaunch', yazi(bilgi.isEmbeddedLaunch)],
  ['isEmergencyLaunch', yazi(bilgi.isEmergencyLaunch)],
  ['isEnabled', yazi(bilgi.isEnabled)],
  ['checkAutomatically', yazi(bilgi.checkAutomatically)],
] as const;

/**
 * Makes "Channel: beta" from the pair Channel and beta.
 */
const satir = ([ad, deger]: readonly [string, string]) => `${ad}: ${deger}`;

/** All of it as text, to be sent to a developer. */
export const guncellemeRaporu = (sonKontrol: unknown) =>
  [
    'Lirevo update debug',
    `Platform: ${platform.os}`,
    `App Version: ${surumBilgileri.appSurum}`,
    `Android Version Code: ${surumBilgileri.androidVersionCode}`,
    '',
    '--- RUNTIME VERSION ---',
    `Config: ${surumBilgileri.runtimeVersion}`,
    `Native: ${yazi(bilgi.runtimeVersion)}`,
    `Match: ${surumEslesiyor ? '✅ EVET' : '❌ HAYIR'}`,
    '',
    '--- UPDATE INFO ---',
    ...guncellemeSatirlari.map(satir),
    '',
    '--- FLAGS ---',
    ...bayrakSatirlari.map(satir),
    '',
    '--- CHECK RESULT ---',
    sonKontrol ? JSON.stringify(sonKontrol, null, 2) : 'Henüz kontrol yapılmadı',
  ].join('\n');
