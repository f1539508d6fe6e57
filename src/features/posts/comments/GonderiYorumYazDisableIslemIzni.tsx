import type { IslemIzniSonucu } from '../../../api/useIslemIzni';
import { YorumYazBilgisi } from './YorumYazBilgisi';

/** Why this member can't write here yet, and the way to what is missing. */
export const GonderiYorumYazDisableIslemIzni = ({ islemIzni }: { islemIzni: IslemIzniSonucu }) => (
  <YorumYazBilgisi tamamYazisi={islemIzni.aksiyonBaslik} onTamam={islemIzni.aksiyon}>
    {islemIzni.mesaj}
  </YorumYazBilgisi>
);
