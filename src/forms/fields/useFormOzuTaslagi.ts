import { useState } from 'react';
import { dbGetItem } from '../../base/db';
import { dbYazici } from '../../base/dbYazici';
import { useUyeId } from '../../state/useUyeBilgileri';
import type { FormDegerleri } from './formConfig';

function taslakYap(anahtar: string, alanlar: string[]) {
  // Nothing is written before the last draft has been read.
  let metinler: FormDegerleri | undefined;
  const yaz = dbYazici(anahtar, () => Object.values(metinler ?? {}).some(Boolean) && metinler);
  return {
    initialValuesAsync: async () => {
      const eski = await dbGetItem<FormDegerleri>(anahtar);
      metinler = eski ?? {};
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
  const uyeId = useUyeId();
  const [taslak] = useState(() => taslakYap(`${form}Taslak-${uyeId}`, alanlar));
  return taslak;
}
