import { Kap } from '../../../ui/Kap';
import { CokluHesapMenuIcerik } from '../accounts/CokluHesapMenuIcerik';

/** The member's linked accounts, to be unlinked. */
export const BagliHesaplar = () => (
  <Kap className="flex-1">
    <CokluHesapMenuIcerik duzenlemeModu />
  </Kap>
);
