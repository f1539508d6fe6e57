/*
 * Draws a rounded button with a text and an arrow that opens the given topic.
 */
import { memo } from 'react';
import { useLinkKonu } from '../../../links/useLinkKonu';
import type { Konu } from '../../../records/konu';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtSagOk } from '../../../ui/icon/ikonlar';
import { Yazi } from '../../../ui/Yazi';

type Props = { konu: Partial<Konu>; metin: string };

/**
 * Kept outside the component, so each render hands over the same style object.
 */
const zemin = { backgroundColor: 'rgba(0, 0, 0, 0.45)' };

function EkranGoruntusuKonuBaglantisiHam({ konu, metin }: Props) {
  // Gives a function that makes links. The link is made only at the press, from the topic of the
  // current render.
  const konuLinki = useLinkKonu();
  return (
    <Dugme
      className="flex-row items-center gap-1 ph-4 pv-2 rounded-full border border-beyaz-gunduz active:opacity-65__i"
      style2={zemin}
      onPress={() => konuLinki({ item: konu }).onPress()}
    >
      <Yazi fontSize={13} color="beyaz-gunduz">
        {metin}
      </Yazi>
      <IkonMtSagOk fontSize={14} color="beyaz-gunduz" />
    </Dugme>
  );
}

/** Leads to the topic under which readers share such pictures. */
export const EkranGoruntusuKonuBaglantisi = memo(EkranGoruntusuKonuBaglantisiHam);
