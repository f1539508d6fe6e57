/*
 * Puts the caller's data, the app version, the operating system and the language into one object,
 * which it logs and returns.
 */
import { config } from '../base/config/config';
import { platformBilgileri } from '../base/config/platformBilgileri';
import { emptyObject } from '../base/emptyObject';
import { consoleLog } from '../base/log/consoleLog';
import { dilApiParam } from '../lang/diller';

/** The query of every request: its own fields, then who asks. */
export function getApiEkParams({ dil, data }: { dil?: string | null; data?: unknown }) {
  // The data is spread first, so a field of the same name in it can't replace the version, system
  // or language.
  const params: Record<string, unknown> = {
    ...(!emptyObject(data) && (data as Record<string, unknown>)),
    appVersion: config.surum,
    os: platformBilgileri.sistem.os,
    [dilApiParam]: dil,
  };
  consoleLog('apiParamsOlustur', params);
  return params;
}
