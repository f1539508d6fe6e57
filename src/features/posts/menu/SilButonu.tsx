/*
 * Draws the red row that deletes a post. The press only calls sor with the title; the question,
 * the deletion and the report through onChange are left to useGonderiSil.
 */
import { memo } from 'react';
import type { Gonderi } from '../../../records/gonderi';
import { IkonMtCopKutusuBos } from '../../../ui/icon/ikonlar';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import type { MenuDegisti } from './menuKaydi';
import { useGonderiSil } from './useGonderiSil';

type Props = {
  /** The row's title, and that of the question. */
  yazi: string;
  gonderi: Gonderi;
  setHiddenVisible: () => void;
  onChange: MenuDegisti;
};

function SilButonuHam({ yazi, gonderi, setHiddenVisible, onChange }: Props) {
  // While siliniyor is true the row is disabled, which prevents a second deletion, and a title
  // such as Sil reads Sil... instead.
  const { siliniyor, sor } = useGonderiSil(gonderi, onChange);
  return (
    <AcilirMenuItem
      title={siliniyor ? `${yazi}...` : yazi}
      IkonR={IkonMtCopKutusuBos}
      kirmizi
      disabled={siliniyor}
      onPress={() => sor(yazi)}
      setHiddenVisible={setHiddenVisible}
    />
  );
}

/** Deletes a post. */
export const SilButonu = memo(SilButonuHam);
