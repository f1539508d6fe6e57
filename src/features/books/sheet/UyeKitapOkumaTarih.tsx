/*
 * Shows when a book was begun and finished as a row that opens a sheet with two date fields.
 * useDuzenlenen lays the typed dates over the stored ones, and the button stands there only while
 * the two differ. kaydet sends both dates together under a key of this book; a reply with `bilgi`
 * closes the sheet and makes the sent dates the stored ones.
 */
import { useState } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { gidenIslem, useGiden } from '../../../base/gidenIslem';
import { metni } from '../../../base/metni';
import { objectEsitMi } from '../../../base/objectEsitMi';
import { InputDateV3 } from '../../../forms/date/InputDateV3';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import { useMesaj } from '../../../state/message/useMesaj';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { AyarSatiri } from './AyarSatiri';
import { kitapIslemi } from './kitapIslemi';
import type { UyeKitapDurumu } from './UyeKitapDurumu';
import { useDuzenlenen } from './useDuzenlenen';

type Props = { kitapId: Sayi; okumaSayi: number } & Pick<UyeKitapDurumu, 'tarihVeri' | 'soruldu'>;

const OKUDU = 1;

/** When the member began a book and finished it. */
export function UyeKitapOkumaTarih({ kitapId, okumaSayi, tarihVeri, soruldu }: Props) {
  const { tarihAyarlama: m, guncelle, lutfenBekleyiniz, yaziBuyut } = useCeviri('ortak');
  const { mesajHata } = useMesaj();
  const apiGet = useApiGet();
  const {
    kayitli,
    simdiki: tarih,
    yaz,
    kaydedildi,
  } = useDuzenlenen(
    {
      okuyorTarihsaat: metni(tarihVeri?.okuyorTarihsaat),
      okuduTarihsaat: metni(tarihVeri?.okuduTarihsaat),
    },
    soruldu,
  );
  // Each field reports into its own state, so that one turning valid cannot clear the error of the
  // other. Either text, if not empty, disables the button.
  const [baslangicHatasi, setBaslangicHatasi] = useState('');
  const [bitisHatasi, setBitisHatasi] = useState('');
  const anahtar = kitapIslemi('kitapTarihGuncelle', kitapId);
  const kaydediyor = !!useGiden(anahtar);
  // Stands after the last hook, because React needs the same hooks in every render. The dates
  // typed so far stay in state while the row is hidden.
  if (okumaSayi !== OKUDU) return null;
  const { okuyorTarihsaat: baslangic, okuduTarihsaat: bitis } = tarih;
  const degistiMi = !objectEsitMi(tarih, kayitli);

  const kaydet = (kapat: () => void) => {
    // The order decides which message is seen: a running save first, then the missing start, then
    // the missing finish. An unchanged pair ends silently.
    if (kaydediyor) return mesajHata(lutfenBekleyiniz);
    if (!degistiMi) return;
    if (!baslangic) return mesajHata(m.neZamanBasladiniz);
    if (!bitis) return mesajHata(m.neZamanBitirdiniz);
    void gidenIslem(anahtar, true, async () => {
      const { bilgi } = await apiGet('kitapTarihGuncelle', { id: kitapId, ...tarih });
      // Without `bilgi` the sheet stays open and the typed dates stay in the fields, ready to be
      // sent again.
      if (!bilgi) return;
      kapat();
      kaydedildi(tarih);
    });
  };

  // Equal dates are shown once, different ones as "start / finish", and a missing one leaves no
  // stray slash: '' and B give "B". Two empty dates count as equal and add nothing to the label.
  const gosterilen = baslangic === bitis ? [bitis] : [baslangic, bitis].filter(Boolean);
  return (
    <AcilirMenu
      className="self-start max-w-full"
      baslik={m.tarihiAyarla}
      nativeIsHasInput
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuScroll contentClassName="ph-4 pt-2 gap-4">
          <InputDateV3
            baslik={m.neZamanBasladiniz}
            value={baslangic}
            onChangeText={(okuyorTarihsaat) => yaz({ okuyorTarihsaat })}
            onHata={setBaslangicHatasi}
            maxDate={bitis || undefined}
            disabled={kaydediyor}
          />
          <InputDateV3
            baslik={m.neZamanBitirdiniz}
            value={bitis}
            onChangeText={(okuduTarihsaat) => yaz({ okuduTarihsaat })}
            onHata={setBitisHatasi}
            minDate={baslangic}
            disabled={kaydediyor}
          />
          {degistiMi ? (
            <Buton
              className="self-end"
              loading={kaydediyor}
              disabled={!!baslangicHatasi || !!bitisHatasi}
              onPress={() => kaydet(setHiddenVisible)}
            >
              {guncelle}
            </Buton>
          ) : (
            <Kap className="h-4" />
          )}
        </AcilirMenuScroll>
      )}
    >
      <AyarSatiri>{yaziBuyut(m.tarih + gosterilen.join(' / '))}</AyarSatiri>
    </AcilirMenu>
  );
}
