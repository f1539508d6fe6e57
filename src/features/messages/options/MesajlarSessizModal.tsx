/*
 * Offers three durations in a sheet over the options. A press hands the duration to `sessizeAl`
 * together with the function that closes the options, and that one is called only after the
 * request went well. A refusal therefore leaves the options open.
 */
import type { ReactNode } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { IkonMtRadioNoCheckedBos } from '../../../ui/icon/ikonlar';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuItem } from '../../../ui/sheet/AcilirMenuItem';
import { AcilirMenuView } from '../../../ui/sheet/AcilirMenuView';
import type { SessizSuresi, useKonusmaIslemleri } from './useKonusmaIslemleri';

type Props = Pick<ReturnType<typeof useKonusmaIslemleri>, 'sessizeAl' | 'sessizeAliniyor'> & {
  /** The trigger. */
  children: ReactNode;
  /** Closes the options under it. */
  setHiddenVisible?: () => void;
};

/** Asks for how long a conversation should be quiet. */
export function MesajlarSessizModal({
  children,
  setHiddenVisible: secenekleriKapat,
  sessizeAl,
  sessizeAliniyor,
}: Props) {
  const m = useCeviri('ortak');
  // The first of each pair is sent with the request as it stands, the second is what the row
  // shows.
  const sureler: [SessizSuresi, string][] = [
    ['8saat', m.sessiz8Saat],
    ['24saat', m.sessiz24Saat],
    ['herZaman', m.sessizHerZaman],
  ];
  // All rows are disabled while a request runs, not just the pressed one.
  return (
    <AcilirMenu
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuView>
          {sureler.map(([sure, title]) => (
            <AcilirMenuItem
              key={sure}
              title={title}
              IkonR={IkonMtRadioNoCheckedBos}
              disabled={sessizeAliniyor}
              setHiddenVisible={setHiddenVisible}
              onPress={() => void sessizeAl(sure, secenekleriKapat)}
            />
          ))}
        </AcilirMenuView>
      )}
    >
      {children}
    </AcilirMenu>
  );
}
