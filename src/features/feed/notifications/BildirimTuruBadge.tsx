/*
 * Puts a small coloured badge on a reader's picture, looked up by the type of the notification. A
 * type that is not in the table gets no badge.
 */
import {
  IkonAlintilaBos,
  IkonMtBegenDolu,
  IkonMtRtDolu,
  IkonMtYorumDolu,
} from '../../../ui/icon/ikonlar';
import type { IkonTuru } from '../../../ui/icon/ikonProps';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

/**
 * A background class and, where there is one, an icon. An entry without an icon, here 'bahsetme',
 * is drawn as an @ sign.
 */
const rozetler: Record<string, [zemin: string, Ikon?: IkonTuru]> = {
  begen: ['bg-kirmizi', IkonMtBegenDolu],
  yorum: ['bg-mavi', IkonMtYorumDolu],
  yanit: ['bg-mavi', IkonMtYorumDolu],
  paylas: ['bg-yesil', IkonMtRtDolu],
  bahsetme: ['bg-turuncu'],
  alintila: ['bg-mavi', IkonAlintilaBos],
};
const yer = { right: -2, bottom: -2, borderWidth: 2 };

/** What a reader did, at the corner of their picture. */
export function BildirimTuruBadge({ bildiriTuru = '' }: { bildiriTuru?: string }) {
  // Only the table's own keys count: a type such as 'toString' would otherwise find an inherited
  // function and be unpacked as a badge.
  const rozet = Object.hasOwn(rozetler, bildiriTuru) && rozetler[bildiriTuru];
  if (!rozet) return null;
  const [zemin, Ikon] = rozet;
  // The badge takes no presses, so one on this corner reaches the picture beneath.
  return (
    <Kap
      className={`absolute wh-5 rounded-full flex-center border-ana pointer-events-none ${zemin}`}
      style2={yer}
    >
      {Ikon ? (
        <Ikon fontSize={12} color="beyaz-gunduz" />
      ) : (
        <Yazi fb fontSize={12} color="beyaz-gunduz" className="leading-14 mt-eksi-0_5">
          @
        </Yazi>
      )}
    </Kap>
  );
}
