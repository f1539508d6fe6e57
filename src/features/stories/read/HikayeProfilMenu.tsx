import type { Hikaye } from '../../../api/kayit/hikaye';
import { useCeviri } from '../../../lang/useCeviri';
import { SikayetMenusu } from './SikayetMenusu';

export function HikayeProfilMenu({ item }: { item: Pick<Partial<Hikaye>, 'id'> }) {
  const { hikayeyiSikayetEt } = useCeviri('ortak');
  return <SikayetMenusu baslik={hikayeyiSikayetEt} hikayeId={item.id} />;
}
