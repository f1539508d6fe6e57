/*
 * Maps the `turu` of a check to its icon, the key of its explanation and whether it is passed by
 * waiting. Lookups go through one function that always returns an entry, so callers need no test
 * for unknown kinds.
 */
import {
  IkonEPosta,
  IkonHedef,
  IkonMtBayrakBos,
  IkonMtCopKutusuBos,
  IkonMtKaydolBos,
  IkonMtSaatGecmis,
  IkonOkuma,
  IkonOkurPuani,
  IkonV3AlintiBos,
  IkonV3IncelemeBos,
} from '../../../ui/icon/ikonlar';
import type { IkonTuru } from '../../../ui/icon/ikonProps';

/**
 * These are keys of texts, not the texts themselves; the row turns them into words with
 * `useEkMetin`.
 */
type Aciklama =
  | 'kontrolYorumSilinme'
  | 'kontrolAlinti'
  | 'kontrolEposta'
  | 'kontrolGun'
  | 'kontrolInceleme'
  | 'kontrolKayit'
  | 'kontrolOkuma'
  | 'kontrolOkurSikayet'
  | 'kontrolPuan'
  | 'kontrolSikayet';

type KontrolTuru = {
  Ikon: IkonTuru;
  /** The text that explains the check. */
  aciklama?: Aciklama;
  /** Passes by itself after a while without complaints. */
  bekleyenMi?: boolean;
};

/**
 * `undefined` is allowed as a key type so that a check without `turu` can be looked up directly;
 * no entry has it, so it falls to `digeri`.
 */
const turler = new Map<string | undefined, KontrolTuru>([
  ['yorumSilinme', { Ikon: IkonMtCopKutusuBos, aciklama: 'kontrolYorumSilinme' }],
  ['alinti', { Ikon: IkonV3AlintiBos, aciklama: 'kontrolAlinti' }],
  ['eposta', { Ikon: IkonEPosta, aciklama: 'kontrolEposta' }],
  ['gun', { Ikon: IkonMtSaatGecmis, aciklama: 'kontrolGun' }],
  ['inceleme', { Ikon: IkonV3IncelemeBos, aciklama: 'kontrolInceleme' }],
  ['kayit', { Ikon: IkonMtKaydolBos, aciklama: 'kontrolKayit' }],
  ['okuma', { Ikon: IkonOkuma, aciklama: 'kontrolOkuma' }],
  ['okurSikayet', { Ikon: IkonMtBayrakBos, aciklama: 'kontrolOkurSikayet', bekleyenMi: true }],
  ['puan', { Ikon: IkonOkurPuani, aciklama: 'kontrolPuan' }],
  ['sikayet', { Ikon: IkonMtBayrakBos, aciklama: 'kontrolSikayet', bekleyenMi: true }],
]);
/**
 * Having no `aciklama`, it makes a row that does not unfold.
 */
const digeri: KontrolTuru = { Ikon: IkonHedef };

/**
 * `puan` finds its own entry, while a kind not listed above gets `digeri`, so a new kind from the
 * service still shows.
 */
export const kontrolTuruBul = (turu?: string) => turler.get(turu) ?? digeri;
