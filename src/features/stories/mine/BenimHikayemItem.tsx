/*
 * Draws one story of the writer's list, with cover, title, labels, counts and buttons. The cover
 * and the title share one link. yenile and onSilindi are not called here: they pass through to
 * HikayemButon and its menu.
 */
import { memo } from 'react';
import { useLinkHikayem } from '../../../links/useLinkHikayem';
import { HikayeResim } from '../../../media/HikayeResim';
import type { HikayemItem } from '../../../records/hikaye';
import { Kap } from '../../../ui/Kap';
import { YaziLink } from '../../../ui/YaziLink';
import { HikayeItemRed } from '../cards/HikayeItemRed';
import { BenimHikayemLabel } from './BenimHikayemLabel';
import { BenimHikayemSayilar } from './BenimHikayemSayilar';
import { BenimHikayemStats } from './BenimHikayemStats';
import type { GosterilenYer } from './HikayemBolumButon';
import { HikayemButon } from './HikayemButon';
import type { HikayemIslemProps } from './HikayemMenu';
import { SonGuncelleme } from './SonGuncelleme';

type Props = HikayemIslemProps & { item: HikayemItem; gosterilenYer?: GosterilenYer };

/**
 * The row in kartlar.tsx gives only the item. gosterilenYer then falls back to 'hikayemItem', the
 * place where HikayemBolumButon offers a choice of chapters once there are some.
 */
function BenimHikayemItemHam({ item, yenile, onSilindi, gosterilenYer = 'hikayemItem' }: Props) {
  const yonet = useLinkHikayem()({ item });
  // A record marked gizleRender draws nothing. The link hook stands above this return because
  // React needs the same hooks in the same order at every render, also when the mark changes.
  if (item.gizleRender) return null;
  return (
    <Kap className="flex-row gap-4 p-4 border-b border-cizgi-thin">
      <HikayeResim item={item} width={60} onPress={yonet} />
      <Kap className="flex-1 gap-2">
        <YaziLink fb fontSize={18} onPress={yonet}>
          {item.baslik}
        </YaziLink>
        <HikayeItemRed item={item} />
        <BenimHikayemLabel item={item} />
        <BenimHikayemSayilar item={item} />
        <SonGuncelleme tarihSaat={item.tarihsaat_d} />
        <BenimHikayemStats item={item} />
        <HikayemButon
          item={item}
          yenile={yenile}
          onSilindi={onSilindi}
          gosterilenYer={gosterilenYer}
        />
      </Kap>
    </Kap>
  );
}

/** A story in its writer's list. */
export const BenimHikayemItem = memo(BenimHikayemItemHam);
