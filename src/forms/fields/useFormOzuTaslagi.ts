import { useState } from 'react';
import { dbGetItem } from '../../base/db';
import { dbYazici } from '../../base/dbYazici';
import { metni } from '../../base/metni';
import { taslakSahibi } from '../taslakSahibi';
import type { FormDegerleri } from './formConfig';

type Metinler<Ad extends string> = Partial<Record<Ad, string>>;

function taslakYap<Ad extends string>(form: string, alanlar: readonly Ad[]) {
  // Nothing is written before the last draft has been read.
  let metinler: Metinler<Ad> | undefined;
  let yaz = () => {};
  const sec = (degerler: FormDegerleri) =>
    Object.fromEntries(alanlar.map((ad) => [ad, metni(degerler[ad])])) as Metinler<Ad>;
  return {
    initialValuesAsync: async () => {
      const anahtar = `${form}Taslak-${await taslakSahibi()}`;
      const eski = await dbGetItem<FormDegerleri>(anahtar);
      metinler = eski ? sec(eski) : {};
      yaz = dbYazici(anahtar, () => Object.values(metinler ?? {}).some(Boolean) && metinler);
      return eski && metinler;
    },
    onChangeValues: (degerler: FormDegerleri) => {
      if (!metinler) return;
      metinler = sec(degerler);
      yaz();
    },
    /** They have been sent, or given up. */
    gonderildi: () => {
      metinler = {};
      yaz();
    },
  };
}

export type FormOzuTaslagi<Ad extends string> = ReturnType<typeof taslakYap<Ad>>;

/** Keeps texts on the phone until they have been sent: for `useFormOzu`, and forms of a like kind. */
export function useFormOzuTaslagi<Ad extends string>(form: string, alanlar: readonly Ad[]) {
  const [taslak] = useState(() => taslakYap(form, alanlar));
  return taslak;
}
