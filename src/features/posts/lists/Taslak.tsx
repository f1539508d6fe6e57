/*
 * Draws one row for a draft quote: the book's name, the time of the draft and the quote itself. A
 * press opens the quote editor with the draft's id as taslakId.
 */
import { useLinkAlintiEkle } from '../../../links/useLinkAlintiEkle';
import type { Sayi } from '../../../records/degerler';
import { Dugme } from '../../../ui/Dugme';
import { OrtaBase } from '../../../ui/page/sayfaKutulari';
import { useZamanHesapla } from '../../../ui/time/useZamanHesapla';
import { Yazi } from '../../../ui/Yazi';

/** A quote that the member has not published yet. */
export type TaslakKaydi = {
  id?: Sayi;
  kitapAdi?: string;
  /** Unix seconds. */
  tarihsaat?: Sayi;
  /**
   * May be null as well as missing, so it is read with a question mark.
   */
  icerik?: { alinti?: string } | null;
};

export function Taslak({ veri }: { veri: TaslakKaydi }) {
  const { id, kitapAdi = '', tarihsaat, icerik } = veri;
  const alintiEkle = useLinkAlintiEkle();
  const zamanHesapla = useZamanHesapla();
  // Without an id the editor would have nothing to open, and without text there is nothing to
  // show, so the row is left out. An id of 0 or an empty quote counts as missing.
  if (!id || !icerik?.alinti) return null;
  return (
    <OrtaBase className="bg-alinti">
      <Dugme
        className="ph-4 pv-2 gap-1 active:opacity-65"
        onPress={() => alintiEkle({ taslakId: id })}
      >
        <Yazi fb>
          {kitapAdi} ({zamanHesapla({ input: tarihsaat }).yazi})
        </Yazi>
        <Yazi>{icerik.alinti}</Yazi>
      </Dugme>
    </OrtaBase>
  );
}
