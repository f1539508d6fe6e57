/*
 * Opens a book search and sends the chosen book where is points. A review and a quote leave for
 * their own composers, while a reading record stays here and opens a second sheet for the book.
 * The caller opens the search through aramaRef.
 */
import { type RefObject, useRef, useState } from 'react';
import type { AramaIcerigi } from '../../../../forms/search/AramaItem';
import { HizliAramaModal } from '../../../../forms/search/HizliAramaModal';
import { useCeviri } from '../../../../lang/useCeviri';
import { useLinkAlintiEkle } from '../../../../links/useLinkAlintiEkle';
import { useLinkKitapInceleme } from '../../../../links/useLinkKitapInceleme';
import type { Kitap } from '../../../../records/kitap';
import type { Konu } from '../../../../records/konu';
import type { AcilirMenuIslemleri } from '../../../../ui/sheet/acilirMenuProps';
import { UyeKitapModal } from '../../../books/UyeKitapModal';

/** What the chosen book is for: a review, a quote or a reading record. */
export type KitapIsi = 'inceleme' | 'alinti' | 'okuma';

/**
 * Milliseconds between choosing a book and opening its sheet.
 */
const ACILIS_GECIKMESI = 100;

type Props = {
  is: KitapIsi;
  aramaRef: RefObject<AcilirMenuIslemleri | null>;
  /**
   * Topic and title travel on only with a quote; a review and a reading record do not use them.
   */
  konu?: Konu;
  baslik?: string;
};

/** Asks for a book and goes on with it. */
export function KitapSecimi({ is, aramaRef, konu, baslik }: Props) {
  const { inceleme, alintiPaylas, okumaKaydi } = useCeviri('ortak');
  const incelemeYaz = useLinkKitapInceleme();
  const alintiEkle = useLinkAlintiEkle();
  const kitapRef = useRef<AcilirMenuIslemleri>(null);
  const [kitap, setKitap] = useState<Partial<Kitap>>();

  const secildi = (secilen: AramaIcerigi) => {
    const { id } = secilen;
    // A result without an id is ignored, and nothing opens.
    if (!id) return;
    if (is === 'inceleme') return incelemeYaz({ kitapId: id }).onPress();
    if (is === 'alinti') return alintiEkle({ kitapId: id, konuId: konu?.id, baslik });
    setKitap(secilen as Partial<Kitap>);
    // The sheet is mounted only by the render that follows setKitap, and mounted anew for another
    // book because of its key. Called at once, setVisible could find an empty ref, and the ?.
    // would drop the call silently.
    setTimeout(() => kitapRef.current?.setVisible(), ACILIS_GECIKMESI);
  };
  return (
    <>
      <HizliAramaModal
        sadece="kitap"
        ustMenuBaslik={{ inceleme, alinti: alintiPaylas, okuma: okumaKaydi }[is]}
        menuRef={aramaRef}
        onSecildi={secildi}
      />
      {!!kitap && <UyeKitapModal key={kitap.id} kitap={kitap} menuRef={kitapRef} />}
    </>
  );
}
