/*
 * Fills the screen with its children, centred from top to bottom, and lays a close button over the
 * top right corner that leads back.
 */
import type { ReactNode } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkGeriGit } from '../../../nav/links/useLinkGeriGit';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { IkonMtCarpi } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';

/** Will offer to save and share what it holds as a picture. */
export function EkranGoruntusuTekli({ children }: { children: ReactNode }) {
  // Called through an arrow function at the button, so that the press event does not reach it as
  // an argument.
  const geriGit = useLinkGeriGit();
  const { kapat } = useCeviri('ortak');
  return (
    <Kap className="flex-1 bg-ana justify-center">
      {children}
      <Kap className="absolute right top pt-safe p-4">
        <ButonIkon variant="gri" Ikon={IkonMtCarpi} accessTitle={kapat} onPress={() => geriGit()} />
      </Kap>
    </Kap>
  );
}
