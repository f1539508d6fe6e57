/*
 * Picks how a message is drawn from its kind: photos and videos, voice, text, and a line with an
 * icon for everything else. Media in a request start behind a cover that the reader lifts with a
 * press. Since photo, video and voice take presses themselves, the long press is handed down to
 * each of them; otherwise the actions couldn't be opened from there.
 */
import { useState } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkResimBuyut } from '../../../links/useLinkResimBuyut';
import { VideoMenuPlayer } from '../../../media/video/VideoMenuPlayer';
import type { Mesaj } from '../../../records/konusma';
import { Dugme } from '../../../ui/Dugme';
import { IkonBilgiC, IkonMtGozBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Resim } from '../../../ui/picture/Resim';
import { Metin } from '../../../ui/text/Metin';
import { Yazi } from '../../../ui/Yazi';
import { MesajSesPlayer } from '../voice/MesajSesPlayer';

type Props = {
  mesaj: Mesaj;
  benimMi: boolean;
  gizliMi: boolean;
  /** What takes a press of its own hands a long one on. */
  nativeOnLongPress?: () => void;
};

const GEN = 160;
/**
 * The cover and the photo share this size, so lifting the cover of a photo doesn't move the rows
 * around it.
 */
const kare = { width: GEN, height: GEN };

/** A photo of somebody whom the member doesn't follow shows when asked for. */
function Ortu({ ac, nativeOnLongPress }: { ac: () => void; nativeOnLongPress?: () => void }) {
  const m = useCeviri('ortak');
  return (
    <Dugme
      className="bg-siyah-gunduz flex-center p-3 gap-2"
      style2={kare}
      onPress={ac}
      nativeOnLongPress={nativeOnLongPress}
    >
      <IkonMtGozBos fontSize={22} color="beyaz-gunduz" />
      <Yazi fontSize={12} color="beyaz-gunduz" className="text-center">
        {m.mesajIsteklerindekiFotograflarGizlenir}
      </Yazi>
      <Yazi fb fontSize={12} color="beyaz-gunduz" className="text-center">
        {m.fotGor}
      </Yazi>
    </Dugme>
  );
}

function Medya({ mesaj: { turu, resim, video }, gizliMi, nativeOnLongPress }: Props) {
  // gizliMi only sets the start; a later change of it doesn't put the cover back. The state
  // belongs to this one drawing, so the copy in the sheet of actions starts covered even when the
  // row is already open.
  const [ortulu, setOrtulu] = useState(gizliMi);
  const buyut = useLinkResimBuyut();
  // Stands before the kind is looked at, so videos are covered too and nothing of the media is
  // drawn until the press.
  if (ortulu) return <Ortu ac={() => setOrtulu(false)} nativeOnLongPress={nativeOnLongPress} />;
  if (turu === 'video') {
    // A video message without its record leaves the bubble empty.
    if (!video) return null;
    return (
      <VideoMenuPlayer
        kontrolleriGoster
        item={video}
        width={GEN}
        nativeOnLongPress={nativeOnLongPress}
      />
    );
  }
  return (
    <Dugme
      accessTitle="Mesaj Resim"
      onPress={buyut({ resim, turu: 'mesajlar' })}
      nativeOnLongPress={nativeOnLongPress}
    >
      <Resim noAccess src={resim} width={GEN} style={kare} />
    </Dugme>
  );
}

/** What a message says, by its kind. */
export function MesajGovdesi(p: Props) {
  const { sorunluTur } = useCeviri('ortak');
  // The record and its text share a name: p.mesaj is the message, mesaj from here on is what it
  // says. The voice branch therefore renames the record to kayit.
  const { turu, mesaj, mesajParse } = p.mesaj;
  // Light on the blue of the member's own bubble, dark on the grey of others.
  const renk = p.benimMi ? 'beyaz-gunduz' : 'siyah';
  if (turu === 'resim' || turu === 'video') return <Medya {...p} />;
  if (turu === 'ses') {
    const { mesaj: kayit, benimMi, nativeOnLongPress } = p;
    return <MesajSesPlayer mesaj={kayit} isSol={!benimMi} nativeOnLongPress={nativeOnLongPress} />;
  }
  if (turu === 'yazi') {
    return (
      <Metin
        parse={mesajParse}
        variant="force-no-kisaltma"
        fontSize={15}
        color={renk}
        tersLinkColor={p.benimMi}
      />
    );
  }
  // Whatever kind is left ends here. A bilgi shows its own text, and a kind this code doesn't know
  // shows the sorunluTur text instead of an empty bubble.
  return (
    <Kap className="flex-row items-center gap-2 ph-3 pv-2">
      <IkonBilgiC fontSize={17} color={renk} />
      <Yazi fontSize={15} color={renk} className="font-italic shrink-1">
        {turu === 'bilgi' ? mesaj : sorunluTur}
      </Yazi>
    </Kap>
  );
}
