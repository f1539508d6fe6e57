/*
 * Chooses between two top bars with the same menu button. A post with a topic shows the topic's
 * name as a small title and links to it.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkKonu } from '../../../links/useLinkKonu';
import type { Gonderi } from '../../../records/gonderi';
import { UstMenu } from '../../../ui/page/UstMenu';
import { GonderiDetaySagButon } from './GonderiDetaySagButon';

/** The top bar of a post's page: a post of a topic leads there. */
export function GonderiDetayUst({ gonderi }: { gonderi?: Gonderi }) {
  const { detayBaslik, toplulukGonderisi } = useCeviri('gonderiler');
  const konuLinki = useLinkKonu();
  const sagButon = <GonderiDetaySagButon gonderi={gonderi} />;
  const konu = gonderi?.konu;
  // Also the case while the post is not loaded yet or its topic has no id.
  if (!konu?.id) return <UstMenu baslik={detayBaslik} sagButon={sagButon} />;
  return (
    <UstMenu
      baslik={toplulukGonderisi}
      baslikMini={konu.adi}
      baslikMiniActive
      onPress={konuLinki({ item: konu })}
      sagButon={sagButon}
    />
  );
}
