import type { EkranTablosu } from '../../nav/screens/EkranTablosu';
import { HikayemProfil } from './mine/HikayemProfil';
import { BolumEkleForm } from './write/BolumEkleForm';
import { HikayeEkleForm } from './write/HikayeEkleForm';

export const ekranlar: EkranTablosu = {
  'hikayeler/ekle': () => HikayeEkleForm,
  'hikayeler/bolumler/ekle': () => BolumEkleForm,
  'hikayelerim/[id]': () => HikayemProfil,
};
