import { config } from '../app/config';
import { consoleLog } from '../app/consoleLog';
import { emptyObject } from '../app/emptyObject';
import { platformBilgileri } from '../app/platformBilgileri';
import { dilApiParam } from '../lang/diller';

/** The query of every request: its own fields, then who asks. */
export function getApiEkParams({ dil, data }: { dil?: string | null; data?: unknown }) {
  const params: Record<string, unknown> = {
    ...(!emptyObject(data) && (data as Record<string, unknown>)),
    appVersion: config.surum,
    os: platformBilgileri.sistem.os,
    [dilApiParam]: dil,
  };
  consoleLog('apiParamsOlustur', params);
  return params;
}
