import type { FormCevabi } from '../fields/formConfig';
import type { FormV2Sutun, Veriler } from './formV2Sutun';

type Ayarla<T> = (deger: T) => void;

/** The values and the loaded record, and what replaces them: spread the old ones to keep them. */
export type FormV2Kayitlari = {
  veriler: Veriler;
  setVeriler: Ayarla<Veriler>;
  bilgiler: Veriler;
  setBilgiler: Ayarla<Veriler>;
};
export type FormV2Kilidi = { formDisabled: boolean; setFormDisabled: Ayarla<boolean> };
/** Puts the cursor into the text field of a column. */
type FocusSutun = (sutun: string) => void;

/** The values here are those that were sent. */
export type SubmitSonucu = FormV2Kayitlari & {
  sonuclar: FormCevabi;
  focusSutun: FocusSutun;
  /** False when the reader has left the form: then nothing is opened or closed. */
  formAcikMi: boolean;
};

export type FormV2Props = {
  /** Gives the columns; they may depend on the values and on the loaded record. */
  sutunlar: (kayitlar: Omit<FormV2Kayitlari, 'setBilgiler'>) => FormV2Sutun[];
  /** Where the form is sent. */
  submitUrl?: string;
  /** Sends in the name of what keeps the form; nothing comes back if that is sending already. */
  gonder?: (istek: () => Promise<FormCevabi>) => Promise<FormCevabi | undefined>;
  onSubmitBasarili?: (sonuc: SubmitSonucu) => void;
  onSubmitHata?: (sonuc: SubmitSonucu) => void;
  /** Where the record comes from that fills the columns. */
  bilgiUrl?: string;
  bilgiData?: object;
  /** What the columns start with. A changed record is laid under what the reader has typed. */
  defaultBilgiler?: Veriler;
  /** Without a `bilgiUrl`, the form waits until this calls `setLoaded(true)`. */
  onBilgiCekildi?: (
    kayitlar: FormV2Kayitlari &
      FormV2Kilidi & {
        /** When the form asked for the record. */
        soruldu?: number;
        setLoaded: Ayarla<boolean>;
        /** Shows a failure in place of the form; only development builds name it. */
        hataAyarla: (metin: string, ayrinti?: unknown) => void;
      },
  ) => void;
  /** The screen's own check, which tells the reader itself what is wrong. */
  ekKontrolHataVarMi?: (
    kayitlar: Pick<FormV2Kayitlari, 'veriler' | 'bilgiler'> & { focusSutun: FocusSutun },
  ) => unknown;
  disabled?: boolean;
};
