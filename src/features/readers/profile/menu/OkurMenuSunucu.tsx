/*
 * Turns the rights that the service sent into menu rows, each shown when its own flag allows it.
 * While `loading` holds, a spinner stands in for the whole group. Suspending and deleting an
 * account share their screens, told apart by a parameter, and the links at the end come straight
 * from the answer.
 */
import { doluOgeler } from '../../../../base/doluOgeler';
import { nu } from '../../../../base/nu';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkDis } from '../../../../links/useLinkDis';
import { useLinkGecmis } from '../../../../links/useLinkGecmis';
import { useLinkKutuphanecilikAkis } from '../../../../links/useLinkKutuphanecilikAkis';
import { useSabitEkranAc } from '../../../../links/useLinkSabitEkran';
import type { ApiButonDurumu } from '../../../../ui/button/useApiButon';
import {
  IkonDisLink2,
  IkonMtCopKutusuBos,
  IkonMtSaatGecmis,
  IkonV3KitapDolu,
} from '../../../../ui/icon/ikonlar';
import { Yukleniyor } from '../../../../ui/page/Yukleniyor';
import { AcilirMenuItem } from '../../../../ui/sheet/AcilirMenuItem';
import type { ProfilOkuru } from '../profilOkuru';
import { DugmeSatiri } from './DugmeSatiri';
import type { OkurMenuBilgisi } from './okurMenusu';

type Props = {
  okur: ProfilOkuru;
  menu?: OkurMenuBilgisi;
  loading: boolean;
  /**
   * The toggle is created by the parent and only drawn here, so a request under way survives when
   * the spinner replaces these rows.
   */
  reklamlar: ApiButonDurumu;
  setHiddenVisible: () => void;
};

/**
 * Parameters for both account screens. The delete rows send `silinme: true` and the suspend rows
 * leave it out: `menu.sil` opens `OkurHesapAskiyaAl` with `{ okur, silinme: true }`, while
 * `menu.askiyaAl` opens the same screen with `{ okur }`.
 */
type HesapEkrani = { okur: ProfilOkuru; silinme?: boolean };

/** The rows that the service allows on this reader. */
export function OkurMenuSunucu({ okur, menu = {}, loading, reklamlar, setHiddenVisible }: Props) {
  // The ads flag is tested differently from the others, because it carries both the right and the
  // toggle's state. A value of 0 still shows the row, and only null or a missing value hides it,
  // whereas the other flags must be set to show theirs.
  const m = useCeviri('okurlar');
  const gecmis = useLinkGecmis();
  const askiyaAl = useSabitEkranAc<HesapEkrani>('OkurHesapAskiyaAl');
  const geriAl = useSabitEkranAc<HesapEkrani>('OkurAskiyiGeriAl');
  const akis = useLinkKutuphanecilikAkis();
  const dis = useLinkDis();
  // Must stay below the hooks: returning earlier would change their number when `loading` flips,
  // which React does not allow.
  if (loading) return <Yukleniyor />;
  const { id = '' } = okur;
  // Spread first into the rows, so props written after it win. `cop` adds the bin icon for the
  // four rows that suspend, delete or undo either.
  const kapat = { setHiddenVisible };
  const cop = { ...kapat, IkonR: IkonMtCopKutusuBos };
  return (
    <>
      {!!nu(menu.gecmis) && (
        <AcilirMenuItem
          {...kapat}
          title={m.gecmis}
          IkonR={IkonMtSaatGecmis}
          onPress={() => gecmis({ turu: 'uyeler', icerikid: id })}
        />
      )}
      {!!nu(menu.askiyaAl) && (
        <AcilirMenuItem {...cop} title={m.hesabiAskiyaAl} onPress={() => askiyaAl({ okur })} />
      )}
      {!!nu(menu.askiyiGeriAl) && (
        <AcilirMenuItem {...cop} title={m.askiyiGeriAl} onPress={() => geriAl({ okur })} />
      )}
      {menu.isReklamlarKapatildi != null && (
        <DugmeSatiri {...kapat} active durum={reklamlar} disabled={reklamlar.loading} />
      )}
      {!!nu(menu.sil) && (
        <AcilirMenuItem
          {...cop}
          title={m.hesabiSil}
          onPress={() => askiyaAl({ okur, silinme: true })}
        />
      )}
      {!!nu(menu.silGeriAl) && (
        <AcilirMenuItem
          {...cop}
          title={m.hesapSilmeyiGeriAl}
          onPress={() => geriAl({ okur, silinme: true })}
        />
      )}
      {!!nu(menu.kutuphanecilikIslemleri) && (
        <AcilirMenuItem
          {...kapat}
          title={m.kutuphanecilikAkisi}
          IkonR={IkonV3KitapDolu}
          onPress={akis({ tur: '', okurId: id })}
        />
      )}
      {doluOgeler(menu.duzLinkler).map(({ baslik, link = '' }) => (
        <AcilirMenuItem
          {...kapat}
          key={link}
          title={baslik}
          IkonR={IkonDisLink2}
          onPress={dis(link)}
        />
      ))}
    </>
  );
}
