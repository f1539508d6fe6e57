/*
 * Draws a row of small buttons for a story, where each button but the last depends on a condition
 * of its own. `duzenleYetki` of the record brings the labelled one, `anaYetki` of the member the
 * one into the management pages, and a beta build the one that calls `yenile`. The report menu
 * closes the row for everybody.
 */
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkHikayem } from '../../../links/useLinkHikayem';
import { useLinkYonetim } from '../../../links/useLinkYonetim';
import type { Hikaye } from '../../../records/hikaye';
import { useUyeAnaYetki } from '../../../state/useUyeBilgileri';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { ButonWithIkon } from '../../../ui/button/ButonWithIkon';
import { IkonDongu, IkonYonetim } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { HikayeProfilMenu } from './HikayeProfilMenu';

type Props = { item: Partial<Hikaye>; yenile: () => void };

export function HikayeProfilSagButonlar({ item, yenile }: Props) {
  // One text for two buttons: the visible label of the first and the `accessTitle` of the second,
  // which shows an icon only.
  const { yonet } = useCeviri('bolumler').hikayeProfil;
  const anaYetki = useUyeAnaYetki();
  // `hikayem` and `yonetim` are called while drawing, and what they return is the press handler.
  const hikayem = useLinkHikayem();
  const yonetim = useLinkYonetim();
  return (
    <Kap className="flex-row items-center gap-2 pr-4">
      {!!nu(item.duzenleYetki) && (
        <ButonWithIkon size="small" variant="cizgi" Ikon={IkonYonetim} onPress={hikayem({ item })}>
          {yonet}
        </ButonWithIkon>
      )}
      {anaYetki && (
        <ButonIkon
          size="small"
          variant="gri"
          Ikon={IkonYonetim}
          accessTitle={yonet}
          onPress={yonetim(`hikayeler/hikayeler?id=${item.id}`)}
        />
      )}
      {derlemeBilgileri.beta && (
        <ButonIkon size="small" variant="gri" Ikon={IkonDongu} onPress={yenile} />
      )}
      <HikayeProfilMenu item={item} />
    </Kap>
  );
}
