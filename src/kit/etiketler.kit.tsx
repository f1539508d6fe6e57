/*
 * Shows two multi-line inputs and ties each to an InputAltButonV2 through a shared ref. The first
 * pair stands on the page; the second keeps its buttons in a sheet and passes the sheet's
 * setHiddenVisible as onPressButton.
 */
import { useRef } from 'react';
import { Input } from '../forms/Input';
import { InputAltButonV2 } from '../forms/InputAltButonV2';
import type { InputIslemleri } from '../forms/inputProps';
import { AcilirMenu } from '../ui/sheet/AcilirMenu';
import { Yazi } from '../ui/Yazi';

export const baslik = 'Readers, books and authors in a text';

export default function Etiketler() {
  // Each input needs its own ref, or both button sets would reach the same input. It starts as
  // null.
  const ileti = useRef<Partial<InputIslemleri>>(null);
  const yorum = useRef<Partial<InputIslemleri>>(null);
  return (
    <>
      <Input
        baslik="İleti"
        cokluSatir
        placeholder="Ne düşünüyorsunuz?"
        initialValue="Bu kitabı çok sevdim"
        inputFieldIslemRef={ileti}
      />
      <InputAltButonV2 inputIslemRef={ileti} />
      <Input baslik="Yorum" cokluSatir inputFieldIslemRef={yorum} />
      <AcilirMenu
        icerik={({ setHiddenVisible }) => (
          <InputAltButonV2 inputIslemRef={yorum} onPressButton={setHiddenVisible} inScroll />
        )}
      >
        <Yazi color="mavi">Etiket ekle</Yazi>
      </AcilirMenu>
    </>
  );
}
