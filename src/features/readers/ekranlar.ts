import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { OkurBegendikleri } from './follows/contents/OkurBegendikleri';
import { TakiplerDetayHam } from './follows/detail/TakiplerDetayHam';
import { GeriTakipEtmeyenlerSayfasi } from './follows/readers/GeriTakipEtmeyenlerSayfasi';
import { OkurListe } from './follows/readers/OkurListe';
import { Takip } from './follows/readers/Takip';
import { SikiOkurlukNative } from './level/SikiOkurlukNative';
import { OkurlarSayfasi } from './OkurlarSayfasi';

export const ekranlar: EkranTablosu = {
  '[id]/takip': () => Takip,
  'geri-takip-etmeyenler': () => GeriTakipEtmeyenlerSayfasi,
  OkurBegendikleri: () => OkurBegendikleri,
  OkurListe: () => OkurListe,
  Rizuvi2r: () => SikiOkurlukNative,
  'takipler/[id]': () => TakiplerDetayHam,
  okurlar: () => OkurlarSayfasi,
};
