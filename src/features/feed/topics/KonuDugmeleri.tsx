/*
 * Sets a topic's follow button beside a header button that starts a post for the same topic.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkIletiEkle } from '../../../links/useLinkIletiEkle';
import type { Konu } from '../../../records/konu';
import { IkonMtDuzenleBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { HeaderButon } from '../../../ui/page/HeaderButon';
import { KonuTakipButon } from '../KonuTakipButon';

/** Follow a topic, write about it. */
export function KonuDugmeleri({ konu }: { konu: Konu }) {
  const { ileti } = useCeviri('ortak');
  // Runs inside the press arrow, so it receives the topic alone and not the press event; opening
  // the screen is left to it.
  const iletiEkle = useLinkIletiEkle();
  return (
    <Kap className="flex-row items-center">
      <KonuTakipButon konu={konu} />
      <HeaderButon
        IkonComponent={IkonMtDuzenleBos}
        ikonFontSize={20}
        accessTitle={ileti}
        onPress={() => iletiEkle({ konu })}
      />
    </Kap>
  );
}
