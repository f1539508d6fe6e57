/*
 * Connects the saved state of a post to a button. useGonderiKaydet supplies the state, the
 * matching icon and title, and the press handler; this component only picks the button's shape and
 * passes them on.
 */
import { memo } from 'react';
import type { Gonderi } from '../../../records/gonderi';
import { IkonMtKaydetBos } from '../../../ui/icon/ikonlar';
import type { GonderiStyle, UxTuru } from '../gonderiStyleBul';
import { GonderiAltButonDikeySade } from './GonderiAltButonDikeySade';
import { GonderiAltButonSade } from './GonderiAltButonSade';
import { useGonderiKaydet } from './useGonderiKaydet';

type Props = { gonderi: Gonderi; butonDisable: boolean; uxTuru: UxTuru; styles: GonderiStyle };

function GonderiAltButonKaydetHam({ gonderi, butonDisable, uxTuru, styles }: Props) {
  const { isActive, seciliProps, onPress } = useGonderiKaydet({ gonderi, butonDisable });
  // Both shapes take the same props, so one JSX block serves the two layouts. The name needs its
  // capital: JSX reads a lower-case tag as a built-in element.
  const Buton = uxTuru === 'dikey' ? GonderiAltButonDikeySade : GonderiAltButonSade;
  return (
    <Buton
      IkonR={seciliProps.Ikon ?? IkonMtKaydetBos}
      ikonFontSize={styles.altIkonlar.kaydet}
      title={seciliProps.baslik}
      active={isActive}
      disabled={butonDisable}
      onPress={onPress}
      styles={styles}
      uxTuru={uxTuru}
    />
  );
}

/** The bookmark under a post. */
export const GonderiAltButonKaydet = memo(GonderiAltButonKaydetHam);
