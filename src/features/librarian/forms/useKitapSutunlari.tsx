/*
 * Builds the column list of the book form from the form's parameters and the reply that preceded
 * it. The hook returns a function, not a list, because which roles are folded away depends on the
 * values at the time of the call. Roles without a value are hidden and named together in
 * KatliRoller, until a press sets the shared state that shows them all. The remaining columns are
 * fixed, and their widths are chosen so that neighbours fill a row.
 */
import { useState } from 'react';
import { metni } from '../../../base/metni';
import type { FormV2Sutun, Veriler } from '../../../forms/columns/formV2Sutun';
import type { AramaIcerigi } from '../../../forms/search/AramaItem';
import type { Secenek } from '../../../forms/select/secenek';
import { useAylarSelectValues, useGunlerSelectValus } from '../../../forms/select/tarihSecenekleri';
import { useCeviri } from '../../../lang/useCeviri';
import { useDilSafe } from '../../../lang/useDilSafe';
import type { Sayi } from '../../../records/degerler';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { KatliRoller } from './KatliRoller';
import { type KitapRolu, katliMi, katliRollerYazisi, YAZAR_SUTUNU } from './kitapRolleri';
import { yan } from './sutunGenislikleri';

export type KitapFormuParametreleri = {
  id: Sayi;
  ustBaskiId: Sayi;
  yazarId: Sayi;
  istekId: Sayi;
};

export type KitapFormuOncesi = {
  /**
   * The order here is the order of the role columns in the form.
   */
  liste: KitapRolu[];
  /**
   * Used twice: KitapEkleForm takes the first id as the default value, and the column gets the
   * list as its selected item. Both must come from the same list to agree.
   */
  varsayilanDil: AramaIcerigi[];
  varsayilanUlke: AramaIcerigi[];
  varsayilanYazar: AramaIcerigi[];
  formatlar: Secenek[];
};

const EN_COK_KISI = 100;
const altBosluk = { baseClassName: 'mb-4' };
/**
 * A left and a right column fill a row: 48% + 4% + 48% = 100%.
 */
const solda = { ...altBosluk, ...yan('48%', '4%') };
const sagda = { ...altBosluk, ...yan('48%') };
/**
 * Day and month take 32% + 3% each and the year 30%, which makes 100%. A wider share would push
 * the year to the next line.
 */
const tarihte = { ...altBosluk, ...yan('32%', '3%'), childrenBaseClassName: 'ph-2' };
const yilda = { ...altBosluk, ...yan('30%'), placeholder: 'xxxx', sayi: true };

function IlkYayinNotu() {
  const { ilkYayinTarihiBilgi } = useCeviri('kutuphanecilik');
  return (
    <Kap className="w-full mt-2_5 mb-4">
      <Yazi silik fontSize={14}>
        {ilkYayinTarihiBilgi}
      </Yazi>
    </Kap>
  );
}
const ilkYayinNotu = () => <IlkYayinNotu />;

