/*
 * Draws the card of one reading goal: title, progress bar, counts and, outside a picture, the
 * report button and the menu. The numbers come straight from veri, while hedefDurumu works out the
 * percentage, the width of the bar and its colour. The only state is the id of a removed goal:
 * useHedefiKaldir reports a removal, the id is noted, and the card draws nothing for as long as it
 * is handed that same goal.
 */
import { memo, useState } from 'react';
import { metni } from '../../base/metni';
import { sayisi } from '../../base/sayisi';
import { useCeviri } from '../../lang/useCeviri';
import type { Sayi } from '../../records/degerler';
import type { OkumaHedefi } from '../../records/okumaHedefi';
import { Buton } from '../../ui/button/Buton';
import {
  IkonMtSaatGecmis,
  IkonOkuyor,
  IkonV3AlintiBos,
  IkonV3HedefBos,
  IkonV3IncelemeBos,
  IkonV3KitapBos,
} from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';
import type { GonderiStyle } from '../posts/gonderiStyleBul';
import { HedefMenusu } from './goal/HedefMenusu';
import { hedefDurumu } from './goal/hedefDurumu';
import { SatirHam } from './goal/SatirHam';
import { useHedefiKaldir } from './goal/useHedefiKaldir';
import { RaporButonLink } from './report/buttons/RaporButonLink';

type Props = {
  veri: OkumaHedefi;
  styles: GonderiStyle;
  /**
   * Only passed on: HedefMenusu sends it along to the goal form.
   */
  onHedefiDuzenle?: () => void;
  /**
   * Given to the removal hook. The card hides itself through its own state, so it vanishes even
   * where no parent listens.
   */
  onHedefiKaldir?: () => void;
};

function OkumaHedefiGosterHam({ veri, styles, onHedefiDuzenle, onHedefiKaldir }: Props) {
  const m = useCeviri('okumaHedefleri');
  // A list hands the card to other goals.
  const [kaldirilan, setKaldirilan] = useState<{ id?: Sayi }>();
  const { id, sene, uye, kalanGun, okuduSirasi } = veri;
  // Stands above the early return below, because React needs the same hooks in the same order on
  // each render.
  const kaldir = useHedefiKaldir(veri, {
    onKaldirildi: () => setKaldirilan({ id }),
    onHedefiKaldir,
  });
  // Compares ids instead of keeping a plain flag: once goal 5 is removed, the card stays empty for
  // 5 but shows goal 6 when a list hands it over. The first check matters for a goal without an
  // id, which would otherwise equal the missing id and be hidden from the start.
  if (kaldirilan && kaldirilan.id === id) return null;

  const okudu = sayisi(veri.okudu);
  const hedef = sayisi(veri.hedef);
  // en becomes the width of the bar, in percent; yuzde goes only into the text beneath it.
  const { yuzde, en, yesilMi } = hedefDurumu(veri);
  // Nothing in a picture can be pressed.
  const resimdeMi = styles.uxTuru === 'ekranGoruntusu';
  return (
    <Kap
      className={`bg-gri p-4 gap-3 rounded-${styles.rounded} mh-${styles.yanBosluk} mb-${styles.ogelerDikeyBosluk}`}
    >
      <Yazi fm silik fontSize={20} className="letter-wide pr-8">
        {m.baslik(sayisi(sene))}
      </Yazi>
      <Kap className="gap-1_5">
        <Kap className="w-full h-1_5 rounded-full overflow-hidden bg-siyah-gunduz">
          <Kap
            className={`h-full rounded-full ${yesilMi ? 'bg-yesil' : 'bg-kirmizi'}`}
            style2={{ width: `${en}%` }}
          />
        </Kap>
        <Yazi silik fontSize={12}>
          {m.tamamlanmaYuzde(okudu, hedef, yuzde)}
        </Yazi>
      </Kap>
      <Kap className="flex-row flex-wrap gap-3">
        <SatirHam Ikon={IkonOkuyor}>{m.okumaYazi(okudu)}</SatirHam>
        <SatirHam Ikon={IkonV3HedefBos}>{m.hedef(hedef)}</SatirHam>
        <SatirHam Ikon={IkonV3KitapBos}>{m.sayfa(sayisi(veri.sayfa))}</SatirHam>
        <SatirHam Ikon={IkonV3IncelemeBos}>{m.inceleme(sayisi(veri.incelemeSayisi))}</SatirHam>
        <SatirHam Ikon={IkonV3AlintiBos}>{m.alinti(sayisi(veri.alintiSayisi))}</SatirHam>
        {!!metni(kalanGun) && (
          <SatirHam Ikon={IkonMtSaatGecmis} ikonFontSize={18} className="ml-0_5">
            {metni(kalanGun)}
          </SatirHam>
        )}
      </Kap>
      {!!okuduSirasi && <Yazi fontSize={16}>{okuduSirasi}</Yazi>}
      {!resimdeMi && (
        <RaporButonLink uyeId={uye?.id ?? ''} sene={sayisi(sene)} className="items-end">
          {(link) => (
            <Buton size="small" variant="cizgi" onPress={link}>
              {m.raporuGoster}
            </Buton>
          )}
        </RaporButonLink>
      )}
      {!resimdeMi && !!sayisi(veri.edit) && (
        <HedefMenusu veri={veri} onHedefiDuzenle={onHedefiDuzenle} kaldir={kaldir} />
      )}
    </Kap>
  );
}

/** A reader's goal for a year, and how far they are. */
export const OkumaHedefiGoster = memo(OkumaHedefiGosterHam);
