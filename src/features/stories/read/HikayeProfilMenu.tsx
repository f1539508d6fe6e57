/*
 * Opens the report menu for a story as a whole, as no chapter id is handed on to `SikayetMenusu`.
 */
import { useCeviri } from '../../../lang/useCeviri';
import type { Hikaye } from '../../../records/hikaye';
import { SikayetMenusu } from './SikayetMenusu';

export function HikayeProfilMenu({ item }: { item: Pick<Partial<Hikaye>, 'id'> }) {
  const { hikayeyiSikayetEt } = useCeviri('ortak');
  return <SikayetMenusu baslik={hikayeyiSikayetEt} hikayeId={item.id} />;
}
