/*
 * Gives the shared account form the texts and service paths for suspending and deleting; the form
 * picks one of the two by `silinme`.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { HesapIslemFormu, type HesapIslemProps } from './HesapIslemFormu';

/** Suspends an account, or deletes it. */
export function HesapAskiyaAl(props: HesapIslemProps) {
  const { okurAskiyaAl: m } = useCeviri('ortak');
  return (
    <HesapIslemFormu
      {...props}
      metinler={m}
      aski={[m.askiyaAl, 'askiyaAl']}
      silme={[m.hesabiSil, 'sil']}
    />
  );
}
