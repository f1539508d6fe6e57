import { ButonYukleniyor } from '../../ui/button/ButonYukleniyor';
import { Kap } from '../../ui/Kap';
import { YaziYukleniyor } from '../../ui/page/YaziYukleniyor';

/** In the place of a reader's row while it loads. */
export const OkurListLoading = () => (
  <Kap className="flex-row ph-4 pv-2 gap-3 items-center">
    <Kap className="wh-15 rounded-full bg-gri" />
    <Kap>
      <YaziYukleniyor className="w-20" />
      <YaziYukleniyor className="w-30" fontSize={14} />
    </Kap>
  </Kap>
);

/** In the place of a reader's card. */
export const OkurListDikeyLoading = () => (
  <Kap className="w-35 mr-2 rounded-4 bg-button-hover pb-3 items-center pt-3 gap-1">
    <Kap className="wh-25 rounded-full bg-gri" />
    <YaziYukleniyor fontSize={13} className="w-20" />
    <YaziYukleniyor fontSize={12} className="w-16" />
    <ButonYukleniyor size="small" className="w-12" />
  </Kap>
);
