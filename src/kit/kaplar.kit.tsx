/*
 * Shows entrance animations, a growing heart, pressable containers and a JSON viewer. The first
 * button replays the entrances by changing a key, while the second calls buyut, whose effect
 * reaches the heart through the style from the same hook.
 */
import { type ComponentProps, useState } from 'react';
import { Buton } from '../ui/button/Buton';
import { AnimatedView } from '../ui/hamGorunumler';
import { IkonMtBegenDolu } from '../ui/icon/ikonlar';
import { JsonView } from '../ui/JsonView';
import { Kap } from '../ui/Kap';
import { KapAnimasyon } from '../ui/KapAnimasyon';
import { Press } from '../ui/Press';
import { useAnimasyon } from '../ui/useAnimasyon';
import { Yazi } from '../ui/Yazi';

export const baslik = 'Containers and motion';

/**
 * The type is taken from KapAnimasyon's own prop, so a name that the component does not accept
 * fails to compile here.
 */
const girisler: ComponentProps<typeof KapAnimasyon>['girisAnimasyon'][] = [
  'fadeIn',
  'slideInDown',
  'slideInLeft',
  'fadeInUp',
  'zoomIn',
];
const KUTU = 'bg-gri rounded-4 ph-3 pv-2';
const satir = { padding: 8 };
const bas = () => {};
/**
 * Mixes a string, a number, an array and null, so the viewer has several kinds of value to draw.
 */
const kayit = { adi: 'Kuyucaklı Yusuf', sayfa: 224, turler: ['roman', 'klasik'], yazar: null };

export default function Kaplar() {
  // Used as the key of the animated row. A new number makes React unmount the old row and mount a
  // new one, which starts the entrances again; without the key, the boxes would merely rerender.
  const [sira, setSira] = useState(0);
  const { buyut, style } = useAnimasyon();
  // The delay grows by 80 ms per box, so the five boxes start at 0, 80, 160, 240 and 320 ms.
  return (
    <>
      <Kap key={sira} className="flex-row flex-wrap gap-2">
        {girisler.map((giris, yer) => (
          <KapAnimasyon
            key={giris}
            className={KUTU}
            girisAnimasyon={giris}
            cikisAnimasyon="fadeOut"
            delayMs={yer * 80}
            sure="0.5sn"
          >
            <Yazi fontSize={13}>{giris}</Yazi>
          </KapAnimasyon>
        ))}
      </Kap>
      <Kap className="flex-row items-center gap-4">
        <Buton variant="cizgi" onPress={() => setSira(sira + 1)}>
          Enter again
        </Buton>
        <Buton variant="cizgi" onPress={buyut}>
          Like
        </Buton>
        <AnimatedView style={style}>
          <IkonMtBegenDolu fontSize={28} activeKirmizi />
        </AnimatedView>
      </Kap>
      <Kap className="active:bg-button-selected rounded-4 p-2" onPress={bas}>
        <Yazi>Kap, active:bg-button-selected</Yazi>
      </Kap>
      <Press style={satir} onPress={bas} higlight>
        <Yazi>Press, higlight</Yazi>
      </Press>
      <Press style={satir} onPress={bas} thinOpacity active>
        <Yazi>Press, thinOpacity, active</Yazi>
      </Press>
      <JsonView json={kayit} />
    </>
  );
}
