import type { ReactNode, RefObject } from 'react';
import type { ApiCevabi } from '../../records/ApiCevabi';
import type { MesajIstegi } from '../../state/message/useMesaj';
import type { CevapsizNotuProps } from '../CevapsizNotu';
import type { Secenek } from '../select/secenek';

/** A text as a rule; the empty text when there is none. */
export type FormDegeri = string | number | boolean | null | undefined;
export type FormDegerleri = Record<string, FormDegeri>;

/** What a field of one's own is drawn from. */
export type OzelSutunProps = {
  baslik?: string;
  bilgi?: string;
  bilgiTuru?: 'bilgi' | 'hata';
  required: boolean;
  disabled: boolean;
  initialValue: FormDegeri;
  onChange: (deger: FormDegeri) => void;
  /** Given a `focus`, the form can put the cursor there. */
  islemRef: RefObject<unknown>;
};

/** One field of a form. */
export type SutunConfig = {
  /** Without one, the field is kept, checked and sent, but not shown, as is a "hidden" one. */
  type?:
    | 'text'
    | 'number'
    | 'richText'
    | 'select'
    | 'checkBox'
    | 'fiyat'
    | 'tarih'
    | 'tarihSaat'
    | 'tarihSaatNative'
    | 'custom'
    | 'hidden';
  baslik?: string;
  /** By default what the form says. */
  required?: boolean;
  initialValue?: FormDegeri;
  /** Said in place of the general text when a required field is empty. */
  onBosMesaj?: string;
  minUzunluk?: number;
  maxUzunluk?: number;
  minUzunlukMesaj?: string;
  maxUzunlukMesaj?: string;
  /** The name that the value is sent under, when it is not the field's own. */
  apiSutunAdi?: string;
  /** The value is a whole number, as that of a "number" field. */
  isValueNumber?: boolean;
  placeholder?: string;
  bilgi?: string;
  bilgiTuru?: 'bilgi' | 'hata';
  disabled?: boolean;
  tipSifre?: boolean;
  cokluSatir?: boolean;
  values?: Secenek[];
  component?: (props: OzelSutunProps) => ReactNode;
  /** What the return key does: on to the next field, and at the last one nothing ("next") or sends ("nextSubmit"). */
  enterDavranisi?: 'next' | 'nextSubmit' | 'submit' | 'none';
  minDate?: string;
  maxDate?: string;
};

export type FormCevabi = ApiCevabi & Record<string, unknown>;

/** `formAcikMi` is false when the reader has left the form: then nothing is opened or closed. */
type SubmitIslevi = (cevap: FormCevabi, formAcikMi: boolean) => void;

/** A form: its fields by name, in the order in which they are shown, checked and sent. */
export type FormConfig = {
  sutunlar: Record<string, SutunConfig>;
  required?: boolean;
  initialValues?: FormDegerleri;
  /**
   * Starting values that come later. What the reader has filled in by then stays. Asked again (`sessiz`) when the app is
   * back in front, a failure tells the reader nothing.
   */
  initialValuesAsync?: (sessiz?: boolean) => Promise<FormDegerleri | null | undefined>;
  /** Texts of a form that makes something new: they are kept under this name until it has been sent. */
  taslak?: {
    yer: string;
    alanlar: readonly string[];
    /** Stands with texts that have left without an answer: sent once more, they might be there twice. */
    cevapsizNotu?: CevapsizNotuProps['metin'];
  };
  /** Where the form is sent. */
  sayfa?: string;
  queryData?: object;
  onSubmitBasarili?: SubmitIslevi;
  onSubmitBasarisiz?: SubmitIslevi;
  /** Comes after either of the two. */
  onSubmitSonuclandi?: SubmitIslevi;
  onSubmitBasariliMesaj?: MesajIstegi;
  onChangeValues?: (degerler: FormDegerleri) => void;
  submitText?: string;
  debug?: boolean;
};

export const sayiMi = ({ type, isValueNumber }: SutunConfig) => isValueNumber || type === 'number';
