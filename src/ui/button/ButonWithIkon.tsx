/*
 * Draws a label with an optional icon on either side. butonCoz supplies the icons and their sizes,
 * ButonBase the box, and the loading layer lies over all of the content.
 */
import { Kap } from '../Kap';
import { Yukleniyor } from '../page/Yukleniyor';
import { ButonBase } from './ButonBase';
import { ButonNoktasi } from './ButonNoktasi';
import { ButonYazisi } from './ButonYazisi';
import { getButonPhler } from './butonBicimleri';
import { type ButonProps, butonCoz } from './butonProps';

/** A button with a label between icons. */
export function ButonWithIkon(props: ButonProps) {
  // The left icon takes the label's colour, while sagIkon carries a colour of its own. The label
  // may shrink and stays on one line here, because noYaziTekSatir isn't passed on.
  const { SolIkon, IkonSag, ...b } = butonCoz(props);
  return (
    <ButonBase
      {...b.kutu}
      className={`flex-row ${getButonPhler(b.kutu.size) ?? ''} gap-2 ${b.className}`}
    >
      {SolIkon && <SolIkon {...b.solIkon} color={b.renk} />}
      <Kap className="shrink-1">
        <ButonYazisi variant={b.variant} renk={b.renk} fontSize={b.fontSize}>
          {b.children}
        </ButonYazisi>
      </Kap>
      {IkonSag && <IkonSag {...b.sagIkon} />}
      {b.nokta && <ButonNoktasi />}
      {b.loading && (
        <Kap className="absolute bg-overflow-color z-index-2 left top wh-full flex-center">
          <Yukleniyor sade tersRenk size="small" />
        </Kap>
      )}
    </ButonBase>
  );
}
export { ButonWithIkon as ButonWithIkon_Eski };
