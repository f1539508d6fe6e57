/*
 * Shows a voice message as one button that plays or pauses and counts down the time left. State
 * and position come from the sound player. The media hub is handed this player's pause, and is
 * told to stop the others before this one plays.
 */
import { useSesOynatici } from '../../../device/sound/sesOynatici';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useMedyaMerkezi } from '../../../media/video/useMedyaMerkezi';
import type { Mesaj } from '../../../records/konusma';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtDuraklatDolu, IkonMtPlayDolu } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { Yazi } from '../../../ui/Yazi';
import { saniyeToZaman } from './saniyeToZaman';
import { sesGenisligi, sesSuresi } from './sesOlculeri';

/** Seconds before the end that count as the end. */
const SON_PAYI = 0.05;

type Props = { mesaj: Mesaj; isSol: boolean; nativeOnLongPress?: () => void };

function Oynatici({ mesaj: { ses, sesSaniye }, isSol, nativeOnLongPress }: Props) {
  const ek = useEkMetin();
  const { hazirMi, oynuyorMu, sure, konum, ...oynatici } = useSesOynatici(ses ?? '');
  const { digerleriniDurdur } = useMedyaMerkezi(oynatici.duraklat);
  // Taken from the message until the player knows its length, so width and time needn't wait for
  // the sound to load.
  const toplam = sesSuresi(sure, sesSaniye);
  const renk = isSol ? 'siyah' : 'beyaz-gunduz';
  const Ikon = oynuyorMu ? IkonMtDuraklatDolu : IkonMtPlayDolu;
  const bas = async () => {
    try {
      if (oynuyorMu) return oynatici.duraklat();
      // A recording that has reached its end is rewound before it plays again: of 10 seconds, a
      // position from 9.95 on counts as the end. While the length is still 0, nothing is rewound.
      if (sure > 0 && konum >= sure - SON_PAYI) await oynatici.basaSar();
      digerleriniDurdur();
      oynatici.oynat();
    } catch {}
  };
  // The time left is floored and kept from going below zero: 10 seconds at position 3.2 read 0:06.
  return (
    <Dugme
      className="max-w-full flex-row items-center gap-2 ph-3 pv-2"
      style2={{ width: sesGenisligi(toplam) }}
      accessTitle={ek(oynuyorMu ? 'duraklat' : 'oynat')}
      onPress={() => void bas()}
      nativeOnLongPress={nativeOnLongPress}
    >
      <Kap className="wh-5 flex-center">
        {hazirMi ? (
          <Ikon fontSize={20} color={renk} />
        ) : (
          <Yukleniyor sade size="small" beyaz={!isSol} />
        )}
      </Kap>
      <Yazi color={renk}>{saniyeToZaman(Math.floor(Math.max(toplam - konum, 0)))}</Yazi>
    </Dugme>
  );
}

/** Plays a voice message. A player belongs to one recording; rows are reused for others. */
export const MesajSesPlayer = (p: Props) => <Oynatici key={p.mesaj.ses} {...p} />;
