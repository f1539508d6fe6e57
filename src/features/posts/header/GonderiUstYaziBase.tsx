/*
 * Draws a row of two columns, an icon and up to two texts. The icon column is as wide as the
 * profile picture and the gap matches the header's, so the texts start where the author's name
 * does.
 */
import { memo, type ReactNode } from 'react';
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { replaceDotForClassName } from '../../../ui/icon/ikonProps';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { YaziLink } from '../../../ui/YaziLink';
import type { GonderiStyle } from '../gonderiStyleBul';

type Props = {
  styles: GonderiStyle;
  ikon?: ReactNode;
  onPress?: BasmaEylemi;
  baslik?: string;
  yanYazi?: string;
};

function GonderiUstYaziBaseHam({ styles, ikon, onPress, baslik, yanYazi }: Props) {
  const { profilResim, yanBosluk } = styles;
  const fontSize = styles.fontSize.ustYazi;
  // Beside a title, `yanYazi` keeps to one line and does not shrink, so a long title is cut first.
  // Alone it may run over several lines. Empty strings draw nothing.
  return (
    <Kap className={`flex-row gap-3 pl-${yanBosluk} pr-12 mb-1`}>
      <Kap className={`w-${replaceDotForClassName(profilResim, true)} items-end justify-center`}>
        {ikon}
      </Kap>
      <Kap className="flex-1 flex-row">
        {!!baslik && (
          <YaziLink fb silik tekSatir fontSize={fontSize} className="shrink-1" onPress={onPress}>
            {baslik}
          </YaziLink>
        )}
        {!!yanYazi && (
          <Yazi
            silik
            tekSatir={!!baslik}
            fontSize={fontSize}
            className={baslik ? 'shrink-0 max-w-yuzde-70' : 'shrink-1'}
          >
            {yanYazi}
          </Yazi>
        )}
      </Kap>
    </Kap>
  );
}

/** A line above a post's header, in line with its texts. */
export const GonderiUstYaziBase = memo(GonderiUstYaziBaseHam);
