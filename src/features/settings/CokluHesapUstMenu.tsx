/*
 * Shows a title with a down arrow, and a red mark when the account list reports noktaVarMi. A
 * press only sets the shared flag of the accounts sheet; the sheet itself is drawn elsewhere.
 */
import { useCokluHesapListe, useSetCokluHesapMenu } from '../../state/useCokluHesapListe';
import { Dugme } from '../../ui/Dugme';
import { IkonAsagi } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';

type Props = { baslik?: string; fromProfil?: boolean; fontSize?: number };

/** The member's name as a title that opens the sheet of their accounts. */
export function CokluHesapUstMenu({ baslik, fromProfil = false, fontSize = 16 }: Props) {
  const { noktaVarMi } = useCokluHesapListe();
  const setAcik = useSetCokluHesapMenu();
  const ac = () => setAcik(true);
  // On a profile the button is only as wide as its content and the mark is a text character, sized
  // with the title. Elsewhere the button fills the height and the free width, and the mark is a
  // small round box.
  if (fromProfil) {
    return (
      <Dugme className="flex-row items-center gap-1 shrink-1" onPress={ac}>
        <Yazi fb tekSatir fontSize={fontSize} className="shrink-1">
          {baslik}
        </Yazi>
        {!!noktaVarMi && (
          <Yazi fb fontSize={fontSize} color="kirmizi">
            {' · '}
          </Yazi>
        )}
        <IkonAsagi fontSize={12} top={2} fontSizeForHeight={fontSize} />
      </Dugme>
    );
  }
  return (
    <Dugme className="flex-1 h-full flex-row items-center gap-2 ph-4" onPress={ac}>
      <Yazi fb tekSatir fontSize={fontSize} className="shrink-1">
        {baslik}
      </Yazi>
      {!!noktaVarMi && <Kap className="wh-1_5 bg-kirmizi rounded-full" />}
      <IkonAsagi fontSize={12} />
    </Dugme>
  );
}
