/*
 * Puts the sign-in form under a page header. The title depends on whether somebody is already
 * signed in, and the account tab asks for a header without a way back.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useUyeDurum } from '../../../state/useUyeBilgileri';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { GirisYapForm } from './GirisYapForm';

/** Signs a visitor in, or adds another account to a member's. */
export function GirisYap({ fromHesapTab = false }: { fromHesapTab?: boolean }) {
  const { girisHesapEkle, girisYap } = useCeviri('okurlar');
  const uyeMi = useUyeDurum();
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={uyeMi ? girisHesapEkle : girisYap} geriYok={fromHesapTab} />
      <GirisYapForm />
    </Kap>
  );
}
