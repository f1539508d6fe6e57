/*
 * Draws the member's editions as a row of covers that work as tabs, ending in a tile that opens
 * the choice of another edition. The strip holds no selection itself: a press reports the id
 * through onSec, and the tab is marked once the parent passes it back as seciliId. An edition
 * picked from the tile goes to onEkle in the same way.
 */
import { createRef, type RefObject, useRef } from 'react';
import type { View } from 'react-native';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Sayi } from '../../../records/degerler';
import type { Kitap } from '../../../records/kitap';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtEkle } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Resim } from '../../../ui/picture/Resim';
import { YatayScroll } from '../../../ui/YatayScroll';
import { Yazi } from '../../../ui/Yazi';
import { uyeKitapBasimResimGen } from './basimOlculeri';
import { KitapBaskiSec } from './KitapBaskiSec';

type Props = {
  basimlar: Kitap[];
  /**
   * Compared with ===, so it must have the same type as the ids of the editions. When none
   * matches, no tab is marked and activeIndex is -1.
   */
  seciliId?: Sayi;
  kitapId?: Sayi;
  onSec: (id: Sayi) => void;
  onEkle: (basim: Kitap) => void;
};

/**
 * The class counts in steps of four: a width of 80 would give wh-20. Covers and the adding tile
 * share it and so stay equal in size.
 */
const resim = `wh-${uyeKitapBasimResimGen / 4}`;

/** The editions that the member keeps, as tabs, and the tile that adds one. */
export function BasimSeridi({ basimlar, seciliId, kitapId, onSec, onEkle }: Props) {
  const ek = useEkMetin();
  const refler = useRef<RefObject<View | null>[]>([]);
  const ref = (sira: number) => {
    // Made once for each position and then reused, so a tab keeps the same ref object from render
    // to render and the strip can find it by its index.
    refler.current[sira] ??= createRef<View>();
    return refler.current[sira];
  };
  return (
    <YatayScroll
      className="bg-gri"
      contentClassName="pt-2 ph-2"
      refs={refler}
      activeIndex={basimlar.findIndex(({ id }) => id === seciliId)}
    >
      {basimlar.map(({ id, adi, resim: r }, sira) => (
        <Dugme
          key={id}
          baseRef={ref(sira)}
          className={`p-2 rounded-t-4 ${id === seciliId ? 'bg-ana' : 'bg-transparent active:opacity-65'}`}
          accessTitle={adi}
          seciliSekme={id === seciliId}
          onPress={() => onSec(id)}
        >
          <Resim
            src={r}
            width={uyeKitapBasimResimGen}
            alt={adi}
            className={`rounded-2 overflow-hidden ${resim}`}
            nativeImgClassName={resim}
          />
        </Dugme>
      ))}
      <KitapBaskiSec kitapId={kitapId} baslik={ek('farkliBaskiSec')} onBaskiSecildi={onEkle}>
        <Kap className={`m-2 flex-center ${resim}`}>
          <IkonMtEkle silik fontSize={30} />
          <Yazi silik fontSize={12} className="text-center">
            {ek('basimEkle')}
          </Yazi>
        </Kap>
      </KitapBaskiSec>
    </YatayScroll>
  );
}
