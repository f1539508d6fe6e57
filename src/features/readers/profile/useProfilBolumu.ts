import { useLinkOkurV2Dynamic } from '../../../links/useLinkOkurV2Dynamic';
import type { ProfilOkuru } from './profilOkuru';

/** Links to the sections of the profile that is open. */
export function useProfilBolumu(okur: ProfilOkuru) {
  const link = useLinkOkurV2Dynamic();
  return (bolum: string) => link(okur, { bolum }, { nativeIsSetParams: true });
}
