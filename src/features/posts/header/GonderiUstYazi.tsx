/*
 * Shows the line that `ustYaziBul` finds for a post, or nothing. `GonderiUstYaziHam` settles
 * whether there is a line, and `UstYaziSatiri` turns its `hedef` into a link. Because they are
 * separate components, the link hooks run only for posts that have a line.
 */
import { memo } from 'react';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { useLinkKonu } from '../../../links/useLinkKonu';
import { useLinkOkurTakipler } from '../../../links/useLinkOkurTakipler';
import { useLinkOkurV2Dynamic } from '../../../links/useLinkOkurV2Dynamic';
import type { Gonderi } from '../../../records/gonderi';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { GonderiUstYaziBase } from './GonderiUstYaziBase';
import { type UstYazi, ustYaziBul } from './ustYaziBul';

type Props = { styles: GonderiStyle; gonderi: Gonderi; uxYer?: string; uxTuru: UxTuru };

function UstYaziSatiri({
  satir: { Ikon, hedef, baslik, yanYazi },
  gonderi,
  styles,
}: Pick<Props, 'gonderi' | 'styles'> & { satir: UstYazi }) {
  const link = useLinkDynamic();
  const konuLinki = useLinkKonu();
  const takipcilerLinki = useLinkOkurTakipler();
  const okurLinki = useLinkOkurV2Dynamic();
  const { konu, uye, ustYaziUye } = gonderi;
  // Functions rather than finished links, so just the chosen one is built, and only on a press. A
  // new `hedef` in `UstYazi` needs an entry here.
  const hedefler = {
    konu: () => konuLinki({ item: konu }),
    takipciler: () => takipcilerLinki({ okur: uye, turu: 'takipcileri' }),
    neOkusam: () => link('kesfet/[liste]', { liste: 'ne-okusam' }),
    // `ustYaziBul` returns `okur` only when `ustYaziUye` is set, so the `{}` is there for the
    // type.
    okur: () => okurLinki(ustYaziUye ?? {}),
  };
  return (
    <GonderiUstYaziBase
      styles={styles}
      ikon={Ikon && <Ikon silik fontSize={15} fontSizeForHeight={styles.fontSize.ustYazi} />}
      onPress={hedef && (() => hedefler[hedef]().onPress())}
      baslik={baslik}
      yanYazi={yanYazi}
    />
  );
}

function GonderiUstYaziHam({ gonderi, styles, uxYer, uxTuru }: Props) {
  const satir = uxTuru === 'gonderiDetay' ? undefined : ustYaziBul(gonderi, uxYer);
  return satir ? <UstYaziSatiri satir={satir} gonderi={gonderi} styles={styles} /> : null;
}

/** Why a post stands in this list. */
export const GonderiUstYazi = memo(GonderiUstYaziHam);
