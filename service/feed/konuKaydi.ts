/*
 * Turns a stored topic into the record sent to the reader, adding what depends on who asks and who
 * follows.
 */
import type { Konu } from '../../src/records/konu';
import { type Istek, tamAdres } from '../istek';
import { uyeSecimleri } from '../uyeSecimleri';
import type { OrnekKonu } from './konular';

export const izlenenKonular = uyeSecimleri([1, 3]);

/**
 * The stored uyeSayisi stays as it is; fark is added on the way out.
 */
export const konuKaydi = (istek: Istek, konu: OrnekKonu) =>
  ({
    id: konu.id,
    adi: konu.adi,
    seo_adi: konu.seo_adi,
    aciklama: konu.aciklama,
    resim: tamAdres(istek, konu.resim),
    uyeSayisi: konu.uyeSayisi + izlenenKonular.fark(konu.id),
    gundemSayisi: konu.gundemSayisi,
    isTakip: izlenenKonular.varMi(istek.uye, konu.id),
    renderTuru: 'konu',
  }) satisfies Konu;
