/*
 * Maps route names to the screens of this feature. Each entry is a function that returns the
 * component, so the reader of the table calls the entry first and then renders what it gets.
 */
import type { EkranTablosu } from '../../links/routes/EkranTablosu';
import { OkurBegendikleri } from './follows/contents/OkurBegendikleri';
import { TakiplerDetayHam } from './follows/detail/TakiplerDetayHam';
import { GeriTakipEtmeyenlerSayfasi } from './follows/readers/GeriTakipEtmeyenlerSayfasi';
import { OkurListe } from './follows/readers/OkurListe';
import { Takip } from './follows/readers/Takip';
import { SikiOkurlukNative } from './level/SikiOkurlukNative';
import { BaglantilariDuzenle } from './links/BaglantilariDuzenle';
import { OkurlarSayfasi } from './OkurlarSayfasi';
import { ProfilDuzenle } from './profile/edit/ProfilDuzenle';

/**
 * The key is what counts for the lookup and need not match the component's name: Rizuvi2r gives
 * SikiOkurlukNative and okurlar gives OkurlarSayfasi.
 */
export const ekranlar: EkranTablosu = {
  BaglantilariDuzenl2e: () => BaglantilariDuzenle,
  ProfilDuzenle: () => ProfilDuzenle,
  '[id]/takip': () => Takip,
  'geri-takip-etmeyenler': () => GeriTakipEtmeyenlerSayfasi,
  OkurBegendikleri: () => OkurBegendikleri,
  OkurListe: () => OkurListe,
  Rizuvi2r: () => SikiOkurlukNative,
  'takipler/[id]': () => TakiplerDetayHam,
  okurlar: () => OkurlarSayfasi,
};
