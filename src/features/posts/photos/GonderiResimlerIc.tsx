import { useRef, useState } from 'react';
import type { Gonderi, GonderiResmi } from '../../../api/kayit/gonderi';
import { Kap } from '../../../ui/Kap';
import { Scroll, type ScrollRaporu } from '../../../ui/Scroll';
import type { UxTuru } from '../card/gonderiStyleBul';
import { useGonderiEtkilesimEkle } from '../reports/useGonderiEtkilesimEkle';
import { GonderiResimlerIcItem } from './GonderiResimlerIcItem';
import { useGonderiResimlerDizi } from './useGonderiResimlerDizi';

type Props = {
  resimler: GonderiResmi[];
  gonderi: Gonderi;
  uxTuru: UxTuru;
  onBasildi: (sira: number) => void;
  onCiftTiklandi?: () => void;
};

/** Slides side by side; a single photo stands alone. */
export function GonderiResimlerIc({ resimler, gonderi, uxTuru, ...basma }: Props) {
  const { dizi, slideWidth, slideHeight, itemClassName } = useGonderiResimlerDizi({ resimler });
  const etkilesimEkle = useGonderiEtkilesimEkle();
  const [kaydirildi, setKaydirildi] = useState(false);
  const bildirildi = useRef(false);
  const [yer, setYer] = useState(slideWidth);
  const kose = uxTuru === 'minimal' ? '' : ' md:rounded-2';
  // Inside another post there is less room: a page must be as wide as what is seen of it.
  const genislik = Math.min(yer, slideWidth);

  const slaytlar = dizi.map((resim, index) => (
    <GonderiResimlerIcItem
      key={resim.id ?? resim.resim}
      resim={resim}
      index={index}
      resimSayisi={dizi.length}
      slideWidth={genislik}
      slideHeight={slideHeight}
      className={itemClassName}
      // The later ones come once the reader swipes.
      cizilsin={kaydirildi || index < 2}
      {...basma}
    />
  ));
  const kutu = { width: slideWidth, height: slideHeight };
  if (dizi.length === 1) {
    return (
      <Kap className={`max-w-full items-center overflow-hidden bg-siyah${kose}`} style2={kutu}>
        {slaytlar}
      </Kap>
    );
  }

  const kaydi = ({ scrollTop }: ScrollRaporu) => {
    if (!scrollTop || bildirildi.current) return;
    bildirildi.current = true;
    setKaydirildi(true);
    etkilesimEkle({ gonderi, turu: 'resimScroll' });
  };
  return (
    <Kap
      className={`max-w-full self-start overflow-hidden bg-siyah border-v border-cizgi md:border${kose}`}
      onResize={({ width }) => setYer(width)}
    >
      <Scroll
        horizontal
        nativePagingEnabled
        scrollCubukGizle
        className="max-w-full"
        style2={kutu}
        onScroll={kaydirildi ? undefined : kaydi}
      >
        {slaytlar}
      </Scroll>
    </Kap>
  );
}
