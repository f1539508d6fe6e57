import type { ComponentType } from 'react';
import type { YolParams } from '../../links/routes/YolParams';

/** What screens give for the site's server-rendered pages; the app reads none of it. */
export type PageSecenekleri = {
  api?: unknown;
  seo?: unknown;
  debug?: boolean;
  noSsrForUye?: (sayfa: string) => boolean;
  reRenderParams?: string[];
  noAddingParamInSayfaToComponentKey?: boolean;
};

type EkranSarici = <P extends YolParams | object>(
  sayfa: string,
  secenekler: PageSecenekleri | undefined,
  ekran: ComponentType<P>,
) => ComponentType<P>;

export const page: EkranSarici = (_sayfa, _secenekler, ekran) => ekran;
