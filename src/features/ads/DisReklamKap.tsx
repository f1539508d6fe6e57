/*
 * Puts a labelled row above an ad and a line below it, in the font sizes that posts use. While the
 * config has the panel active, the row also carries a menu with a link to the advertiser pages.
 */
import type { ReactNode } from 'react';
import { useCeviri } from '../../lang/useCeviri';
import { useLinkReklamlar } from '../../links/useLinkReklamlar';
import { IkonKampanya, IkonMtNoktalarYatay } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { AcilirMenuListe } from '../../ui/sheet/AcilirMenuListe';
import { Yazi } from '../../ui/Yazi';
import { useGonderiStyle } from '../posts/useGonderiStyle';
import { useReklamConfig } from './useReklamConfig';

/** The frame that tells an ad from what readers wrote. */
export function DisReklamKap({ children }: { children: ReactNode }) {
  const { reklam, reklamVer, secenekler } = useCeviri('ortak');
  const { fontSize, altIkonlar } = useGonderiStyle();
  // Governs the menu only. The label stays in either case, since it is what marks the content as
  // an ad.
  const { isPanelActive } = useReklamConfig();
  // Calling reklamlarLinki while drawing does not navigate: it returns the handler that the menu
  // item runs when pressed.
  const reklamlarLinki = useLinkReklamlar();
  // The frame knows nothing of loading and is drawn as soon as it is mounted; on a failure
  // AdmobBase takes it away together with the banner.
  return (
    <Kap className="w-full border-b border-cizgi pb-4">
      <Kap className="flex-row items-center gap-2 ph-4 h-11">
        <IkonKampanya silik fontSize={20} />
        <Yazi silik fontSize={fontSize.uyeAdi} className="flex-1">
          {reklam}
        </Yazi>
        {isPanelActive && (
          <AcilirMenuListe
            liste={[{ title: reklamVer, onPress: reklamlarLinki('') }]}
            accessTitle={secenekler}
            hitSlop={12}
          >
            <IkonMtNoktalarYatay silik fontSize={altIkonlar.menu} />
          </AcilirMenuListe>
        )}
      </Kap>
      <Kap className="w-full items-center">{children}</Kap>
    </Kap>
  );
}
