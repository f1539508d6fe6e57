/*
 * Shows the current order of the comments on a button that opens a menu of the others. It keeps no
 * order of its own: choosing an item follows a link to the same post with another sirala, and the
 * new value comes back as a prop.
 */
import { nu } from '../../../base/nu';
import { useLinkGonderi } from '../../../links/useLinkGonderi';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import { IkonMtAsagiYon } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';
import { Yazi } from '../../../ui/Yazi';

/**
 * The titles serve as React keys too, so no two of them may be equal.
 */
type Props = {
  /** Each stands at the number of its order. */
  siralaBasliklar: string[];
  /**
   * Passes through nu wherever it is compared or used as an index. With '1' the second title is
   * active and stands on the button; a strict comparison of '1' with 1 would mark none.
   */
  sirala: Sayi;
  /**
   * Puts a spinner in place of the arrow; the menu can still be opened.
   */
  siralaniyor: boolean;
  gonderi: Gonderi;
};

/** The order of the comments. */
export function GonderiYorumlarSirala({ siralaBasliklar, sirala, siralaniyor, gonderi }: Props) {
  const gonderiLinki = useLinkGonderi();
  // An empty list, or one whose first title is empty, draws nothing.
  if (!siralaBasliklar[0]) return null;
  return (
    <AcilirMenu
      hitSlop={8}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuView contentClassName="ph-4 pt-2 gap-1">
          {siralaBasliklar.map((baslik, sira) => (
            <AcilirMenuItem
              key={baslik}
              title={baslik}
              active={sira === nu(sirala)}
              setHiddenVisible={setHiddenVisible}
              // The post's own page is open: the link only changes its order.
              onPress={gonderiLinki({ gonderi, sirala: String(sira) })}
            />
          ))}
        </AcilirMenuView>
      )}
    >
      <Kap className="flex-row items-center gap-1 min-h-9">
        <Yazi fb silik fontSize={13}>
          {siralaBasliklar[nu(sirala)]}
        </Yazi>
        {siralaniyor ? <Yukleniyor sade size="small" /> : <IkonMtAsagiYon fontSize={14} silik />}
      </Kap>
    </AcilirMenu>
  );
}
