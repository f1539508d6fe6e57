import { durumParcasi } from './durumParcasi';
import { yeniUyeMi } from './readers/ornekOkurlar';

type Uye = { id: number };

/** What each member likes, saves, follows or hides: a set of ids that starts with `ilk`, for new members empty. */
export function uyeSecimleri<T>(ilk: T[] = []) {
  const kumeler = durumParcasi(() => new Map<number, Set<T>>());
  const kumesi = ({ id }: Uye) => {
    const kume = kumeler().get(id) ?? new Set(yeniUyeMi(id) ? [] : ilk);
    kumeler().set(id, kume);
    return kume;
  };
  return {
    kumesi,
    /** 1 or 0, as records carry it; a visitor has chosen nothing. */
    varMi: (uye: Uye | undefined, deger: T) => (uye && kumesi(uye).has(deger) ? 1 : 0),
    /** The same request turns it on and off. */
    cevir(uye: Uye, deger: T) {
      const kume = kumesi(uye);
      if (!kume.delete(deger)) kume.add(deger);
    },
    /** How far the presses of all members have moved the count of a record. */
    fark: (deger: T) =>
      [...kumeler().values()].reduce((toplam, kume) => toplam + Number(kume.has(deger)), 0) -
      [...kumeler().keys()].filter((id) => !yeniUyeMi(id)).length * Number(ilk.includes(deger)),
  };
}
