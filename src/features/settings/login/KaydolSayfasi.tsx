/*
 * The sign-up screen: a page header with KaydolForm below it.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { KaydolForm } from './KaydolForm';

export const KaydolSayfasi = () => (
  <Kap className="flex-1 bg-ana">
    <UstMenu baslik={useCeviri('ortak').kaydol} />
    <KaydolForm />
  </Kap>
);
