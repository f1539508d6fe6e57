import { uyeParcasi } from '../durumParcasi';

/** What members have changed of their own account. */
export const hesapBilgileri = uyeParcasi(
  (): {
    kadi?: string;
    email?: string;
    yeniEposta?: string;
    onayli?: boolean;
    gizli?: boolean;
  } => ({}),
);
