/*
 * Draws the labelled button: butonCoz splits the props into those for the box and those for the
 * content, and the label, the dot and the loading layer are placed inside ButonBase.
 */
import { butonRounded } from '../../base/config/config';
import { Kap } from '../Kap';
import { Yukleniyor } from '../page/Yukleniyor';
import { ButonBase } from './ButonBase';
import { ButonNoktasi } from './ButonNoktasi';
import { ButonYazisi } from './ButonYazisi';
import { getButonPhler } from './butonBicimleri';
import { type ButonProps, butonCoz } from './butonProps';

/** A button with a label. */
export function Buton(props: ButonProps) {
  // The loading layer is positioned over the label and doesn't replace it, so the label goes on
  // giving the button its width.
  const b = butonCoz(props);
  return (
    <ButonBase
      {...b.kutu}
      className={`${getButonPhler(b.kutu.size) ?? ''}${b.className ? ` ${b.className}` : ''}`}
    >
      <ButonYazisi
        variant={b.variant}
        renk={b.renk}
        fontSize={b.fontSize}
        cokSatir={b.noYaziTekSatir}
      >
        {b.children}
      </ButonYazisi>
      {b.nokta && <ButonNoktasi />}
      {b.loading && (
        <Kap className={`absolute ${butonRounded} bg-overflow-color z-index-2 wh-full flex-center`}>
          <Yukleniyor sade tersRenk size="small" />
        </Kap>
      )}
    </ButonBase>
  );
}
export { Buton as Buton_Eski };
