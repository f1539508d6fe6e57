/*
 * Draws a blue note: an icon in a square, then a column with the title, the main text, a fainter
 * text and a confirming button. The main text comes as children and its line is drawn in any case;
 * the other parts appear only when their prop is given. The cross lies over the corner, outside
 * the row.
 */
import type { ReactNode } from 'react';
import { useCeviri } from '../../lang/useCeviri';
import { Buton } from '../button/Buton';
import { Dugme } from '../Dugme';
import { IkonBilgiC, IkonMtCarpi } from '../icon/ikonlar';
import type { IkonTuru } from '../icon/ikonProps';
import { Kap } from '../Kap';
import { Yazi } from '../Yazi';

type Props = {
  children?: ReactNode;
  baslik?: string;
  bilgi?: string;
  Ikon?: IkonTuru;
  onTamam?: () => void;
  /**
   * Has no effect without onTamam, as the button depends on the action. An empty string gives the
   * translated default.
   */
  tamamYazisi?: string;
  /**
   * Also adds pr-6 to the text column, because the cross is placed absolutely and takes no room of
   * its own.
   */
  onKapat?: () => void;
  /**
   * Steps paddings, icon and fonts down together: the icon goes from 22 to 16, the main text from
   * 14 to 13.
   */
  small?: boolean;
  className?: string;
};

/** A blue note with an icon. */
export function BilgiKutusuV2({
  children,
  baslik,
  bilgi,
  Ikon = IkonBilgiC,
  onTamam,
  tamamYazisi,
  onKapat,
  small = false,
  className = '',
}: Props) {
  const { tamam, kapat } = useCeviri('ortak');
  return (
    <Kap
      className={`bg-mavi-silik ${small ? 'ph-3 pv-3' : 'ph-4 pv-4'} w-full overflow-hidden ${className}`}
    >
      <Kap className="flex-row">
        <Kap className={`bg-mavi rounded-2 flex-center ${small ? 'wh-6 mr-3' : 'wh-10 mr-4'}`}>
          <Ikon fontSize={small ? 16 : 22} color="beyaz" />
        </Kap>
        <Kap className={`flex-1 gap-2${onKapat ? ' pr-6' : ''}`}>
          {!!baslik && (
            <Yazi fb fontSize={small ? 16 : 17}>
              {baslik}
            </Yazi>
          )}
          <Yazi fontSize={small ? 13 : 14}>{children}</Yazi>
          {!!bilgi && (
            <Yazi silik fontSize={small ? 11 : 12}>
              {bilgi}
            </Yazi>
          )}
          {onTamam && (
            <Kap className="w-full mt-1 mb-eksi-2 flex-row justify-end items-center">
              <Buton variant="text" size={small ? 'small' : 'normal'} onPress={onTamam}>
                {tamamYazisi || tamam}
              </Buton>
            </Kap>
          )}
        </Kap>
      </Kap>
      {onKapat && (
        <Dugme
          className="absolute active:bg-button-selected rounded-full hover:bg-button-hover top-2 wh-8 flex-center right-4"
          onPress={onKapat}
          accessTitle={kapat}
          hitSlop={6}
        >
          <IkonMtCarpi />
        </Dugme>
      )}
    </Kap>
  );
}
/**
 * A second name for the same component.
 */
export { BilgiKutusuV2 as BilgiKutusuV2_Eski };