/** The columns of the book form, for the values and the record that it holds. */
export function useKitapSutunlari(p: KitapFormuParametreleri, oncesi: Partial<KitapFormuOncesi>) {
  const m = useCeviri('kutuphanecilik');
  const dil = useDilSafe();
  const gunler = useGunlerSelectValus();
  const aylar = useAylarSelectValues();
  // Nothing here sets it back, so roles once unfolded stay visible even when they are emptied.
  const [hepsiMi, setHepsiMi] = useState(false);
  const { liste: roller = [], varsayilanDil, varsayilanUlke, varsayilanYazar } = oncesi;

  // Carries a parameter along with the form's values without showing a field.
  const gizli = (sutun: string, defaultValue: Sayi): FormV2Sutun => ({
    sutun,
    hidden: true,
    defaultValue,
  });
  // A folded role keeps its column and is merely hidden. With formAcik unset, a value of "0" or
  // none hides it, while "12" shows it. The author handed over by yazarId is preselected in the
  // authors' column alone.
  const rolSutunu = (rol: KitapRolu, bilgiler: Veriler): FormV2Sutun => {
    const baslik = metni(rol.baslik);
    return {
      ...altBosluk,
      sutun: rol.sutun,
      type: 'icerikSec',
      turu: 'yazarlar',
      limit: EN_COK_KISI,
      baslik: metni(rol.baslikCogul),
      placeholder: m.secimi(baslik),
      bilgi: m.kaydiYoksaOncelikleEkleyin(baslik),
      seciliSutun: `${rol.sutun}-veri`,
      seciliOge: rol.sutun === YAZAR_SUTUNU && p.yazarId ? varsayilanYazar : undefined,
      hidden: !hepsiMi && katliMi(rol, bilgiler),
    };
  };
  // Picks a single language or country. Languages take the left half and countries the right, so
  // the calls must alternate to keep the pairs on one row. Defaults are for adding only: with an
  // id, no item is preselected here.
  const tek = (
    sutun: string,
    turu: 'diller' | 'ulkeler',
    baslik: string,
    placeholder: string,
    seciliSutun: string,
    seciliOge?: AramaIcerigi[],
  ): FormV2Sutun => ({
    sutun,
    type: 'icerikSec',
    turu,
    limit: 1,
    baslik,
    placeholder,
    seciliSutun,
    seciliOge: p.id ? undefined : seciliOge,
    ...(turu === 'diller' ? solda : sagda),
  });

  return ({ bilgiler }: { bilgiler: Veriler }): FormV2Sutun[] => {
    // Before the reply, or after a failed one, there are no roles and the form gets no columns at
    // all.
    if (!roller.length) return [];
    // Once everything is unfolded the text is empty, and the button that lists the folded roles
    // goes away.
    const katliYazisi = hepsiMi ? '' : katliRollerYazisi(roller, bilgiler, dil);
    return [
      gizli('id', p.id),
      gizli('ustbaskiıd', p.ustBaskiId),
      gizli('istekId', p.istekId),
      {
        ...altBosluk,
        sutun: 'adi',
        required: true,
        baslik: m.kitabinAdi,
        placeholder: m.kitabinKapagindakiBasligi,
        bilgi: m.kitabinAdiBilgi,
      },
      ...roller.map((rol) => rolSutunu(rol, bilgiler)),
      {
        // The entry stays in the list even when it draws nothing, so the columns after it keep
        // their positions.
        component: () =>
          katliYazisi ? <KatliRoller yazi={katliYazisi} onPress={() => setHepsiMi(true)} /> : null,
      },
      {
        ...altBosluk,
        sutun: 'altbaslik',
        baslik: m.altBaslik,
        placeholder: m.kitabinVarsaAltBasligi,
      },
      { ...tarihte, sutun: 'baskigunu', type: 'select', baslik: m.baskiGunu, values: gunler },
      { ...tarihte, sutun: 'baskiayi', type: 'select', baslik: m.baskiAyi, values: aylar },
      { ...yilda, sutun: 'baskiyili', baslik: m.baskiYili },
      { component: ilkYayinNotu },
      { ...tarihte, sutun: 'ilkBaskiGunu', type: 'select', baslik: m.ilkYayinGunu, values: gunler },
      { ...tarihte, sutun: 'ilkBaskiAyi', type: 'select', baslik: m.ilkYayinAyi, values: aylar },
      { ...yilda, sutun: 'ilkBaskiYili', baslik: m.ilkYayinYili },
      {
        ...solda,
        sutun: 'sayfasayisi',
        sayi: true,
        baslik: m.sayfaSayisi,
        placeholder: m.kitapKacSayfa,
      },
      { ...sagda, sutun: 'isbn', sayi: true, baslik: m.isbn, placeholder: m.isbnPlaceholder },
      { ...solda, sutun: 'yayinevi', baslik: m.yayinevi },
      { ...sagda, sutun: 'orijinaladi', baslik: m.varsaOrijinalAdi },
      tek('dilId', 'diller', m.dil, m.dilSecimi, 'dil', varsayilanDil),
      tek('ulkeId', 'ulkeler', m.ulke, m.ulkeSecimi, 'ulke', varsayilanUlke),
      tek('orijinalDilId', 'diller', m.orijinalDil, m.orijinalDilSecimi, 'orijinalDil'),
      tek('orijinalUlkeId', 'ulkeler', m.orijinalUlke, m.orijinalUlkeSecimi, 'orijinalUlke'),
      {
        ...solda,
        sutun: 'formatId',
        type: 'select',
        baslik: m.format,
        values: oncesi.formatlar ?? [],
      },
      {
        ...sagda,
        sutun: 'kid',
        type: 'icerikSec',
        turu: 'kitapTurleri',
        baslik: m.kitabinTurleri,
        placeholder: m.turSecimi,
        seciliSutun: 'turler',
      },
      {
        ...altBosluk,
        sutun: 'bilgi',
        // The reply's own "bilgi" only says that it succeeded.
        sutunBilgi: 'bilgiMetin',
        cokluSatir: true,
        baslik: m.bilgi,
        placeholder: m.tanitimBulteni,
      },
    ];
  };
}
