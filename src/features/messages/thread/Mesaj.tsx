/*
 * Draws one row of a thread and decides what touching it does. From the record and the member's id
 * it works out whose message it is, which sets the side, the picture, the name and whether it has
 * to be reported as read. A press closes the keyboard and counts towards a double press, a long
 * press opens the sheet of actions, and a swipe picks the message to be answered. While the
 * message is still being sent, the swipe, the sheet and the heart are all off.
 */
import { memo, useEffect, useState } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkOkurV2 } from '../../../links/useLinkOkurV2';
import type { Sayi } from '../../../records/degerler';
import type { Mesaj as MesajKaydi } from '../../../records/konusma';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { titret } from '../../../ui/titret';
import { useCiftPress } from '../../../ui/useCiftPress';
import { Yazi } from '../../../ui/Yazi';
import { useMesajlarSocket } from '../core/mesajlarSoketi';
import { Balon } from './Balon';
import { MesajEmojiler } from './MesajEmojiler';
import { MesajIslemler, type MesajIslemleri } from './MesajIslemler';
import { MesajSwipe } from './MesajSwipe';
import { MesajYanitItem } from './MesajYanitItem';
import { KALP } from './useMesajEmojile';

type Props = {
  veri: MesajKaydi;
  /** The member. */
  uyeId?: Sayi;
  /** The rows above and below are of the same sender. */
  ustBitisik: boolean;
  altBitisik: boolean;
  /** The newest of the thread. */
  isSon: boolean;
  isAdiGoster: boolean;
  /** The conversation is a request: its sender isn't told that it was read. */
  diger: boolean;
  /** The reader sees the thread. */
  odakta: boolean;
  /**
   * Shared by the whole thread. The row uses setSeciliMesaj and emojile itself and passes the full
   * set on to the sheet.
   */
  islemler: MesajIslemleri;
  /** The keyboard goes when the messages are touched. */
  blurInput: () => void;
};

type ResimProps = { uye: MesajKaydi['uye']; nativeOnLongPress: () => void };

/**
 * The picture is a button of its own inside the row's button, so it has to be given the long press
 * as well.
 */
function GonderenResmi({ uye, nativeOnLongPress }: ResimProps) {
  const link = useLinkOkurV2(uye);
  return (
    <Dugme onPress={link} nativeOnLongPress={nativeOnLongPress} accessTitle={uye.adi} hitSlop={6}>
      <OkurResmi r={uye.resim} w={28} alt={uye.adi} />
    </Dugme>
  );
}

const kenar = { marginHorizontal: 12, marginTop: 12 };
/**
 * Rows of the same sender stand 2 apart instead of 12.
 */
const bitisikKenar = { ...kenar, marginTop: 2 };

function MesajHam({ veri, ustBitisik, altBitisik, isSon, isAdiGoster, diger, ...p }: Props) {
  const { uyeId, odakta, islemler, blurInput } = p;
  // The sheet stands only once it was asked for: a thread holds thousands of messages.
  const [acilis, setAcilis] = useState(0);
  const ikinciMi = useCiftPress({
    // A temporary id may be another message's.
    onCiftTiklandi: () => {
      // A double press only ever gives the heart. One that is there already is left alone; taking
      // it back is done from the sheet.
      if (!veri.isGonderiliyor && veri.benimEmoji !== KALP) void islemler.emojile(veri, KALP, '1');
    },
  });
  const basildi = () => {
    blurInput();
    ikinciMi();
  };
  const { goruldu } = useCeviri('ortak').mesajKonusma;
  const soket = useMesajlarSocket();
  const { id, konusmaid, uye, emojiler } = veri;
  // Both ids are compared as text, so 7 and '7' are the same member. A message without a sender id
  // counts as the member's own.
  const baskasininMi = !!uye?.id && `${uye.id}` !== `${uyeId}`;
  // Every condition has to hold: the thread is in view, somebody else wrote the message, durum is
  // still 0, neither the message nor the conversation is marked diger, and the member is known.
  // The last one matters because without uyeId each message with a sender looks like somebody
  // else's.
  const okunacakMi =
    odakta && baskasininMi && `${veri.durum}` === '0' && !nu(veri.diger) && !diger && !!uyeId;
  // Depends on the outcome and the ids rather than on the record, so a new reaction on the same
  // message doesn't report it again.
  useEffect(() => {
    if (okunacakMi) soket.current.okudum(konusmaid, id);
  }, [okunacakMi, soket, konusmaid, id]);
  // Has to stay below the hooks: React needs the same ones in the same order on each render, also
  // when a message is withdrawn while it is on the screen.
  if (nu(veri.silindi)) return null;

  const bekliyorMu = !!veri.isGonderiliyor;
  const menuyuAc = () => {
    titret('dokunma');
    // A count and not a flag, since the sheet stays mounted after it closes. The first long press
    // takes 0 to 1 and mounts it, the next takes 1 to 2 and opens it again.
    if (!bekliyorMu) setAcilis(acilis + 1);
  };
  return (
    <>
      <MesajSwipe
        style={ustBitisik ? bitisikKenar : kenar}
        solMu={baskasininMi}
        disabled={bekliyorMu}
        onYanitla={() => islemler.setSeciliMesaj(veri)}
      >
        <Dugme
          noButtonRole
          className={`flex-row items-end gap-2 ${baskasininMi ? '' : 'justify-end'}`}
          onPress={basildi}
          nativeOnLongPress={menuyuAc}
        >
          {baskasininMi &&
            (altBitisik ? (
              <Kap className="w-7" />
            ) : (
              <GonderenResmi uye={uye} nativeOnLongPress={menuyuAc} />
            ))}
          <Kap className={`max-w-yuzde-70 gap-1 ${baskasininMi ? 'items-start' : 'items-end'}`}>
            {isAdiGoster && baskasininMi && !ustBitisik && (
              <Yazi silik tekSatir fontSize={12}>
                {uye.adi}
              </Yazi>
            )}
            {veri.cevapVerilenMesaj && !nu(veri.cevapVerilenMesaj.silindi) && (
              <MesajYanitItem mesaj={veri.cevapVerilenMesaj} isUstSol={baskasininMi} />
            )}
            <Balon
              mesaj={veri}
              baskasininMi={baskasininMi}
              gizliMi={diger}
              ustBitisik={ustBitisik}
              altBitisik={altBitisik}
              nativeOnLongPress={menuyuAc}
            />
            {!!emojiler?.baslik && <MesajEmojiler mesaj={veri} mesajSol={baskasininMi} />}
          </Kap>
          {bekliyorMu && <Kap className="self-center wh-1 rounded-full bg-siyah opacity-50" />}
        </Dugme>
        {/* In this view: the list, which is upside down, draws the views of a row in turned order. */}
        {isSon && !baskasininMi && `${veri.durum}` === '1' && (
          <Yazi silik fontSize={12} className="text-right pt-1">
            {goruldu}
          </Yazi>
        )}
      </MesajSwipe>
      {acilis > 0 && !bekliyorMu && (
        <MesajIslemler
          {...islemler}
          mesaj={veri}
          baskasininMi={baskasininMi}
          gizliMi={diger}
          acilis={acilis}
        />
      )}
    </>
  );
}

/** One message of a thread. */
export const Mesaj = memo(MesajHam);
