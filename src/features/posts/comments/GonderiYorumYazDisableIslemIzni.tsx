import type { IslemIzniSonucu } from '../../../api/useIslemIzni';
import { BilgiKutusuV2 } from '../../../ui/page/BilgiKutusuV2';

/** Why this member can't write here yet, and the way to what is missing. */
export const GonderiYorumYazDisableIslemIzni = ({ islemIzni }: { islemIzni: IslemIzniSonucu }) => (
  <BilgiKutusuV2 small tamamYazisi={islemIzni.aksiyonBaslik} onTamam={islemIzni.aksiyon}>
    {islemIzni.mesaj}
  </BilgiKutusuV2>
);
