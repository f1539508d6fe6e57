/*
 * Holds how a member stands to other readers (follows, requests, blocks, mutes) and turns a reader
 * into the record the app receives. The state is kept per member, so the same reader gives
 * different records to different askers. Other modules change these sets, and okurKaydi reads them
 * anew on each call.
 */
import type { Okur } from '../../src/records/okur';
import { uyeParcasi } from '../durumParcasi';
import { type Istek, tamAdres } from '../istek';
import { uyeSecimleri } from '../uyeSecimleri';
import type { OrnekOkur } from './okurlar';
import { okurAdlari, yeniUyeMi } from './ornekOkurlar';

/** Whom a member follows ("2") or has asked to follow ("3"). */
export const takipler = uyeParcasi(
  (uyeId) =>
    new Map<number, '2' | '3'>(
      yeniUyeMi(uyeId)
        ? []
        : [2, 3, 7, 12, 13, 17, 18, 21, 25, 29, 32].map((id) => [id, '2'] as const),
    ),
);
export const engellenenler = uyeSecimleri([41]);
export const susturulanlar = uyeSecimleri([33, 38]);
/** Who has asked to follow the member. */
export const takipIstekleri = uyeSecimleri([14, 22, 30, 38]);

/** Who follows the member: one reader in four at first. */
export const takipciler = uyeSecimleri(
  okurAdlari.map((_, sira) => sira + 1).filter((id) => id % 4 === 0),
);
/**
 * Without the first check member 4 would count as their own follower, since the starting set holds
 * every fourth id.
 */
export const takipciMi = (uye: { id: number } | undefined, id: number) =>
  id !== uye?.id && !!takipciler.varMi(uye, id);

/**
 * The count follows the asker's own button: reader 2 has 274 followers, and 275 once the asker
 * follows. A pending "3" adds nothing.
 */
export const takipciSayisi = (uye: { id: number } | undefined, id: number) =>
  (id === 1 ? 12_840 : yeniUyeMi(id) ? 0 : (id * 137) % 900) +
  (uye && takipler(uye).get(id) === '2' ? 1 : 0);

export function okurKaydi(istek: Istek, okur: OrnekOkur) {
  const { uye } = istek;
  const engelledimMi = engellenenler.varMi(uye, okur.id);
  // "1" stands for neither following nor asked, and is also what a visitor without an account
  // gets. For a blocked reader the button offers to lift the block.
  const takip = {
    turu: engelledimMi ? 'engelKaldir' : 'takip',
    takipDurumu: (uye && takipler(uye).get(okur.id)) ?? '1',
    seniTakipEdiyor: takipciMi(uye, okur.id) ? 1 : 0,
  };
  // The button is left out of a member's own record.
  return {
    id: okur.id,
    kadi: okur.kadi,
    adi: okur.adi,
    resim: tamAdres(istek, okur.resim),
    resimB: tamAdres(istek, okur.resim),
    kapak_resim: tamAdres(istek, okur.kapak),
    kapak_resimB: tamAdres(istek, okur.kapak),
    isGizli: okur.isGizli,
    onay: okur.onay,
    premium: okur.premium,
    silinme: okur.silinme,
    okudu: okur.okudu,
    isSpam: 0,
    beniEngelledi: 0,
    engelledimMi,
    susturdumMu: susturulanlar.varMi(uye, okur.id),
    istekVarMi: takipIstekleri.varMi(uye, okur.id),
    seniTakipEdiyor: takip.seniTakipEdiyor,
    ...(uye?.id !== okur.id && { takipButon: takip }),
    renderTuru: 'okur',
  } satisfies Okur;
}
