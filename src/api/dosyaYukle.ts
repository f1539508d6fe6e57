import { apiUrl } from '../base/config/adresler';
import { derlemeBilgileri } from '../base/config/derlemeBilgileri';
import { platformBilgileri } from '../base/config/platformBilgileri';
import { dilStateBox } from '../lang/dilStateBox';
import { getApiEkHeaders } from './apiEkHeaders';
import { getApiEkParams } from './getApiEkParams';
import { httpIstek } from './httpIstek';

/** The form in which the phone's HTTP client reads a picked file. */
export function dosyaAdresi(adres: string) {
  if (!platformBilgileri.iosP || derlemeBilgileri.beta) return adres;
  if (adres.startsWith('file:///private/')) return adres.replace('file://', '');
  return adres.replace('file://', '/private');
}

/** The client adds the content type itself, with the boundary between the parts. */
export async function dosyaYukle(
  sayfa: string,
  govde: FormData,
  apiV2: boolean,
  oturumKodu?: () => string | null,
) {
  return httpIstek({
    adres: `${apiUrl}/${sayfa}`,
    headers: { Accept: 'application/json', ...(await getApiEkHeaders(apiV2, oturumKodu)) },
    params: getApiEkParams({ dil: dilStateBox.get() }),
    govde,
    suresiz: true,
  });
}
