import { useEkMetin } from '../../../lang/useEkMetin';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Scroll } from '../../../ui/Scroll';
import { UyeAyarlar } from '../UyeAyarlar';

/** Who may write to the member. */
export const MesajAyarlari = () => (
  <Kap className="flex-1 bg-ana">
    <UstMenu baslik={useEkMetin()('mesajAyarlari')} />
    <Scroll className="flex-1" contentClassName="pb-20">
      <UyeAyarlar url="mesajAyarlari" apiKey="mesaj" />
    </Scroll>
  </Kap>
);
