/*
 * Lays out the row of buttons under a post. It works out once whether the post may be acted on and
 * hands the result to each button, along with the record, the styles and the layout. Like, repost
 * and comment stand at the start; statistics and save are pushed to the far end. The ref goes only
 * to the like and repost buttons.
 */
import { memo } from 'react';
import { nu } from '../../../base/nu';
import type { Gonderi } from '../../../records/gonderi';
import { useOkurDisableMi } from '../../../state/useOkurDisableMi';
import { useDarMi } from '../../../style/useWindowSizes';
import { Kap } from '../../../ui/Kap';
import type { GonderiIslemRef } from '../card/GonderiIslemRef';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { BegeniButon } from './BegeniButon';
import { GonderiAltButonIstatistikler } from './GonderiAltButonIstatistikler';
import { GonderiAltButonKaydet } from './GonderiAltButonKaydet';
import { GonderiAltButonPaylas } from './GonderiAltButonPaylas';
import { GonderiAltButonYorum } from './GonderiAltButonYorum';

type Props = {
  styles: GonderiStyle;
  uxTuru: UxTuru;
  gonderi: Gonderi;
  gonderiIslemRef: GonderiIslemRef;
};

function GonderiAltButonlarHam({ styles, uxTuru, gonderi, gonderiIslemRef }: Props) {
  const darMi = useDarMi();
  const yazarDisable = useOkurDisableMi(gonderi.uye);
  // This return has to stay below the hooks above it, since React needs the same hooks in the same
  // order at each render.
  if (!gonderi.buton || !gonderi.id) return null;
  // Either reason is enough: a deletion mark on the post, or an author for whom useOkurDisableMi
  // reports true. The repost button disappears on it, while the others receive it as a prop.
  const butonDisable = !!nu(gonderi.silinme) || yazarDisable;
  const ortak = { gonderi, butonDisable, uxTuru, styles };
  // The buttons give up their spacing before the row breaks in two; with large texts that is not enough.
  const kirilma = darMi ? 'flex-wrap ' : '';
  return (
    <Kap className={`${styles.butonBaseClassName}${kirilma}flex-row items-center ph-2`}>
      <BegeniButon
        gonderi={gonderi}
        butonDisable={butonDisable}
        gonderiIslemRef={gonderiIslemRef}
        gonderiStyle={styles}
        uxTuru={uxTuru}
      />
      <GonderiAltButonPaylas {...ortak} gonderiIslemRef={gonderiIslemRef} />
      <GonderiAltButonYorum {...ortak} />
      <Kap className="flex-row shrink-1 ml-auto">
        <GonderiAltButonIstatistikler {...ortak} />
        {!!nu(gonderi.buton.kaydetDurum) && <GonderiAltButonKaydet {...ortak} />}
      </Kap>
    </Kap>
  );
}

/** The buttons under a post. */
export const GonderiAltButonlar = memo(GonderiAltButonlarHam);
