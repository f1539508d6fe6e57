/*
 * Draws the menu row that turns notifications about new comments on a post on or off. DurumOgesi
 * does the switching; this component gives it the two sides and reacts to the answer.
 */
import { memo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import type { Isaret } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import { IkonMtBildirimlerBos, IkonMtBildirimlerDolu } from '../../../ui/icon/ikonlar';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';
import { DurumOgesi } from './DurumOgesi';
import type { MenuOgesiProps } from './menuKaydi';

type Props = MenuOgesiProps & { bildirimDurumu: Isaret; gonderi: Gonderi };

function BildirimButonuHam({ bildirimDurumu, id, onChange, setHiddenVisible, gonderi }: Props) {
  const m = useCeviri('okurlar');
  const etkilesimEkle = useGonderiEtkilesimEkle();
  // Each side pairs the title for its own state with the message for the press that leaves it, so
  // the text saying that notifications are on stands under kapali.
  return (
    <DurumOgesi
      id={id}
      url={`gonderi_takipet?id=${id}`}
      durum={bildirimDurumu}
      kapali={{
        baslik: m.yorumBildirimleriniAc,
        onPressMesaj: m.yeniYorumBildirimleriAcik,
        IkonR: IkonMtBildirimlerBos,
      }}
      acik={{
        baslik: m.yorumBildirimleriAcildi,
        onPressMesaj: m.yorumBildirimleriKapandi,
        IkonR: IkonMtBildirimlerDolu,
      }}
      onApiBasarili={({ sonuclar, yeniDurum }) => {
        onChange(sonuclar);
        // Judged by the state after the press: 2 is recorded as following, and everything else as
        // giving it up. A post at 2 that is pressed and comes back as 1 gives
        // 'gonderiyiTakipEtVazgec'.
        const turu = yeniDurum === 2 ? 'gonderiyiTakipEt' : 'gonderiyiTakipEtVazgec';
        etkilesimEkle({ gonderi, turu });
      }}
      setHiddenVisible={setHiddenVisible}
    />
  );
}

/** Whether the member hears of new comments on a post. */
export const BildirimButonu = memo(BildirimButonuHam);
