import type { IslemIzniSonucu } from '../../api/useIslemIzni';
import { BilgiKutusuV2 } from './BilgiKutusuV2';

/** Says why the member may not write now, and what would help. */
export const IslemEngeli = ({ engel }: { engel?: IslemIzniSonucu }) =>
  engel && (
    <BilgiKutusuV2
      baslik={engel.mesajBaslik}
      onTamam={engel.aksiyon}
      tamamYazisi={engel.aksiyonBaslik}
      className="rounded-2"
    >
      {engel.mesaj}
    </BilgiKutusuV2>
  );
