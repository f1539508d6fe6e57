/*
 * Follows a chapter's text with a button to the next chapter, or with two lines of text when
 * `sonraki` is missing or has no id.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkHikayeBolum } from '../../../links/useLinkHikayeBolum';
import type { HikayeBolum } from '../../../records/hikaye';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';

/** What follows a chapter: the next one, or thanks. */
export function HikayeBolumSonraki({ sonraki }: Pick<HikayeBolum, 'sonraki'>) {
  const m = useCeviri('bolumler').hikayeBolumProfil;
  const ac = useLinkHikayeBolum();
  // `isReplace` asks for the next chapter to take the place of this one, so that reading on does
  // not pile up pages.
  return (
    <Kap className="bg-button-selected p-6 items-center gap-1">
      {sonraki?.id ? (
        <Buton size="large" variant="mavi" onPress={ac({ item: sonraki, isReplace: true })}>
          {m.sonraki}
        </Buton>
      ) : (
        <>
          <Yazi fb silik textCenter>
            {m.sonrakiYokBaslik}
          </Yazi>
          <Yazi fm silik textCenter>
            {m.sonrakiYok}
          </Yazi>
        </>
      )}
    </Kap>
  );
}
