/*
 * Draws the round button: butonCoz works out the props, and ButonBase makes a square of the size's
 * side. Children are not drawn, so accessTitle is what gives it a name.
 */
import { Kap } from '../Kap';
import { Yukleniyor } from '../page/Yukleniyor';
import { ButonBase } from './ButonBase';
import { ButonNoktasi } from './ButonNoktasi';
import { type ButonProps, butonCoz } from './butonProps';

/** A round button with an icon. */
export function ButonIkon(props: ButonProps) {
  // Active buttons get IkonActive here when there is one.
  const { SolIkon, ...b } = butonCoz(props);
  return (
    <ButonBase {...b.kutu} yuvarlak className={`flex-row ${b.className}`}>
      {SolIkon && <SolIkon {...b.solIkon} color={b.renk} />}
      {b.nokta && <ButonNoktasi />}
      {b.loading && (
        <Kap className="absolute bg-overflow-color z-index-2 left top wh-full flex-center">
          <Yukleniyor tersRenk size="small" />
        </Kap>
      )}
    </ButonBase>
  );
}
