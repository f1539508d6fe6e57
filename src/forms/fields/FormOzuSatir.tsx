/*
 * Draws one column of a form as the input that fits its type. A row finds its ref and setter by
 * column name in what useFormOzu returns, bundles them with the title, the flags and the current
 * value, and passes the bundle to a drawing function looked up by type. What is typed goes back
 * through that setter into the form's data. The return key uses the same refs to move the cursor
 * on, or submits the form.
 */
import { memo, type ReactNode, type RefObject } from 'react';
import { getStateRef } from '../../base/getStateRef';
import { nu } from '../../base/nu';
import { focusHooksInput } from '../../base/odak';
import { useNonReactiveCallback } from '../../base/useNonReactiveCallback';
import { InputDateTime } from '../date/InputDateTime';
import { InputDateV3 } from '../date/InputDateV3';
import { Input } from '../Input';
import { InputCheckbox } from '../InputCheckbox';
import { IslevdenCiz } from '../IslevdenCiz';
import { InputRich } from '../rich/InputRich';
import { InputSelectV2 } from '../select/InputSelectV2';
import type { FormConfig, FormDegeri, SutunConfig } from './formConfig';
import { InputFiyat } from './InputFiyat';
import type { FormReturn } from './useFormOzu';

type Props = {
  sutun: string;
  sutunConfig: SutunConfig;
  formReturn: FormReturn;
  formConfig: FormConfig;
};

/**
 * The props that most inputs take by spreading; onChangeText is the form's setter for this very
 * column.
 */
type Alan = Pick<SutunConfig, 'baslik' | 'bilgi'> & {
  required: boolean;
  disabled: boolean;
  onChangeText: (deger: FormDegeri) => void;
};
type Satir = {
  alan: Alan;
  config: SutunConfig;
  deger: FormDegeri;
  ref: RefObject<unknown>;
  enter: { onSubmitEditing: () => void; returnKeyType: 'next' | 'done' };
};

const metin = (deger: FormDegeri) => String(deger ?? '');

/**
 * The form holds an empty number as the text "0", so without the check on the value an untouched
 * number field would show a zero over its placeholder. Hidden and multi-line typing are switched
 * off for numbers.
 */
const yaziAlani = ({ alan, config, deger, ref, enter }: Satir) => {
  const sayi = config.type === 'number';
  return (
    <Input
      {...alan}
      {...enter}
      // A number's "0" means that there is none.
      value={sayi && !nu(deger) ? '' : metin(deger)}
      placeholder={config.placeholder}
      inputFieldRef={ref}
      sayi={sayi}
      tipSifre={!sayi && config.tipSifre}
      cokluSatir={!sayi && config.cokluSatir}
    />
  );
};
const saatliTarih = ({ alan, config, deger }: Satir) => (
  <InputDateTime {...alan} value={metin(deger)} minDate={config.minDate} maxDate={config.maxDate} />
);

/**
 * Keyed by the column's type. A "hidden" column has no entry here, so its row draws nothing.
 */
const cizimler: Record<string, (satir: Satir) => ReactNode> = {
  text: yaziAlani,
  number: yaziAlani,
  richText: ({ alan, config, deger, ref }) => (
    <InputRich
      onChange={alan.onChangeText}
      placeholder={config.placeholder}
      initialValue={metin(deger)}
      islemRef={ref}
    />
  ),
  select: ({ alan, config, deger, ref }) => (
    <InputSelectV2 {...alan} value={metin(deger)} values={config.values} islemRef={ref} />
  ),
  checkBox: ({ alan, deger }) => <InputCheckbox {...alan} initialValue={nu(deger) === 1} />,
  fiyat: ({ alan, config, deger, ref, enter }) => (
    <InputFiyat
      {...alan}
      {...enter}
      value={metin(deger)}
      placeholder={config.placeholder}
      inputFieldRef={ref}
    />
  ),
  tarih: ({ alan, deger }) => <InputDateV3 {...alan} value={metin(deger)} />,
  tarihSaat: saatliTarih,
  tarihSaatNative: saatliTarih,
  // The setter is taken out of the shared props and handed on as onChange, the name that
  // OzelSutunProps uses. Without a component in the config nothing is drawn.
  custom: ({ alan: { onChangeText, ...alan }, config, deger, ref }) => (
    <IslevdenCiz
      ciz={() =>
        config.component?.({
          ...alan,
          bilgiTuru: config.bilgiTuru,
          initialValue: deger,
          onChange: onChangeText,
          islemRef: ref,
        })
      }
    />
  ),
};

function FormOzuSatirHam({ sutun, sutunConfig, formReturn, formConfig }: Props) {
  const { submit, submiting, refs, setSutuns, dataRef, dataDegisim } = formReturn;
  const { type = '', enterDavranisi = 'nextSubmit' } = sutunConfig;
  const gorunenler = Object.entries(formConfig.sutunlar).filter(([, s]) => s.type !== 'hidden');
  // Past the last visible column the lookup gives undefined, hence the optional index. For visible
  // columns adi, sinir and not, the one after sinir is not, and not has none.
  const sonraki = gorunenler[gorunenler.findIndex(([ad]) => ad === sutun) + 1]?.[0];
  const ilerler = enterDavranisi.startsWith('next') && !!sonraki;

  // Stands before the early return below because hooks must run in the same order on each render.
  const onSubmitEditing = useNonReactiveCallback(() => {
    if (ilerler) focusHooksInput(refs.current[sonraki]);
    else if (enterDavranisi === 'nextSubmit' || enterDavranisi === 'submit') submit();
  });

  const ref = refs.current[sutun];
  const onChangeText = setSutuns.current[sutun];
  // Refs and setters are made from the columns of the form's first render, so a name added later
  // has neither and gets no row. The own-key test also keeps names inherited from Object.prototype
  // from being taken for a type.
  if (!ref || !onChangeText || !Object.hasOwn(cizimler, type)) return null;
  return cizimler[type]?.({
    alan: {
      baslik: sutunConfig.baslik,
      bilgi: sutunConfig.bilgi,
      required: sutunConfig.required ?? formConfig.required ?? false,
      disabled: submiting || !!sutunConfig.disabled,
      onChangeText,
    },
    config: sutunConfig,
    deger: getStateRef(dataRef, dataDegisim)?.[sutun],
    ref,
    enter: { onSubmitEditing, returnKeyType: ilerler ? 'next' : 'done' },
  });
}

/** A field of a form, drawn by its type. */
export const FormOzuSatir = memo(FormOzuSatirHam);
