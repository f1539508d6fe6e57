/*
 * Shows the title of a video as the trigger of a sheet that holds the post's text and, below it,
 * the rest of its content. The content is passed as a function, which leaves it to the menu when
 * to build it. The title also serves as the trigger's accessible name, while the sheet has a
 * general heading.
 */
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { Yazi } from '../../../ui/Yazi';
import { GonderiIcerik } from '../body/GonderiIcerik';
import { GonderiIcerikAlt } from '../body/GonderiIcerikAlt';
import type { GonderiStyle } from '../gonderiStyleBul';

type Props = { gonderi: Gonderi; styles: GonderiStyle };

/** The title of a video; a press shows what its writer says about it. */
export function DikeyGonderiBaslik({ gonderi, styles }: Props) {
  const { aciklama } = useCeviri('ortak');
  const adi = gonderi.baslikItem?.adi;
  // A missing title item and an empty name both end here, and then this component offers no way to
  // the text either.
  if (!adi) return null;
  return (
    <AcilirMenu
      className="self-start"
      baslik={aciklama}
      accessTitle={adi}
      icerik={() => (
        <AcilirMenuScroll contentClassName="pt-2">
          <GonderiIcerik
            veri={gonderi}
            style={styles}
            metinVariant="force-az-kisalt"
            uxTuru="dikey"
          />
          <GonderiIcerikAlt
            veri={gonderi}
            styles={styles}
            uxTuru="dikey"
            isOnEkran
            isOnEkranaYakin
          />
        </AcilirMenuScroll>
      )}
    >
      <Yazi fb fontSize={styles.fontSize.bodyBaslik} color="beyaz-gunduz">
        {adi}
      </Yazi>
    </AcilirMenu>
  );
}
