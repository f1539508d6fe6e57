/*
 * Gives the same form the texts and paths that undo a suspension or a deletion, and puts the
 * explanation ahead of the password.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { HesapIslemFormu, type HesapIslemProps } from './HesapIslemFormu';

/** Lifts a suspension, or undoes a deletion. */
export function OkurAskiyiGeriAl(props: HesapIslemProps) {
  const { okurAskiyiGeriAl: m } = useCeviri('ortak');
  return (
    <HesapIslemFormu
      {...props}
      metinler={m}
      aski={[m.yayinaAl, 'aktifEt']}
      silme={[m.silinmeyiGeriAl, 'silGeriAl']}
      aciklamaOnde
    />
  );
}
