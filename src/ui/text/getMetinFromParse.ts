/*
 * Flattens a parsed text to a plain string: strings pass through, other pieces are written by the
 * function listed for their type, and the results are joined with nothing between them. In beta, a
 * visible mark stands where a piece would otherwise vanish.
 */
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { metni } from '../../base/metni';
import { adi, type MetinParse, metinBosMu, type ParseParcasi } from '../../records/metinParse';

const ismi = ({ item }: ParseParcasi) => adi(item);
const kendisi = ({ item }: ParseParcasi) => metni(item);
const numarasi = ({ id }: ParseParcasi) => (id ? `#${id}` : '');

const yazilar: Record<string, (parca: ParseParcasi) => string> = {
  okurKadiler: ismi,
  kitapIdler: ismi,
  yazarSeolar: ismi,
  konuSeolar: ismi,
  gonderiIdler: numarasi,
  gonderiIdTagler: numarasi,
  url: kendisi,
  urlSade: kendisi,
  eposta: kendisi,
  kalin: kendisi,
  egik: kendisi,
  kirmizi: kendisi,
  'alti-cizili': (parca) =>
    derlemeBilgileri.beta ? `---ayarlanadı ${kendisi(parca)}---` : kendisi(parca),
};

function parcaYazisi(parca: string | ParseParcasi): string {
  if (typeof parca === 'string') return parca;
  // Object.hasOwn keeps a type such as 'toString' from finding a function on Object.prototype. The
  // fallback below also catches a known type that yields no text.
  const yazi = parca && Object.hasOwn(yazilar, parca.type) ? yazilar[parca.type]?.(parca) : '';
  return yazi || (derlemeBilgileri.beta ? `----ayarlanmadı ${parca?.type}----` : '');
}

/** The plain text of a parsed one. */
export function getMetinFromParse(metin?: MetinParse | null): string {
  if (metinBosMu(metin)) return derlemeBilgileri.beta ? '----parse boş----' : '';
  const yazi = metin?.parse?.map(parcaYazisi).join('') ?? '';
  return metin?.isUzunKisaltma ? `${yazi}...` : yazi;
}

/**
 * Hands out the same module function on each call, so it is stable in dependency lists.
 */
export const useGetMetinFromParse = () => getMetinFromParse;
