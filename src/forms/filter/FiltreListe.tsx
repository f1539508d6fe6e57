/*
 * Turns a list of options into a chip that opens a menu or, with `isYatay`, into a bar of chips.
 * The options supply the rows and, when no label is given, the chip's label as well. Longer lists
 * get a search field, whose text is kept here and narrows the rows through `aramayaUyarMi`.
 */
import { type ReactNode, useState } from 'react';
import { emptyArray } from '../../base/emptyArray';
import { AcilirMenu } from '../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../ui/sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../../ui/sheet/AcilirMenuScroll';
import { InputArama } from '../InputArama';
import { aramayaUyarMi } from './aramayaUyarMi';
import { Filtre, type FiltreProps } from './Filtre';
import { FiltreListeYatay, type FiltreSecenegi } from './FiltreListeYatay';
import { FILTRE_PAYI } from './filtreOlculeri';

type Props = Pick<
  FiltreProps,
  'baslik' | 'active' | 'Ikon' | 'resim' | 'nokta' | 'ikonArtiFontSize' | 'accessTitle'
> & {
  liste?: FiltreSecenegi[] | null;
  listeBaslik?: string;
  icerikEkstra?: (menu: { setHiddenVisible: () => void }) => ReactNode;
  isYatay?: boolean;
};

/**
 * Five options already get the search field, four do not.
 */
const ARAMA_SINIRI = 5;

/** A chip that opens a sheet of options. */
export function FiltreListe({
  liste,
  baslik,
  listeBaslik,
  icerikEkstra,
  isYatay,
  accessTitle,
  ...chip
}: Props) {
  // Stands before the early return, because hooks must run in the same order even when `isYatay`
  // changes.
  const [arama, setArama] = useState('');
  if (isYatay) return <FiltreListeYatay liste={liste} />;

  const secenekler = !liste || emptyArray(liste) ? [] : liste;
  // A given label wins; otherwise the first active option names the chip. With none active there
  // is no label, and the menu gets `accessTitle` instead.
  const etiket =
    baslik || (secenekler.length ? secenekler.find(({ active }) => active)?.title : '');
  const aramaVarMi = secenekler.length >= ARAMA_SINIRI;
  // The typed text counts only while the field is shown. If the list shrinks from six options to
  // four, all four appear although the old text is still in the state.
  const gorunenler =
    aramaVarMi && arama
      ? secenekler.filter(({ title }) => aramayaUyarMi(title, arama))
      : secenekler;
  return (
    <AcilirMenu
      baslik={listeBaslik}
      accessTitle={etiket ? undefined : accessTitle}
      hitSlop={FILTRE_PAYI}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuScroll contentClassName="ph-4 pt-2">
          {aramaVarMi && (
            <InputArama noVazgec className="mb-4" value={arama} onChangeText={setArama} />
          )}
          {gorunenler.map((secenek, sira) => (
            <AcilirMenuItem
              // biome-ignore lint/suspicious/noArrayIndexKey: two options may have the same title
              key={sira}
              {...secenek}
              setHiddenVisible={setHiddenVisible}
            />
          ))}
          {icerikEkstra?.({ setHiddenVisible })}
        </AcilirMenuScroll>
      )}
    >
      <Filtre {...chip} baslik={etiket} listeIkon />
    </AcilirMenu>
  );
}
export { FiltreListe as FiltreListe_Eski };
