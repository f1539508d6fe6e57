/*
 * Draws the menu row for liking a post very much. Both the state and the action come from
 * useGonderiArti1Islem, which the interest box uses too.
 */
import { memo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import { IkonMtArti1Bos, IkonMtArti1Dolu } from '../../../ui/icon/ikonlar';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { useGonderiArti1Islem } from './useGonderiArti1Islem';

type Props = { gonderi: Gonderi; setHiddenVisible: () => void };

function GonderiArti1Ham({ gonderi, setHiddenVisible }: Props) {
  const { cokBegenildi, cokBegendim, dahaBenzerleri } = useCeviri('ortak');
  // Called without a message or onSuccess of its own. isArti1lendi alone decides the title, the
  // icon and the active look, so they can't disagree.
  const { isArti1lendi, islem } = useGonderiArti1Islem({ gonderi });
  return (
    <AcilirMenuItem
      title={isArti1lendi ? cokBegenildi : cokBegendim}
      bilgi={dahaBenzerleri}
      IkonR={isArti1lendi ? IkonMtArti1Dolu : IkonMtArti1Bos}
      active={isArti1lendi}
      inGriBase
      onPress={islem}
      setHiddenVisible={setHiddenVisible}
    />
  );
}

/** Liked very much. */
export const GonderiArti1 = memo(GonderiArti1Ham);
