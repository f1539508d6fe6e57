/*
 * Draws a row with a search button, a notifications button and whatever the caller adds as ek. The
 * search link gets an empty query. One unread count drives both the badge and the spoken title, so
 * what is seen and what is read aloud agree.
 */
import type { ReactNode } from 'react';
import { nu } from '../../base/nu';
import { useCeviri } from '../../lang/useCeviri';
import { useEkMetin } from '../../lang/useEkMetin';
import { useLink } from '../../links/useLink';
import { useLinkAramaKutusu } from '../../links/useLinkAramaKutusu';
import { useUyeSec } from '../../state/useUyeBilgileri';
import { IkonMtAraBos, IkonMtBildirimlerBos } from '../icon/ikonlar';
import { Kap } from '../Kap';
import { Badge } from './Badge';
import { HeaderButon } from './HeaderButon';

/** Search and notifications, at the right of the feed's bar. */
export function AkisUstMenuButonlar({ ek, noBildirim }: { ek?: ReactNode; noBildirim?: boolean }) {
  const bildirimSayisi = useUyeSec(({ uye }) => nu(uye.bBSayisi));
  const aramaLinki = useLinkAramaKutusu();
  const bildirimlerLinki = useLink('bildirimler');
  const { ara, bildirimler } = useCeviri('ortak');
  // Gives a function that makes the text from a count. With 3 unread the title is the word for
  // notifications, a comma and that text; with 0 it is the word alone.
  const okunmamis = useEkMetin()('okunmamis');
  return (
    <Kap className="flex-row ph-4 items-center">
      <HeaderButon
        IkonComponent={IkonMtAraBos}
        ikonFontSize={26}
        onPress={aramaLinki({ q: '' })}
        accessTitle={ara}
      />
      {!noBildirim && (
        <HeaderButon
          className="pr-2 pl-2"
          onPress={bildirimlerLinki}
          accessTitle={
            bildirimSayisi >= 1 ? `${bildirimler}, ${okunmamis(bildirimSayisi)}` : bildirimler
          }
        >
          <IkonMtBildirimlerBos fontSize={26} />
          {bildirimSayisi >= 1 && <Badge sayi={bildirimSayisi} />}
        </HeaderButon>
      )}
      {ek}
    </Kap>
  );
}
