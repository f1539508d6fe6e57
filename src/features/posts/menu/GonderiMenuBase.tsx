/*
 * Draws the three-dot button of a post and the sheet that it opens. The layout given by uxTuru
 * picks the trigger: 'dikey' uses the vertical footer button, every other value a plain icon in a
 * padded box. The sheet's content gets the held menu together with its setter, so what it stores
 * comes back to it through this component.
 */
import { memo, useState } from 'react';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Gonderi } from '../../../records/gonderi';
import { IkonMtNoktalarYatay } from '../../../ui/icon/ikonlar';
import { replaceDotForClassName } from '../../../ui/icon/ikonProps';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { GonderiAltButonDikeySade } from '../footer/GonderiAltButonDikeySade';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { GonderiMenuAcik, type TutulanMenu } from './GonderiMenuAcik';

type Props = {
  gonderi: Gonderi;
  uxTuru: UxTuru;
  /** Lies over a picture or a video. */
  isAbsolute?: boolean;
  styles: GonderiStyle;
  /** The button is as high as the picture beside it, in points. */
  resimGenislik?: number;
};

function GonderiMenuBaseHam({ gonderi, uxTuru, isAbsolute, styles, resimGenislik }: Props) {
  const ek = useEkMetin();
  // Kept here and not in the sheet's content, so the menu survives when that content unmounts. It
  // is undefined until GonderiMenuAcik sets it.
  const [menu, setMenu] = useState<TutulanMenu>();
  const dikeyMi = uxTuru === 'dikey';
  // Without a resimGenislik, or with 0, no height class is added and the box takes its natural
  // height.
  const yukseklik = resimGenislik ? `h-${replaceDotForClassName(resimGenislik, true)}` : '';
  // Used only outside 'dikey', where className is left empty. The colour choice by isAbsolute
  // likewise applies only to the plain icon.
  const kutu = `ph-4 pt-0_5 rounded-2 hover:opacity-50 active:opacity-65__i ${yukseklik} ${uxTuru === 'gonderiDetay' ? 'flex-center' : ''}`;
  return (
    <AcilirMenu
      accessTitle={ek('gonderiSecenekleri')}
      className={dikeyMi ? '' : kutu}
      icerik={({ setHiddenVisible }) => (
        <GonderiMenuAcik
          gonderi={gonderi}
          menu={menu}
          setMenu={setMenu}
          setHiddenVisible={setHiddenVisible}
        />
      )}
    >
      {dikeyMi ? (
        <GonderiAltButonDikeySade
          IkonR={IkonMtNoktalarYatay}
          ikonFontSize={styles.altIkonlar.menu}
          styles={styles}
          uxTuru={uxTuru}
        />
      ) : (
        <IkonMtNoktalarYatay
          fontSize={styles.altIkonlar.menu}
          color={isAbsolute ? 'beyaz-gunduz' : 'silik'}
        />
      )}
    </AcilirMenu>
  );
}

/** The button of a post's menu. */
export const GonderiMenuBase = memo(GonderiMenuBaseHam);
