/*
 * Lists a story's chapters in a bordered box, or says that there are none. `Satir` draws one
 * chapter as a link with its title and date, and shows the member's progress in two ways: a stripe
 * for a chapter that has a `yuzdelik`, and a text when that is not zero.
 */
import { doluOgeler } from '../../../base/doluOgeler';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkHikayeBolum } from '../../../links/useLinkHikayeBolum';
import type { Hikaye, HikayeBolumOzet } from '../../../records/hikaye';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Zaman } from '../../../ui/time/Zaman';
import { Yazi } from '../../../ui/Yazi';

/**
 * A 0 counts as opened; only undefined and null mean that there is no progress. So a chapter at 0
 * gets the stripe without the text, and one at 40 gets both.
 */
const acildiMi = ({ yuzdelik }: HikayeBolumOzet) => yuzdelik !== undefined && yuzdelik !== null;

/**
 * `cizgili` is false for the first row, so lines stand between the rows and not against the border
 * of the box.
 */
function Satir({ bolum, cizgili }: { bolum: HikayeBolumOzet; cizgili: boolean }) {
  const { okundu } = useCeviri('ortak').hikayeProfilBolumler;
  const ac = useLinkHikayeBolum();
  const yuzde = nu(bolum.yuzdelik);
  return (
    <Dugme
      className={`ph-4 pv-3 gap-1 active:bg-button-selected ${cizgili ? 'border-t border-cizgi' : ''}`}
      onPress={ac({ item: bolum })}
    >
      {acildiMi(bolum) && <Kap className="absolute left top bottom border-l-3 border-turuncu" />}
      <Yazi fm fontSize={17}>
        {bolum.baslik}
      </Yazi>
      <Zaman tarihSaat={bolum.tarihsaat} istenen="sadeTarih" fontSize={13} />
      {!!yuzde && (
        <Yazi fb fontSize={14} color="turuncu">
          {okundu(yuzde)}
        </Yazi>
      )}
    </Dugme>
  );
}

/** The chapters, and how far the member has read each. */
export function HikayeProfilBolumler({ item }: { item: Partial<Hikaye> }) {
  const m = useCeviri('ortak').hikayeProfilBolumler;
  const bolumler = doluOgeler(item.bolumler);
  return (
    <Kap className="ph-4 gap-3">
      <Yazi fb fontSize={18}>
        {m.bolumler}
      </Yazi>
      {bolumler.length ? (
        <Kap className="border border-cizgi rounded-3 overflow-hidden">
          {bolumler.map((bolum, sira) => (
            <Satir key={bolum.id} bolum={bolum} cizgili={sira > 0} />
          ))}
        </Kap>
      ) : (
        <Kap className="border-t border-b border-cizgi pv-4">
          <Yazi silik fontSize={16}>
            {m.bolumYok}
          </Yazi>
        </Kap>
      )}
    </Kap>
  );
}
