import { nu } from '../../../base/nu';
import { ayniIdlerMi } from '../../../forms/content/ayniIdlerMi';
import type { HikayeAlanlari } from './hikayeTaslagi';

const EN_KISA_BASLIK = 2;

/** What is still missing before a story can be sent: a text of `hikayeForm`, and the field to go to. */
export function hikayeEksigi(a: HikayeAlanlari) {
  if (!a.baslik) return ['baslikYazin', 'baslik'] as const;
  if (a.baslik.length < EN_KISA_BASLIK) return ['baslikKisa', 'baslik'] as const;
  if (!a.aciklama) return ['aciklamaYokUyarisi', 'aciklama'] as const;
  if (!nu(a.kategoriId)) return ['kategoriSecin'] as const;
  if (!nu(a.dilId)) return ['dilSecin'] as const;
  if (!nu(a.hedefKitleId)) return ['hedefSecin'] as const;
  return nu(a.telifId) ? undefined : (['telifSecin'] as const);
}

/** Whether something would be lost; emptying a field counts for nothing. */
export const hikayeDegistiMi = (yeni: HikayeAlanlari, kayitli: HikayeAlanlari) =>
  (!!yeni.baslik && yeni.baslik !== kayitli.baslik) ||
  (!!yeni.aciklama && yeni.aciklama !== kayitli.aciklama) ||
  (!!yeni.konularId && !ayniIdlerMi(yeni.konularId, kayitli.konularId));
