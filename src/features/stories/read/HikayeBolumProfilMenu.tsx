import type { HikayeBolum } from '../../../api/kayit/hikaye';
import { useCeviri } from '../../../lang/useCeviri';
import { SikayetMenusu } from './SikayetMenusu';

type Props = { item: Pick<Partial<HikayeBolum>, 'id' | 'hikayeId'> };

export function HikayeBolumProfilMenu({ item }: Props) {
  const { bolumuSikayetEt } = useCeviri('ortak');
  return <SikayetMenusu baslik={bolumuSikayetEt} hikayeId={item.hikayeId} bolumId={item.id} />;
}
