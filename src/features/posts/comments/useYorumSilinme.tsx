/*
 * Decides whether a notice replaces a comment, from three marks on its author, and remembers which
 * comment the reader chose to reveal. The caller shows the comment on `false` and the returned
 * notice otherwise.
 */
import { type ReactNode, useState } from 'react';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import type { Yorum } from '../../../records/yorum';
import { useUyeAnaYetki } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

/** What stands in the place of a comment whose author is gone, muted or blocked; false when it can be shown. */
export function useYorumSilinme(
  yorum?: Partial<Yorum>,
  gonderi?: Pick<Gonderi, 'yer'>,
): false | ReactNode {
  const metinler = useCeviri('okurlar');
  const anaYetki = useUyeAnaYetki();
  // Rows are reused: what was revealed is one comment, not the row.
  const [acilanId, setAcilanId] = useState<Sayi>();
  // A comment without an author record has none of the marks and is shown.
  const { silinme, susturdumMu, engelledimMi } = yorum?.uye ?? {};
  const silindiMi = !!nu(silinme);
  const susturulduMu = !!nu(susturdumMu);

  // These cases win over every mark: no comment yet, the one just revealed, and comments under a
  // 'sikayetler' post.
  if (!yorum?.id || yorum.id === acilanId || gonderi?.yer === 'sikayetler') return false;
  if (!silindiMi && !susturulduMu && !nu(engelledimMi)) return false;
  // The first match gives the text: an author both muted and blocked gets the muted one.
  const mesaj =
    (silindiMi && metinler.yorumGoruntulenemiyor) ||
    (susturulduMu && metinler.okuruSessizeAldiniz) ||
    metinler.okuruEngellediniz;
  // Muted and blocked authors' comments can be revealed by any reader, those of a deleted author
  // only in a beta build or with `anaYetki`.
  return (
    <Kap className="flex-row items-center justify-between gap-2 bg-gri rounded-2 ph-4 pv-2 min-h-11">
      <Yazi fm silik fontSize={15} className="shrink-1">
        {mesaj}
      </Yazi>
      {(!silindiMi || derlemeBilgileri.beta || anaYetki) && (
        <Buton size="small" variant="text" onPress={() => setAcilanId(yorum.id)}>
          {metinler.yorumuGoster}
        </Buton>
      )}
    </Kap>
  );
}
