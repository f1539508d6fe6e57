import type { ReactNode, RefObject } from 'react';
import type { IcerikTuru } from '../content/InputIcerikField';
import type { InputKapProps } from '../InputKap';
import type { InputFieldProps } from '../inputProps';
import type { AramaIcerigi } from '../search/AramaItem';
import type { Secenek } from '../select/secenek';

/** Values by column name. All of them are sent, those that belong to no column as well. */
export type Veriler = Record<string, unknown>;

/** A column of a form. */
export type FormV2Sutun = Pick<
  InputKapProps,
  'baslik' | 'bilgi' | 'bilgiTuru' | 'childrenBaseClassName'
> &
  Pick<
    InputFieldProps,
    'returnKeyType' | 'autoCapitalize' | 'autoFocus' | 'fontSize' | 'placeholder'
  > & {
    /** The name of its value. Without one the row holds no value. */
    sutun?: string;
    /** By default what `component` or `ic` says, else "text". */
    type?: 'text' | 'select' | 'checkbox' | 'dateV3' | 'icerikSec' | 'captcha' | 'component';
    /** A text is what the reader is told when the value is missing. */
    required?: boolean | string;
    /** A number: 0 counts as missing. */
    sayi?: boolean;
    defaultValue?: unknown;
    /** An empty value fails it too. */
    minUzunluk?: number;
    minUzunlukMesaj?: string;
    maxUzunluk?: number;
    maxUzunlukMesaj?: string;
    /** The name of its value in the loaded record, when it is another. */
    sutunBilgi?: string;
    /** Not shown, yet kept, checked and sent. */
    hidden?: boolean;
    disabled?: boolean;
    cokluSatir?: boolean;
    secureTextEntry?: boolean;
    baseClassName?: string;
    /** A width puts columns side by side. */
    baseStyle?: InputKapProps['style'];
    values?: Secenek[];
    /** "DD.MM.YYYY" */
    minDate?: string;
    maxDate?: string;
    turu?: IcerikTuru;
    limit?: number;
    /** Where the records chosen before stand, in the loaded record or among the values. */
    seciliSutun?: string;
    seciliOge?: AramaIcerigi[];
    component?: () => ReactNode;
    /** What a plain labelled frame holds. */
    ic?: ReactNode;
    /** Hears a change before the form keeps it; of an "icerikSec" also the chosen records. */
    onChangeText?: (deger: string, secililer?: AramaIcerigi[]) => void;
    inputRef?: RefObject<unknown>;
  };

export const formV2Sutun = (sutun: FormV2Sutun): FormV2Sutun => ({ ...sutun });
export { formV2Sutun as formV2Sutun_eski };

export const formSatirMin = ({
  sutun,
  baslik,
  ...kalan
}: Pick<FormV2Sutun, 'sutun' | 'baslik' | 'required'>): FormV2Sutun => ({
  sutun,
  baslik,
  ...('required' in kalan && { required: kalan.required }),
});

export const formCheckbox = () => ({ type: 'checkbox' }) as const;

export const formCaptcha = (required: string): FormV2Sutun => ({
  type: 'captcha',
  sutun: 'captcha',
  required,
});
