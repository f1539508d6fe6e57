import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Scroll } from '../../../ui/Scroll';
import { useDilReklamlar } from '../useDilReklamlar';
import { ReklamlarHakkinda } from './ReklamlarHakkinda';

/** The page about ads. */
export const ReklamlarHakkindaNative = () => (
  <Kap className="flex-1 bg-ana">
    <UstMenu baslik={useDilReklamlar().reklamlarHakkinda} />
    <Scroll className="flex-1 bg-ana" contentClassName="pb-safe">
      <ReklamlarHakkinda />
    </Scroll>
  </Kap>
);
