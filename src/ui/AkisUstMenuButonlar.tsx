/*
 * Draws the feed bar's buttons from the member's unread count, the translations and two link
 * hooks. The links differ in shape: the search hook gives a function that makes a handler for a
 * query, the other gives the handler itself.
 */
import type { ReactNode } from 'react';
import { nu } from '../app/nu';
import { useUyeSec } from '../app/useUyeBilgileri';
import { useCeviri } from '../lang/useCeviri';
import { useLink } from '../nav/useLink';
import { useLinkAramaKutusu } from '../nav/useLinkAramaKutusu';
import { Badge } from './Badge';
import { HeaderButon } from './HeaderButon';
import { IkonMtAraBos, IkonMtBildirimlerBos } from './ikonlar';
import { Kap } from './Kap';

/** Search and notifications, at the right of the feed's bar. */
export function AkisUstMenuButonlar({ ek, noBildirim }: { ek?: ReactNode; noBildirim?: boolean }) {
  // Selects the bare number; the badge is drawn only from 1 upwards.
  const bildirimSayisi = useUyeSec(({ uye }) => nu(uye.bBSayisi));
  const aramaLinki = useLinkAramaKutusu();
  // Made even with noBildirim, since hooks must run in the same order on every draw.
  const bildirimlerLinki = useLink('bildirimler');
  const { ara, bildirimler } = useCeviri('ortak');
  return (
    <Kap className="flex-row ph-4 items-center">
      <HeaderButon
        IkonComponent={IkonMtAraBos}
        ikonFontSize={26}
        onPress={aramaLinki({ q: '' })}
        accessTitle={ara}
      />
      {!noBildirim && (
        <HeaderButon className="pr-2 pl-2" onPress={bildirimlerLinki} accessTitle={bildirimler}>
          <IkonMtBildirimlerBos fontSize={26} />
          {bildirimSayisi >= 1 && <Badge sayi={bildirimSayisi} />}
        </HeaderButon>
      )}
      {ek}
    </Kap>
  );
}
