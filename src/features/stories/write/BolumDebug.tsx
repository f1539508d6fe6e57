/*
 * Offers two buttons for looking into the editor: one loads the chapter anew through
 * `yenidenYukle`, the other logs what the record holds.
 */
import { useLog } from '../../../base/log/useLog';
import { useCeviri } from '../../../lang/useCeviri';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import type { BolumKaydi } from './bolumKaydi';

type Props = { hikayeId: string; kayit: BolumKaydi; yenidenYukle: () => void };

/** For beta builds. */
export function BolumDebug({ hikayeId, kayit, yenidenYukle }: Props) {
  const m = useCeviri('bolumler').hikayeBolumEkle;
  const log = useLog('BolumEkleForm');
  // Reads `kayit` at the press and not while drawing, so the log gets the words of that moment.
  // The title and text come first, the ids as an object after them.
  const durumuYaz = () => {
    const { id, metinler } = kayit.get();
    log(metinler.baslik, metinler.metinHtml, { id, hikayeId });
  };
  return (
    <Kap className="flex-row flex-wrap gap-2">
      <Buton size="small" variant="cizgi" onPress={yenidenYukle}>
        {m.ilkYuklemeButon}
      </Buton>
      <Buton size="small" variant="cizgi" onPress={durumuYaz}>
        {m.durumYazButon}
      </Buton>
    </Kap>
  );
}
