/*
 * Describes the mute and block buttons as data: the request, its `id`, the two looks and what to
 * publish after a change. The current look comes from a flag on the reader, read through `nu`
 * because a flag may arrive as the text "0", which `!!` alone would take for true.
 */
import { useSetDataDegisim } from '../api/useSetDataDegisim';
import { nu } from '../app/nu';
import { useCeviri } from '../lang/useCeviri';
import { IkonEngelle, IkonSessiz } from '../ui/ikonlar';
import type { ApiButonConfig } from './apiButonConfig';
import type { Okur } from './okur';

/** Mutes a reader. */
export function useOkurSessizeAlButon(okur: Partial<Okur>): ApiButonConfig {
  const degisimYayinla = useSetDataDegisim();
  const { sessizeAlindi } = useCeviri('okurlar');
  const { id } = okur;
  return {
    url: 'okurSessizeAl',
    ekApiProps: { id },
    isActive: !!nu(okur.susturdumMu),
    normalProps: {
      baslik: 'Okuru sessize al',
      Ikon: IkonSessiz,
      onPressMesaj: 'Okur sessize alındı.',
    },
    activeProps: {
      baslik: sessizeAlindi,
      Ikon: IkonSessiz,
      onPressMesaj: 'Okurun sesi açıldı.',
    },
    // The boolean is published as 1 or 0, the numeric form that the `Okur` type gives this flag.
    onButonChanged: (sessizMi) => degisimYayinla('okur', { id, susturdumMu: sessizMi ? 1 : 0 }),
  };
}

/** Blocks a reader, who then no longer follows the member. */
export function useOkurEngelleButon(okur: Partial<Okur>): ApiButonConfig {
  const degisimYayinla = useSetDataDegisim();
  const m = useCeviri('okurlar');
  const { id, seniTakipEdiyor } = okur;
  return {
    url: 'okurEngelle',
    ekApiProps: { id },
    isActive: !!nu(okur.engelledimMi),
    normalProps: {
      Ikon: IkonEngelle,
      baslik: m.okurEngelleBaslik,
      onPressOnayYazisi: m.okurEngelleOnay,
      onPressMesaj: m.okurEngelleOnPressMesaj,
    },
    activeProps: {
      Ikon: IkonEngelle,
      baslik: m.okurEngellendiBaslik,
      onPressOnayYazisi: m.okurEngellendiOnay,
      onPressMesaj: m.okurEngellendiOnPressMesaj,
    },
    // Blocking publishes two fields: a reader with `seniTakipEdiyor` 1 goes out with
    // `engelledimMi` 1 and `seniTakipEdiyor` 0. Unblocking doesn't restore the follow by itself;
    // it passes on the value that the record held at render.
    onButonChanged: (engelliMi) =>
      degisimYayinla('okur', {
        id,
        engelledimMi: engelliMi ? 1 : 0,
        seniTakipEdiyor: engelliMi ? 0 : seniTakipEdiyor,
      }),
  };
}
