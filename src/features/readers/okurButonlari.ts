/*
 * Builds the settings of two toggle buttons on a reader, mute and block, as plain `ApiButonConfig`
 * objects. Each hook reads the reader's present flag to pick the normal or the active look, names
 * the endpoint to call, and gives a callback that publishes the new state as a change to the
 * `okur` record. The request and the published change both carry the reader's `id`, so the partial
 * reader passed in has to hold it.
 */
import { useSetDataDegisim } from '../../api/useSetDataDegisim';
import { nu } from '../../base/nu';
import { useCeviri } from '../../lang/useCeviri';
import { useEkMetin } from '../../lang/useEkMetin';
import type { Okur } from '../../records/okur';
import type { ApiButonConfig } from '../../ui/button/apiButonConfig';
import { IkonEngelle, IkonSessiz } from '../../ui/icon/ikonlar';
import { cevaptakiEngel } from './cevaptakiOkur';

/** Mutes a reader. */
export function useOkurSessizeAlButon(okur: Partial<Okur>): ApiButonConfig {
  const degisimYayinla = useSetDataDegisim();
  const m = useCeviri('okurlar');
  const ek = useEkMetin();
  const { id } = okur;
  return {
    url: 'okurSessizeAl',
    ekApiProps: { id },
    isActive: !!nu(okur.susturdumMu),
    normalProps: {
      baslik: ek('okuruSessizeAl'),
      Ikon: IkonSessiz,
      onPressMesaj: ek('okurSessizeAlindi'),
    },
    activeProps: {
      baslik: m.sessizeAlindi,
      Ikon: IkonSessiz,
      onPressMesaj: ek('okurunSesiAcildi'),
    },
    // The change holds just the `id` and the flag, so the reader's other fields are not part of
    // it. The flag goes out as 1 or 0, the form that `isActive` reads back through `nu`.
    onButonChanged: (sessizMi) => degisimYayinla('okur', { id, susturdumMu: sessizMi ? 1 : 0 }),
    onCevapsiz: (kayitOku) => kayitOku('okur', 'okurCekV2', { id }),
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
    cevaptakiTaraf: cevaptakiEngel,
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
    // Blocking clears `seniTakipEdiyor` in the same change: a follower with 1 goes out as
    // `engelledimMi: 1, seniTakipEdiyor: 0`. Unblocking sends the value held at this render and
    // does not bring the follow back by itself.
    onButonChanged: (engelliMi) =>
      degisimYayinla('okur', {
        id,
        engelledimMi: engelliMi ? 1 : 0,
        seniTakipEdiyor: engelliMi ? 0 : seniTakipEdiyor,
      }),
  };
}
