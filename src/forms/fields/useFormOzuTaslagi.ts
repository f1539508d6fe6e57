import { useState } from 'react';
import { dbGetItem } from '../../base/db';
import { dbYazici } from '../../base/dbYazici';
import { taninanUyeId } from '../../state/taninanUyeId';
import type { FormDegerleri } from './formConfig';

function taslakYap(form: string, alanlar: string[]) {
  // Nothing is written before the last draft has been read.
  let metinler: FormDegerleri | undefined;
  let yaz = () => {};
  return {
    initialValuesAsync: async () => {
      const uyeId = await taninanUyeId();
      if (uyeId === undefined) return null;
      const anahtar = `${form}Taslak-${uyeId}`;
      const eski = await dbGetItem<FormDegerleri>(anahtar);
      metinler = eski ?? {};
      yaz = dbYazici(anahtar, () => Object.values(metinler ?? {}).some(Boolean) && metinler);
      return eski;
    },
    onChangeValues: (degerler: FormDegerleri) => {
      if (!metinler) return;
      metinler = Object.fromEntries(alanlar.map((ad) => [ad, degerler[ad]]));
      yaz();
    },
    gonderildi: () => {
      metinler = {};
      yaz();
    },
  };
}

/** Keeps the texts of a new record on the phone until they have been sent: for `useFormOzu`. */
export function useFormOzuTaslagi(form: string, alanlar: string[]) {
  const [taslak] = useState(() => taslakYap(form, alanlar));
  return taslak;
}
