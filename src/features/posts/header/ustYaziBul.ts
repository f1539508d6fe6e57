import { metni } from '../../../base/metni';
import type { Gonderi } from '../../../records/gonderi';
import {
  IkonMtGrupDolu,
  IkonMtKaydetBos,
  IkonMtKaydetDolu,
  IkonMtRtDolu,
  IkonMtYorumDolu,
  IkonPin,
} from '../../../ui/icon/ikonlar';
import type { IkonTuru } from '../../../ui/icon/ikonProps';

const ikonlar = new Map<string | undefined, IkonTuru>([
  ['sabitlenmisGonderi', IkonPin],
  ['paylas', IkonMtRtDolu],
  ['kaydedildi', IkonMtKaydetDolu],
  ['kaydetBos', IkonMtKaydetBos],
  ['yorum', IkonMtYorumDolu],
]);

export type UstYazi = {
  Ikon?: IkonTuru;
  /** Bold; a press on it leads to the `hedef`. */
  baslik?: string;
  yanYazi?: string;
  hedef?: 'konu' | 'takipciler' | 'neOkusam' | 'okur';
};

/** Why a post stands in a list, if anything says so. */
export function ustYaziBul(gonderi: Gonderi, uxYer?: string): UstYazi | undefined {
  const { ustYaziTuru, ustYaziUye, konu, uye } = gonderi;
  const ustYazi = metni(gonderi.ustYazi);
  if (!ustYazi) {
    if (!konu?.id || uxYer === 'konu') return undefined;
    return { Ikon: IkonMtGrupDolu, baslik: konu.adi, hedef: 'konu' };
  }
  const Ikon = ikonlar.get(ustYaziTuru);
  if (ustYaziTuru === 'tanidik-takipciler' && uye?.kadi) {
    return { Ikon, baslik: ustYazi, hedef: 'takipciler' };
  }
  if (ustYaziTuru === 'ne-okusam') return { Ikon, baslik: ustYazi, hedef: 'neOkusam' };
  // A plain blank would be lost at the start of a line.
  if (ustYaziUye) {
    return { Ikon, baslik: ustYaziUye.adi, yanYazi: `\u00a0${ustYazi}`, hedef: 'okur' };
  }
  return { Ikon, yanYazi: ustYazi };
}
