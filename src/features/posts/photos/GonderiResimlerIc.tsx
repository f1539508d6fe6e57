import { useRef, useState } from 'react';
import type { Gonderi, GonderiResmi } from '../../../records/gonderi';
import { Kap } from '../../../ui/Kap';
import { Scroll, type ScrollRaporu } from '../../../ui/Scroll';
import type { UxTuru } from '../gonderiStyleBul';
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

  const tekMi = dizi.length === 1;
  const slaytlar = dizi.map((resim, index) => (
    <GonderiResimlerIcItem
      // The view of a single photo stays in a reused row: only the picture in it changes.
      key={tekMi ? 'tek' : (resim.id ?? resim.resim)}
      resim={resim}
      index={index}
      resimSayisi={dizi.length}
      slideWidth={genislik}
      slideHeight={slideHeight}
      className={tekMi ? `${itemClassName} max-w-full bg-siyah${kose}` : itemClassName}
      // The later ones come once the reader swipes.
      cizilsin={kaydirildi || index < 2}
      {...basma}
    />
  ));
  const kutu = { width: slideWidth, height: slideHeight };
  if (tekMi) return slaytlar;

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
