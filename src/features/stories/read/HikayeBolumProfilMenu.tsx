/*
 * Passes a chapter's id and its story's id to `SikayetMenusu`, under a title for reporting the
 * chapter.
 */
import { useCeviri } from '../../../lang/useCeviri';
import type { HikayeBolum } from '../../../records/hikaye';
import { SikayetMenusu } from './SikayetMenusu';

type Props = { item: Pick<Partial<HikayeBolum>, 'id' | 'hikayeId'> };

export function HikayeBolumProfilMenu({ item }: Props) {
  const { bolumuSikayetEt } = useCeviri('ortak');
  return <SikayetMenusu baslik={bolumuSikayetEt} hikayeId={item.hikayeId} bolumId={item.id} />;
}
