/*
 * Loads the topic categories and shows them as buttons that switch on and off. The selection is
 * held here as an array of id strings and goes out through onChange, joined by commas, at every
 * change. initialValue only seeds that state, so a later change of the prop has no effect while
 * the component stays mounted.
 */
import { useState } from 'react';
import { useIstekGetCache } from '../../../api/useIstekGetCache';
import { doluOgeler } from '../../../base/doluOgeler';
import type { FormDegeri } from '../../../forms/fields/formConfig';
import { InputKap } from '../../../forms/InputKap';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import { Buton } from '../../../ui/button/Buton';
import { ButonWithIkon } from '../../../ui/button/ButonWithIkon';
import { IkonMtTamam } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { Yazi } from '../../../ui/Yazi';

type KonuKategorisi = { id: Sayi; baslik: string };
type Props = {
  baslik?: string;
  required?: boolean;
  /** Ids joined by commas. */
  initialValue: FormDegeri;
  onChange: (idler: string) => void;
  /**
   * Stops further additions only: an initial value with four ids is kept and shown as 4/3.
   */
  limit?: number;
};

/** Chooses the categories of a topic. */
export function KonuKategoriSec({ baslik, required, initialValue, onChange, limit = 3 }: Props) {
  const { yenidenDene } = useCeviri('ortak');
  const { sonuc, isFetching, yenile } = useIstekGetCache<{ kategoriler?: KonuKategorisi[] | null }>(
    'v2/konular/kategoriler',
    undefined,
    { hatadaDaYokla: true },
  );
  // An empty list has two meanings below: with an answer in hand and no request running it offers
  // a retry, otherwise the spinner shows.
  const kategoriler = doluOgeler(sonuc?._sonuc?.kategoriler);
  // '3,7' becomes ['3', '7']. Null or empty input becomes [], because filter(Boolean) drops the ''
  // that split leaves. Entries are not trimmed, so the ids must be joined without spaces.
  const [secilenler, setSecilenler] = useState(() =>
    String(initialValue ?? '')
      .split(',')
      .filter(Boolean),
  );
  // Updates the buttons and the form together; taking away the last category sends an empty
  // string.
  const degistir = (yeniler: string[]) => {
    setSecilenler(yeniler);
    onChange(yeniler.join(','));
  };
  // Disables only the categories not yet chosen; chosen ones can still be pressed, which is how a
  // place becomes free.
  const doluMu = secilenler.length >= limit;
  return (
    <InputKap
      noButton
      baslik={baslik}
      required={required}
      labelYani={
        <Kap className="flex-1 items-end">
          <Yazi fontSize={13} color={secilenler.length ? 'silik' : 'kirmizi'}>
            {`${secilenler.length}/${limit}`}
          </Yazi>
        </Kap>
      }
    >
      {kategoriler.length ? (
        <Kap className="flex-row flex-wrap gap-2 pv-1">
          {kategoriler.map(({ id, baslik: adi }) => {
            // The selection holds strings, and includes compares strictly, so a numeric id 5 would
            // not match '5'.
            const secilen = String(id);
            return secilenler.includes(secilen) ? (
              <ButonWithIkon
                key={secilen}
                variant="gri"
                IkonSag={IkonMtTamam}
                onPress={() => degistir(secilenler.filter((biri) => biri !== secilen))}
              >
                {adi}
              </ButonWithIkon>
            ) : (
              <Buton
                key={secilen}
                variant="cizgi"
                disabled={doluMu}
                onPress={() => degistir([...secilenler, secilen])}
              >
                {adi}
              </Buton>
            );
          })}
        </Kap>
      ) : sonuc && !isFetching ? (
        <Buton variant="text" className="self-start" onPress={() => void yenile()}>
          {yenidenDene}
        </Buton>
      ) : (
        <Yukleniyor />
      )}
    </InputKap>
  );
}
