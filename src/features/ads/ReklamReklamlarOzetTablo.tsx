/*
 * Shows the ads of a post in a MiniTablo, with a switch between today's figures and those of all
 * time. Each row already holds both sets, so the switch only makes the columns read other fields
 * and loads nothing. The last column has a button that leads to the ad.
 */
import { useMemo, useState } from 'react';
import { FiltreListeYatay } from '../../forms/filter/FiltreListeYatay';
import { FiltrelerBase } from '../../forms/filter/FiltrelerBase';
import { useCeviri } from '../../lang/useCeviri';
import { useLinkReklamlar } from '../../links/useLinkReklamlar';
import type { Sayi } from '../../records/degerler';
import { Buton } from '../../ui/button/Buton';
import { Kap } from '../../ui/Kap';
import { MiniTablo, type MiniTabloSutunu } from './MiniTablo';

/** What an ad of a post has brought and cost, in lira. */
export type ReklamOzetSatiri = {
  /**
   * Goes into the link of the detail button; the number itself is not shown.
   */
  id?: Sayi;
  baslik?: string;
  toplamGosterim?: Sayi;
  toplamEtkilesim?: Sayi;
  toplamHarcama?: Sayi;
  bugunkuGosterim?: Sayi;
  bugunkuEtkilesim?: Sayi;
  bugunkuHarcama?: Sayi;
};

/**
 * Per cent, the same for all five columns: 5 × 20 = 100, the sum that MiniTablo checks. Another
 * column needs new widths.
 */
const GENISLIK = 20;

/**
 * A component of its own, so that its hooks run in a component and not in the column's callback.
 */
function Detay({ id }: { id?: Sayi }) {
  const { detay } = useCeviri('ortak');
  const reklamlarLinki = useLinkReklamlar();
  return (
    <Buton
      size="small-xl"
      variant="mavi"
      className="ph-1"
      onPress={reklamlarLinki('reklamlar', { id })}
    >
      {detay}
    </Buton>
  );
}

/** The ads of a post with their figures, of today or of all time. */
export function ReklamReklamlarOzetTablo({ reklamlar }: { reklamlar: ReklamOzetSatiri[] }) {
  const { reklam, gosterim, etkilesim, harcama, bugun, toplam } = useCeviri('ortak');
  // The table opens with the figures of all time.
  const [bugunMu, setBugunMu] = useState(false);
  // Memoized because MiniTablo's width check runs again for each new array. The labels are
  // dependencies, so a change of language rebuilds the heads.
  const sutunlar = useMemo((): MiniTabloSutunu<ReklamOzetSatiri>[] => {
    // Named once, so that the column and its valueConvert read the same field.
    const harcamaSutunu = bugunMu ? 'bugunkuHarcama' : 'toplamHarcama';
    return [
      { baslik: reklam, sutun: 'baslik', genislik: GENISLIK },
      {
        baslik: gosterim,
        sutun: bugunMu ? 'bugunkuGosterim' : 'toplamGosterim',
        genislik: GENISLIK,
      },
      {
        baslik: etkilesim,
        sutun: bugunMu ? 'bugunkuEtkilesim' : 'toplamEtkilesim',
        genislik: GENISLIK,
      },
      {
        baslik: harcama,
        sutun: harcamaSutunu,
        genislik: GENISLIK,
        // A missing cost reads ₺0, while missing views or interactions leave their cells empty.
        // Nothing is rounded: 12.5 reads ₺12.5.
        valueConvert: (satir) => `₺${satir[harcamaSutunu] ?? 0}`,
      },
      { baslik: ' ', sutun: 'id', genislik: GENISLIK, component: ({ id }) => <Detay id={id} /> },
    ];
  }, [bugunMu, reklam, gosterim, etkilesim, harcama]);
  // An empty list hides the switch, but the head of the table is still drawn.
  return (
    <Kap className="gap-1">
      {reklamlar.length > 0 && (
        <FiltrelerBase baseClassName="ph-2">
          <FiltreListeYatay
            liste={[
              { title: bugun, active: bugunMu, onPress: () => setBugunMu(true) },
              { title: toplam, active: !bugunMu, onPress: () => setBugunMu(false) },
            ]}
          />
        </FiltrelerBase>
      )}
      <Kap className="mh-4 rounded-3 border border-cizgi overflow-hidden">
        <MiniTablo veri={reklamlar} sutunlar={sutunlar} />
      </Kap>
    </Kap>
  );
}
