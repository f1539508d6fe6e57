/*
 * Draws a filter chip whose sheet lists options, with a search box once the list is long enough.
 * The typed text lives here and narrows the options at each drawing. With `isYatay` the options go
 * to FiltreListeYatay instead, and chip and sheet are left out.
 */
import { type ReactNode, useState } from 'react';
import { emptyArray } from '../../base/emptyArray';
import { InputArama } from '../../forms/InputArama';
import { AcilirMenu } from '../sheet/AcilirMenu';
import { AcilirMenuItem } from '../sheet/AcilirMenuItem';
import { AcilirMenuScroll } from '../sheet/AcilirMenuScroll';
import { aramayaUyarMi } from './aramayaUyarMi';
import { Filtre, type FiltreProps } from './Filtre';
import { FiltreListeYatay, type FiltreSecenegi } from './FiltreListeYatay';
import { FILTRE_PAYI } from './filtreOlculeri';

type Props = Pick<
  FiltreProps,
  'baslik' | 'active' | 'Ikon' | 'resim' | 'nokta' | 'ikonArtiFontSize'
> & {
  liste: FiltreSecenegi[];
  listeBaslik?: string;
  icerikEkstra?: (menu: { setHiddenVisible: () => void }) => ReactNode;
  isYatay?: boolean;
};

/**
 * Five options bring the search box, four do not.
 */
const ARAMA_SINIRI = 5;

/** A chip that opens a sheet of options. */
export function FiltreListe({ liste, baslik, listeBaslik, icerikEkstra, isYatay, ...chip }: Props) {
  const [arama, setArama] = useState('');
  if (isYatay) return <FiltreListeYatay liste={liste} />;

  const bosMu = emptyArray(liste);
  // The chip's own title wins, then that of the first active option.
  const etiket = baslik || (bosMu ? '' : liste.find(({ active }) => active)?.title);
  const aramaVarMi = !bosMu && liste.length >= ARAMA_SINIRI;
  // The text counts only while the box is there: if a searched list of six shrinks to four, all
  // four show, as the reader could no longer clear the search.
  const gorunenler =
    aramaVarMi && arama ? liste.filter(({ title }) => aramayaUyarMi(title, arama)) : liste;
  return (
    <AcilirMenu
      baslik={listeBaslik}
      hitSlop={FILTRE_PAYI}
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuScroll contentClassName="ph-4 pt-2">
          {aramaVarMi && (
            <InputArama noVazgec className="mb-4" value={arama} onChangeText={setArama} />
          )}
          {!bosMu &&
            gorunenler.map((secenek) => (
              <AcilirMenuItem
                key={secenek.title}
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
/**
 * The same component under a second name, for importers that use it.
 */
export { FiltreListe as FiltreListe_Eski };
