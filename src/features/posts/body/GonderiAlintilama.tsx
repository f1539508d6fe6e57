/*
 * Draws the post that another one quotes, or a short notice when there is none to show. The quoted
 * post is drawn by a renderer looked up in the card registry, so this module needs no import of
 * the post component.
 */
import { memo } from 'react';
import { useCeviri } from '../../../lang/useCeviri';
import { kartlar } from '../../../lists/kartlar';
import type { Gonderi } from '../../../records/gonderi';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import type { GonderiStyle } from '../gonderiStyleBul';

type Props = {
  veri: Gonderi;
  styles: GonderiStyle;
  isOnEkran?: boolean;
  isOnEkranaYakin?: boolean;
};

/**
 * The key under which the renderer has to be registered. If it isn't, the box stays empty.
 */
const ALINTI = 'alintilananGonderi';

/**
 * An empty message counts as none and gives the general error text.
 */
function GonderiAlintilamaMesajHam({ mesaj, styles }: { mesaj?: string; styles: GonderiStyle }) {
  const { birHataOlustu } = useCeviri('ortak');
  return (
    <Kap
      className={`flex-center p-3 rounded-${styles.rounded} bg-button-hover mh-${styles.yanBosluk} mb-${styles.ogelerDikeyBosluk}`}
    >
      <Yazi silik textCenter fontSize={12}>
        {mesaj || birHataOlustu}
      </Yazi>
    </Kap>
  );
}

/** Stands in the place of a quoted post that can't be shown. */
export const GonderiAlintilamaMesaj = memo(GonderiAlintilamaMesajHam);

/**
 * Without flags from its parent a quote counts as off the screen.
 */
function GonderiAlintilamaHam({ veri, styles, isOnEkran = false, isOnEkranaYakin = false }: Props) {
  const { gonderi, gonderiMesaj } = veri.alt?.gonderi_alintilamalar ?? {};
  // A message wins even when a post came with it.
  if (gonderiMesaj || !gonderi) {
    return <GonderiAlintilamaMesaj mesaj={gonderiMesaj} styles={styles} />;
  }
  return (
    <Kap className={`ph-${styles.yanBosluk} pb-${styles.ogelerDikeyBosluk}`}>
      {kartlar.satir.get(ALINTI)?.({
        item: gonderi,
        index: 0,
        turu: ALINTI,
        isOnEkran,
        isOnEkranaYakin,
      })}
    </Kap>
  );
}

/** The post that a post quotes. */
export const GonderiAlintilama = memo(GonderiAlintilamaHam);
