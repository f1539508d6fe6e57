/*
 * Lays out a top bar as a row of left side, middle and right side, with the children under that
 * row. The left side is settled first, since the title pads itself according to whether it has
 * neighbours. The page's modal parameter changes both the back button and the safe area at the
 * top.
 */
import type { ReactNode } from 'react';
import { platformBilgileri } from '../../base/config/platformBilgileri';
import { useCeviri } from '../../lang/useCeviri';
import { useGetParamsV2 } from '../../links/page/useGetParamsV2';
import { useLinkGeriGit } from '../../links/useLinkGeriGit';
import { cizilebilir } from '../cizilebilir';
import { IkonGeri, IkonMtCarpi, IkonSol } from '../icon/ikonlar';
import { Kap } from '../Kap';
import { GuvenliUstMenu } from './GuvenliUstMenu';
import { HeaderButon } from './HeaderButon';
import { UstMenuBaslik, type UstMenuBaslikProps } from './UstMenuBaslik';

export type UstMenuProps = Pick<
  UstMenuBaslikProps,
  | 'baslikMini'
  | 'baslikMiniActive'
  | 'IkonR'
  | 'ikonFontSize'
  | 'ikonTop'
  | 'resimAdresi'
  | 'resimTuru'
  | 'onPress'
  | 'baslikAltIkon'
  | 'premium'
  | 'onay'
  | 'IkonSag'
> & {
  /** A text becomes the title; a view takes its place. */
  baslik?: ReactNode;
  /**
   * Replaces the back button, even when geriYok is set. Null counts as not given and brings the
   * back button back, while false leaves the left side empty.
   */
  solButon?: ReactNode;
  solCarpi?: boolean;
  geriYok?: boolean;
  /**
   * Runs instead of going back, not before it, so the handler has to leave the screen itself. It
   * reaches only the built-in button, not a solButon.
   */
  onPressSol?: () => void;
  sagButon?: ReactNode;
  altCizgi?: boolean;
  overFlowHidden?: boolean;
  transparent?: boolean;
  noSafe?: boolean;
  className?: string;
  children?: ReactNode;
  noH1?: boolean;
  webGeri?: boolean;
  noDefaultSagButon?: boolean;
};

/**
 * Chosen once when the module loads, as the platform cannot change while the app runs.
 */
const GeriIkonu = platformBilgileri.iosP ? IkonSol : IkonGeri;

function GeriButonu({ carpi, onPress }: { carpi: boolean; onPress?: () => void }) {
  const geriGit = useLinkGeriGit();
  const { kapat, geri } = useCeviri('ortak');
  return (
    <HeaderButon
      ikonFontSize={20}
      IkonComponent={carpi ? IkonMtCarpi : GeriIkonu}
      onPress={onPress ?? (() => geriGit())}
      accessTitle={carpi ? kapat : geri}
    />
  );
}

/** The bar that every screen begins with. */
export function UstMenu({
  baslik,
  solButon,
  solCarpi = false,
  geriYok,
  onPressSol,
  sagButon,
  altCizgi,
  overFlowHidden,
  transparent,
  noSafe,
  className,
  children,
  noH1: _noH1,
  webGeri: _webGeri,
  noDefaultSagButon: _noDefaultSagButon,
  ...baslikProps
}: UstMenuProps) {
  // Any truthy value of the parameter makes the screen a modal, whose back button is a cross.
  const modal = !!useGetParamsV2<{ modal?: unknown }>('').modal;
  const sol =
    solButon ?? (geriYok ? null : <GeriButonu carpi={modal || solCarpi} onPress={onPressSol} />);
  const satir = [
    'z-index-menu items-center',
    altCizgi && 'border-b',
    'border-cizgi flex-1 w-full flex-row',
    overFlowHidden && 'overflow-hidden',
  ];
  // A string, even an empty one, goes to the title component. Anything else is drawn as it is, and
  // when there is nothing to draw an empty flex-1 box takes the middle, which keeps the right side
  // at the far end. On iOS a modal drops the safe area whatever noSafe says.
  return (
    <GuvenliUstMenu
      transparent={transparent}
      modal={modal}
      noSafe={(modal && platformBilgileri.iosP) || noSafe}
      className={className}
    >
      <Kap className={satir.filter(Boolean).join(' ')}>
        {sol && (
          <Kap className="justify-start flex-row items-center md-:pl-2 md-:pr-2 left top h-full">
            {sol}
          </Kap>
        )}
        {typeof baslik === 'string' ? (
          <UstMenuBaslik {...baslikProps} baslik={baslik} solVarMi={!!sol} sagVarMi={!!sagButon} />
        ) : (
          (cizilebilir(baslik) ?? <Kap className="flex-1" />)
        )}
        {sagButon && (
          <Kap className="flex-row justify-end items-center h-full pl-4 overflow-hidden">
            {sagButon}
          </Kap>
        )}
      </Kap>
      {children}
    </GuvenliUstMenu>
  );
}
export { UstMenu as UstMenu_Eski };
