/*
 * Draws one pressable account row: a picture or an add icon on the left, the title with an
 * optional note under it, and an optional icon on the right. It keeps no state, so the look and
 * the press follow wholly from the props. Title, picture and note are named in the parameters, and
 * the rest is read through p.
 */
import type { BasmaEylemi } from '../../../ui/basmaEylemi';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtEkle } from '../../../ui/icon/ikonlar';
import type { IkonTuru, RenkAdi } from '../../../ui/icon/ikonProps';
import { Kap } from '../../../ui/Kap';
import { OkurResmi } from '../../../ui/picture/OkurResmi';
import { Yazi } from '../../../ui/Yazi';

type Props = {
  title?: string;
  /** Without one the row adds an account. */
  resim?: string;
  /**
   * Decides the left side by itself: when set, the add icon is drawn and resim is not read.
   */
  ekleMi?: boolean;
  /**
   * An empty text counts as none, so no dot is left standing alone.
   */
  bilgi?: string;
  /**
   * Taken out under its capital name because JSX reads a lower-case tag as a built-in element.
   */
  SagIkon?: IkonTuru;
  sagIkonColor?: RenkAdi;
  /**
   * Swaps the hover and active colours for one fixed background.
   */
  secili?: boolean;
  disabled: boolean;
  /**
   * Without a handler the row is drawn with noPress set.
   */
  onPress?: BasmaEylemi;
};

/** One account of the sheet. */
export const HesapSatiri = ({ title, resim, ekleMi, bilgi, SagIkon, disabled, ...p }: Props) => (
  <Dugme
    className={`flex-row items-center gap-3 ph-4 pv-2 ${p.secili ? 'bg-gri' : 'hover:bg-button-hover active:bg-button-selected'}${disabled ? ' opacity-75' : ''}`}
    onPress={p.onPress}
    noPress={!p.onPress}
    disabled={disabled}
  >
    <Kap className="wh-10 flex-center">
      {ekleMi ? <IkonMtEkle fontSize={28} /> : <OkurResmi r={resim} w={40} alt={title} />}
    </Kap>
    <Kap className="flex-1">
      <Yazi fb tekSatir fontSize={14}>
        {title}
      </Yazi>
      {!!bilgi && (
        <Kap className="flex-row items-center gap-1">
          <Kap className="wh-1_5 bg-kirmizi rounded-full" />
          <Yazi silik tekSatir fontSize={12} className="shrink-1">
            {bilgi}
          </Yazi>
        </Kap>
      )}
    </Kap>
    {SagIkon && (
      <Kap className="wh-8 flex-center">
        <SagIkon fontSize={20} color={p.sagIkonColor} />
      </Kap>
    )}
  </Dugme>
);
