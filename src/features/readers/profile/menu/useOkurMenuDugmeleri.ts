/*
 * Sets up the toggles of a reader's menu. Saving, hiding reposts and turning off ads read their
 * state from `menu` and write the new one back through `degistir`, so the rows and the stored
 * rights stay in step. If a press gets no answer, they call `yenile`, because the state held by
 * the service is then uncertain. Blocking and muting take their whole config from shared hooks and
 * leave `menu` alone.
 */
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { useKaydetmeDegistirildi } from '../../../../state/useKaydetmeDegistirildi';
import { useApiButon } from '../../../../ui/button/useApiButon';
import {
  IkonIleti,
  IkonMtKaydetBos,
  IkonMtKaydetDolu,
  IkonMtRtDolu,
} from '../../../../ui/icon/ikonlar';
import { useOkurEngelleButon, useOkurSessizeAlButon } from '../../okurButonlari';
import type { ProfilOkuru } from '../profilOkuru';
import type { OkurMenuBilgisi } from './okurMenusu';

type Istek = {
  okur: ProfilOkuru;
  menu?: OkurMenuBilgisi;
  /**
   * Called here with just the field that changed, so it has to merge that into the menu; replacing
   * the menu would lose the other rights.
   */
  degistir: (yeni: OkurMenuBilgisi) => void;
  /** Reads the menu again. */
  yenile: () => void;
};

/** The toggles of a reader's menu. They outlive the sheet, which drops its rows when it closes. */
export function useOkurMenuDugmeleri({ okur, menu = {}, degistir, yenile }: Istek) {
  const m = useCeviri('okurlar');
  const kaydetmeDegisti = useKaydetmeDegistirildi();
  const { id } = okur;
  const engelle = useApiButon({ config: useOkurEngelleButon(okur) });
  const sessizeAl = useApiButon({ config: useOkurSessizeAlButon(okur) });
  const kaydet = useApiButon({
    config: {
      url: 'kaydet',
      ekApiProps: { id, t: 'uyeler' },
      isActive: nu(menu.isKaydedildi),
      normalProps: {
        baslik: m.okuruKaydet,
        Ikon: IkonMtKaydetBos,
        onPressMesaj: m.okurKaydedildiMesaj,
      },
      activeProps: {
        baslik: m.okurKaydedildi,
        Ikon: IkonMtKaydetDolu,
        onPressMesaj: m.okurKaydetKaldirildiMesaj,
      },
      // Besides updating this menu, a change is announced under `uyeler`, the same kind that the
      // request sends as `t`.
      onButonChanged: (isKaydedildi) => {
        degistir({ isKaydedildi });
        kaydetmeDegisti('uyeler');
      },
      onCevapsiz: yenile,
    },
  });
  // On only when the flag is exactly 1, unlike the save and ads toggles, which pass on whatever
  // number `nu` gives.
  const paylasimGizle = useApiButon({
    config: {
      url: 'okurPaylasimlariGizle',
      ekApiProps: { id },
      isActive: nu(menu.paylasimlariGizleme) === 1,
      normalProps: {
        baslik: m.tekrarPaylasimGizle,
        Ikon: IkonMtRtDolu,
        onPressMesaj: m.tekrarPaylasimGosterilmeyecek,
      },
      activeProps: {
        baslik: m.tekrarPaylasimGizlendi,
        Ikon: IkonMtRtDolu,
        onPressMesaj: m.tekrarPaylasimGosterilecek,
      },
      // Stored as 1 or 0 to suit the `=== 1` test above: after hiding, `true` becomes 1 and the
      // toggle reads as active, while `false` becomes 0.
      onButonChanged: (gizliMi) => degistir({ paylasimlariGizleme: gizliMi ? 1 : 0 }),
      onCevapsiz: yenile,
    },
  });
  // Active means that the ads are off, so pressing it in that state turns them on again, as the
  // message in `activeProps` says.
  const reklamlar = useApiButon({
    config: {
      url: 'okurlar/reklamlari-kapat',
      ekApiProps: { id },
      isActive: nu(menu.isReklamlarKapatildi),
      normalProps: {
        baslik: m.reklamlariKaldir,
        Ikon: IkonIleti,
        onPressMesaj: m.reklamlarKapatildiMesaj,
      },
      activeProps: {
        baslik: m.reklamlarKaldirildi,
        Ikon: IkonIleti,
        onPressMesaj: m.reklamlarAcildiMesaj,
      },
      onButonChanged: (isReklamlarKapatildi) => degistir({ isReklamlarKapatildi }),
      onCevapsiz: yenile,
    },
  });
  return { kaydet, engelle, sessizeAl, paylasimGizle, reklamlar };
}
export type OkurMenuDugmeleri = ReturnType<typeof useOkurMenuDugmeleri>;
