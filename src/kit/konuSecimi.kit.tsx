/*
 * Shows the topic field on its own, then the underlying picker with a topic chosen, once as
 * required and once disabled.
 */
import { InputKonu } from '../forms/topic/InputKonu';
import { InputKonuField } from '../forms/topic/InputKonuField';
import type { Konu } from '../records/konu';

/**
 * A long name, to fill the picker's width.
 */
const uzun: Konu = { id: 99, seo_adi: 'uzun', adi: 'Yirminci Yüzyıl Edebiyatı Okurları' };

export const baslik = 'Topic picker';

export default function KonuSecimi() {
  return (
    <>
      <InputKonuField />
      <InputKonu required bilgi="Alıntınız bu konuda da görünür" secili={uzun} />
      <InputKonu disabled secili={uzun} />
    </>
  );
}
