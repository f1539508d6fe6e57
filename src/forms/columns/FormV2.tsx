/*
 * Draws a whole form from a list of columns. useFormV2 holds the values and does the loading,
 * checking and sending; the component here turns its result into rows and a button. A failure
 * replaces the form, and until the record is loaded a spinner stands in its place. Each row gets
 * its value from the form and reports changes through degisti, which leads to the next drawing
 * with the new value. The button and the last row's enter key both end in kaydet.
 */
import { memo, type ReactNode, type RefObject, useEffect } from 'react';
import { derlemeBilgileri } from '../../base/config/derlemeBilgileri';
import { refiObjYap } from '../../base/odak';
import { useCeviri } from '../../lang/useCeviri';
import { Buton } from '../../ui/button/Buton';
import { CrossContentBase } from '../../ui/CrossContentBase';
import { Kap } from '../../ui/Kap';
import { MesajYaz } from '../../ui/page/MesajYaz';
import { Yukleniyor } from '../../ui/page/Yukleniyor';
import type { AramaIcerigi } from '../search/AramaItem';
import { FormV2Satir } from './FormV2Satir';
import type { FormV2Kayitlari, FormV2Kilidi, FormV2Props } from './formV2Props';
import type { FormV2Sutun, Veriler } from './formV2Sutun';
import { useFormV2 } from './useFormV2';

type Kaydet = (veriler?: unknown) => Promise<boolean>;

type Props = FormV2Props & {
  submitYazi?: string;
  /** Draws the button's place; it gets the button itself as well. */
  butonRender?: (
    form: FormV2Kayitlari &
      FormV2Kilidi & {
        kaydet: Kaydet;
        loading: boolean;
        setLoading: (loading: boolean) => void;
        buton: ReactNode;
      },
  ) => ReactNode;
  /** For a form that lies in a page which scrolls already. */
  noKapsayici?: boolean;
  /** Gets what sends the form, and the button as drawn. */
  formRef?: RefObject<{ kaydet?: Kaydet; kaydetButonu?: ReactNode } | null>;
};

/**
 * The first record that has the name as its own key decides, even when its value there is empty:
 * with { yazarlar: null } in the loaded record and a list under the same name among the values,
 * the result is seciliOge and not that list. The call below puts the loaded record first.
 */
function seciliBul({ seciliSutun, seciliOge = [] }: FormV2Sutun, ...kayitlar: Veriler[]) {
  const ad = seciliSutun ?? '';
  const veren = kayitlar.find((kayit) => Object.hasOwn(kayit, ad));
  return (veren?.[ad] || seciliOge) as AramaIcerigi[];
}

function FormV2Ham({ submitYazi, butonRender, noKapsayici = false, formRef, ...props }: Props) {
  const { gonderForm } = useCeviri('ortak');
  const { sutunlar, loaded, hata, degisti, enter, alanRefi, alanHatasi, ...form } =
    useFormV2(props);
  const { veriler, bilgiler, kaydet, loading, formDisabled } = form;
  const yazi = submitYazi || gonderForm;

  const buton = (
    <Buton
      active
      className="self-end"
      disabled={loading || formDisabled}
      onPress={() => void kaydet()}
    >
      {loading ? `${yazi}...` : yazi}
    </Buton>
  );
  const butonAlani = butonRender ? (
    butonRender({ ...form, buton })
  ) : (
    <Kap className="ph-4 pv-2">{buton}</Kap>
  );
  // Stands above the early returns because hooks must run in the same order in each drawing; so
  // the holder of formRef has kaydet and the button while the form is still loading, too.
  // Object.assign leaves other fields of that object alone.
  useEffect(() => {
    if (refiObjYap(formRef)) Object.assign(formRef.current, { kaydet, kaydetButonu: butonAlani });
  }, [formRef, kaydet, butonAlani]);

  if (hata) {
    return (
      <MesajYaz
        bilgi={derlemeBilgileri.dev ? hata.metin : undefined}
        butonOnPress={hata.yenidenDene}
      />
    );
  }
  if (!loaded) return <Yukleniyor className="pv-25" />;
  // An unset value falls back to the column's default, while 0 and an emptied text stay as they
  // are. Rows are keyed by column name, so a named row keeps its state when others appear before
  // it.
  const govde = (
    <>
      <Kap className="flex-row flex-wrap justify-between ph-4">
        {sutunlar.map((sutun, sira) => (
          <FormV2Satir
            key={sutun.sutun ?? sira}
            sutun={sutun}
            sira={sira}
            deger={(sutun.sutun && veriler[sutun.sutun]) ?? sutun.defaultValue}
            secili={sutun.type === 'icerikSec' ? seciliBul(sutun, bilgiler, veriler) : undefined}
            disabled={loading || formDisabled}
            loading={loading}
            degisti={degisti}
            enter={enter}
            alanRefi={alanRefi}
            alanHatasi={alanHatasi}
          />
        ))}
      </Kap>
      {butonAlani}
    </>
  );
  return noKapsayici ? govde : <CrossContentBase>{govde}</CrossContentBase>;
}

/** A form made of columns: loads, shows, checks and sends them. */
export const FormV2 = memo(FormV2Ham);
