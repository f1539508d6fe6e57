/*
 * Places the like, share, comment, save and menu buttons of a video in its lower right corner.
 * What several buttons need is worked out once and spread into them. The comment button is the
 * trigger of a sheet, so it draws only its icon and count and leaves the opening to the sheet
 * around it.
 */
import { memo } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import { useOkurDisableMi } from '../../../state/useOkurDisableMi';
import { IkonMtYorumBos } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import type { GonderiIslemRef } from '../card/GonderiIslemRef';
import { altButonEtiketi } from '../footer/altButonProps';
import { BegeniButon } from '../footer/BegeniButon';
import { GonderiAltButonDikeySade } from '../footer/GonderiAltButonDikeySade';
import { GonderiAltButonKaydet } from '../footer/GonderiAltButonKaydet';
import { GonderiAltButonPaylas } from '../footer/GonderiAltButonPaylas';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { GonderiMenuBase } from '../menu/GonderiMenuBase';
import { GonderiYorumlarModal } from './GonderiYorumlarModal';
import { useDikeyYukseklik } from './useDikeyYukseklik';

type Props = {
  gonderi: Gonderi;
  uxTuru: UxTuru;
  gonderiIslemRef: GonderiIslemRef;
  styles: GonderiStyle;
};

function GonderiAltButonlarDikeyHam({ gonderi, uxTuru, gonderiIslemRef, styles }: Props) {
  const { yorumYapLabel, sayiEtiketi } = useCeviri('ortak');
  const yazarDisable = useOkurDisableMi(gonderi.uye);
  // A phone on its side has no room for a column.
  const alcakMi = useDikeyYukseklik() < 400;
  const { id, buton, silinme, yorumSayisi } = gonderi;
  // Without an id or the post's button data there is nothing to act on. The hooks stand above this
  // line so that their order stays the same.
  if (!id || !buton) return null;
  // This locks all buttons that take it, while comments have a further lock of their own. With
  // silinme 0, a writer who isn't disabled and yorumDisable 1, liking stays possible and only the
  // comment button is marked disabled.
  const butonDisable = !!nu(silinme) || yazarDisable;
  const ortak = { gonderi, butonDisable, uxTuru, styles };
  // Used twice, for the visible button and for the accessible name of the sheet's trigger, so both
  // come from the same count.
  const yorumButonu = {
    IkonR: IkonMtYorumBos,
    ikonFontSize: styles.altIkonlar.yorum,
    title: yorumYapLabel,
    sayi: nu(yorumSayisi),
    disabled: !!nu(buton.yorumDisable) || butonDisable,
    styles,
    uxTuru,
  };
  // In the big layout the column is 15 wide and moved 15 to the right, which puts it beside the
  // video; otherwise it lies over it. A height of 390 gives the row instead, 400 the column.
  const sutun = `w-15 ${styles.isDikeyAndBuyuk ? 'right-eksi-15 bottom-10' : 'right bottom-5'}`;
  return (
    <Kap
      className={`absolute rounded-tl-4 ${alcakMi ? 'flex-row items-start right bottom' : sutun}`}
    >
      <BegeniButon
        gonderi={gonderi}
        butonDisable={butonDisable}
        gonderiIslemRef={gonderiIslemRef}
        gonderiStyle={styles}
        uxTuru={uxTuru}
      />
      <GonderiAltButonPaylas {...ortak} gonderiIslemRef={gonderiIslemRef} />
      <GonderiYorumlarModal
        gonderi={gonderi}
        accessTitle={altButonEtiketi(yorumButonu, sayiEtiketi)}
      >
        <GonderiAltButonDikeySade {...yorumButonu} />
      </GonderiYorumlarModal>
      {!!nu(buton.kaydetDurum) && <GonderiAltButonKaydet {...ortak} />}
      <GonderiMenuBase
        gonderi={gonderi}
        uxTuru={uxTuru}
        isAbsolute
        styles={styles}
        resimGenislik={0}
      />
    </Kap>
  );
}

/** The buttons of a full-screen post, one above the other. */
export const GonderiAltButonlarDikey = memo(GonderiAltButonlarDikeyHam);
