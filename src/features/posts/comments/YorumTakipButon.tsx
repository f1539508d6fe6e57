/*
 * A menu entry that switches notifications about replies to a comment on and off. The present
 * state is read from the comment's menu record, the request is described in config, and a change
 * is written back to the record through degistir.
 */
import { useKayitDegistir } from '../../../api/useKayitDegistir';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { Yorum } from '../../../records/yorum';
import { IkonMtBildirimlerBos, IkonMtBildirimlerDolu } from '../../../ui/icon/ikonlar';
import { AcilirMenuApiButon } from '../../../ui/sheet/AcilirMenuApiButon';

type Props = { yorum: Yorum; setHiddenVisible: () => void };

/** Whether new replies to the comment are told to the member. */
export function YorumTakipButon({ yorum, setHiddenVisible }: Props) {
  const metinler = useCeviri('okurlar');
  const { degistir } = useKayitDegistir('gonderiYorum', yorum);
  // normalProps belong to the state in which nothing is followed, so their title offers to switch
  // on and their message confirms it; activeProps do the reverse.
  return (
    <AcilirMenuApiButon
      setHiddenVisible={setHiddenVisible}
      config={{
        url: 'gonderi_yorum_takipet',
        ekApiProps: { id: yorum.id },
        isActive: !!nu(yorum.menu?.isYorumTakip),
        normalProps: {
          baslik: metinler.yeniYanitlariBildir,
          Ikon: IkonMtBildirimlerBos,
          onPressMesaj: metinler.yeniYanitlariBildirimAlacaksiniz,
        },
        activeProps: {
          baslik: metinler.yanitBildirimleriniKapat,
          Ikon: IkonMtBildirimlerDolu,
          onPressMesaj: metinler.yorumdanBildirimAlmayacaksiniz,
        },
        // Stored as 1 or 0 because isActive reads the field as a number: switching on writes 1,
        // which makes isActive true and brings up activeProps.
        onButonChanged: (acik) => degistir({ menu: { isYorumTakip: acik ? 1 : 0 } }),
      }}
    />
  );
}
