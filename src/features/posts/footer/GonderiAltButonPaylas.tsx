/*
 * Draws the repost button together with the sheet it opens. useTekrarPaylas provides the state,
 * the count and the action; the button shows the first two, while the action goes to the sheet.
 * Title and icon are chosen once and used in both, so the button and the sheet's first row agree
 * on whether a press there shares or takes back.
 */
import { memo, useRef } from 'react';
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import type { Gonderi } from '../../../records/gonderi';
import { IkonMtRtBos, IkonMtRtDolu } from '../../../ui/icon/ikonlar';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import type { AcilirMenuIslemleri } from '../../../ui/sheet/acilirMenuProps';
import type { GonderiIslemRef } from '../card/GonderiIslemRef';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { GonderiAltButonDikeySade } from './GonderiAltButonDikeySade';
import { GonderiAltButonSade } from './GonderiAltButonSade';
import { GonderiPaylasMenusu } from './GonderiPaylasMenusu';
import { useGonderiIslemi } from './useGonderiIslemi';
import { useTekrarPaylas } from './useTekrarPaylas';

type Props = {
  gonderi: Gonderi;
  butonDisable: boolean;
  uxTuru: UxTuru;
  styles: GonderiStyle;
  gonderiIslemRef: GonderiIslemRef;
};

function PaylasButonu({ gonderi, uxTuru, styles, gonderiIslemRef }: Props) {
  const m = useCeviri('ortak');
  const menuRef = useRef<AcilirMenuIslemleri>(null);
  const { paylasildi, sayi, tekrarPaylas } = useTekrarPaylas(gonderi);
  const menuyuAc = () => menuRef.current?.setVisible();
  // Other holders of the ref reach the same sheet: tekrarPaylas registered here opens the menu and
  // does not repost by itself.
  useGonderiIslemi(gonderiIslemRef, { tekrarPaylas: menuyuAc });
  const title = paylasildi ? m.paylasimiGeriAl : m.tekrarPaylas;
  const IkonR = paylasildi ? IkonMtRtDolu : IkonMtRtBos;
  const Buton = uxTuru === 'dikey' ? GonderiAltButonDikeySade : GonderiAltButonSade;
  return (
    <>
      <Buton
        IkonR={IkonR}
        ikonFontSize={styles.altIkonlar.paylasSize}
        title={title}
        sayi={sayi}
        active={paylasildi}
        onPress={menuyuAc}
        styles={styles}
        uxTuru={uxTuru}
      />
      <AcilirMenu
        islemRef={menuRef}
        icerik={({ setHiddenVisible }) => (
          <GonderiPaylasMenusu
            gonderi={gonderi}
            title={title}
            IkonR={IkonR}
            tekrarPaylas={tekrarPaylas}
            setHiddenVisible={setHiddenVisible}
          />
        )}
      />
    </>
  );
}

/**
 * A disabled repost button is left out, not greyed, which is why PaylasButonu passes no disabled
 * prop. Leaving it out also keeps the sheet from mounting and the ref action from being
 * registered.
 */
const GonderiAltButonPaylasHam = (p: Props) =>
  nu(p.gonderi.buton?.paylasDisable) || p.butonDisable ? null : <PaylasButonu {...p} />;

/** Opens the sheet to repost or quote a post. */
export const GonderiAltButonPaylas = memo(GonderiAltButonPaylasHam);
