/*
 * Fills the repost sheet with two rows. The first runs the action handed in, under the title and
 * icon the opening button shows; the second starts a quote. Both rows receive the sheet's own hide
 * function.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkIletiEkle } from '../../../links/useLinkIletiEkle';
import type { Gonderi } from '../../../records/gonderi';
import { IkonAlintilaBos } from '../../../ui/icon/ikonlar';
import type { IkonTuru } from '../../../ui/icon/ikonProps';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';

type Props = {
  gonderi: Gonderi;
  /** What a repost does now: share, or take back. */
  title: string;
  IkonR: IkonTuru;
  /**
   * Comes from the same useTekrarPaylas call as the state behind title and IkonR, so what the row
   * says and what it does change together.
   */
  tekrarPaylas: () => void;
  setHiddenVisible: () => void;
};

/** Repost the post as it is, or quote it. */
export function GonderiPaylasMenusu({
  gonderi,
  title,
  IkonR,
  tekrarPaylas,
  setHiddenVisible,
}: Props) {
  const { gonderiyiAlintila } = useCeviri('ortak');
  const iletiEkle = useLinkIletiEkle();
  const etkilesimEkle = useGonderiEtkilesimEkle();
  return (
    <AcilirMenuView contentClassName="ph-4 pt-2 gap-1">
      <AcilirMenuItem
        title={title}
        IkonR={IkonR}
        ikonFontSize={20}
        onPress={tekrarPaylas}
        setHiddenVisible={setHiddenVisible}
      />
      <AcilirMenuItem
        title={gonderiyiAlintila}
        IkonR={IkonAlintilaBos}
        ikonFontSize={22}
        onPress={() => {
          iletiEkle({ gonderi });
          // Only the quote is recorded here, at the press and not when a quote is finished; the
          // repost row passes its press straight to tekrarPaylas.
          etkilesimEkle({ gonderi, turu: 'alintila' });
        }}
        setHiddenVisible={setHiddenVisible}
      />
    </AcilirMenuView>
  );
}
