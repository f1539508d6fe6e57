/*
 * Builds one pressable row out of optional parts: a picture or icon on the left, a column of texts
 * in the middle, and extras on the right. The row component joins the action with the closing of
 * the sheet and picks the background classes, then hands its whole props object to the two column
 * helpers, which read what they need from it. Nothing here holds state, so the look of a row
 * follows from its props alone.
 */
import type { ReactNode } from 'react';
import { addEkOnPress } from '../addEkOnPress';
import type { BasmaEylemi } from '../basmaEylemi';
import { Dugme } from '../Dugme';
import type { IkonTuru, RenkAdi } from '../icon/ikonProps';
import { Kap } from '../Kap';
import { Label, type LabelProps } from '../page/Label';
import { YazarResmi } from '../picture/YazarResmi';
import { Yazi } from '../Yazi';

export type AcilirMenuItemProps = {
  title?: ReactNode;
  onPress?: BasmaEylemi;
  /** Closes the sheet before the action runs. */
  setHiddenVisible?: () => void;
  /**
   * Passed on to addEkOnPress, so it matters only when both onPress and setHiddenVisible are
   * given.
   */
  addTimeOut?: boolean;
  bilgi?: string;
  bilgiTekSatir?: boolean;
  isBilgiFb?: boolean;
  BilgiIkon?: IkonTuru;
  bilgiFontSize?: number;
  resim?: string;
  IkonR?: IkonTuru;
  ikonCevir?: number;
  ikonFontSize?: number;
  label?: LabelProps;
  metin?: string;
  metinFontSize?: number;
  sagBilgi?: ReactNode;
  SagIkon?: IkonTuru;
  sagIkonFontSize?: number;
  ikonSagColor?: RenkAdi;
  /**
   * Makes the right icon a press target of its own, apart from the row's onPress; it is not joined
   * with setHiddenVisible.
   */
  onPressSag?: () => void;
  nokta?: boolean;
  sayi?: number;
  kirmizi?: boolean;
  active?: boolean;
  disabled?: boolean;
  inGriBase?: boolean;
  className?: string;
};

/**
 * Stacks the title, bilgi, label and metin. The double negation turns an empty string into false,
 * so an empty text leaves out its whole block. BilgiIkon sits inside the bilgi block and so never
 * appears without that text.
 */
function OrtaSutun(p: AcilirMenuItemProps) {
  const { bilgi, bilgiFontSize = 14, BilgiIkon, label, metin } = p;
  return (
    <Kap className="flex-1 gap-1">
      <Yazi fm activeKirmizi={p.kirmizi}>
        {p.title}
      </Yazi>
      {!!bilgi && (
        <Kap className="flex-row">
          {BilgiIkon && (
            <Kap className="mr-1">
              <BilgiIkon fontSize={14} fontSizeForHeight={bilgiFontSize} silik />
            </Kap>
          )}
          <Yazi
            color="silik"
            fontSize={bilgiFontSize}
            tekSatir={p.bilgiTekSatir}
            fb={p.isBilgiFb}
            className="shrink-1"
          >
            {bilgi}
          </Yazi>
        </Kap>
      )}
      {!!label?.children && <Label {...label} />}
      {!!metin && (
        <Kap className="border-l-2 border-gri pl-1">
          <Yazi silik fontSize={p.metinFontSize ?? 13}>
            {metin}
          </Yazi>
        </Kap>
      )}
    </Kap>
  );
}

/**
 * These parts are not alternatives: text, icon, dot and count can stand side by side in this
 * order. The dividing line needs both SagIkon and onPressSag, as it sets off a second press
 * target; an icon without a handler is drawn with noPress.
 */
function SagTaraf(p: AcilirMenuItemProps) {
  // A missing count becomes 0, and the badge needs more than 0: 3 is shown as 3, while 0 draws
  // nothing.
  const { SagIkon, onPressSag, sayi = 0 } = p;
  return (
    <>
      {!!p.sagBilgi && (
        <Kap className="flex-row">
          <Yazi silik fontSize={14}>
            {p.sagBilgi}
          </Yazi>
        </Kap>
      )}
      {SagIkon && onPressSag && (
        <Kap>
          <Kap className="border-l border-cizgi h-5 ml-2 w-px" />
        </Kap>
      )}
      {SagIkon && (
        <Dugme
          className="w-10 mr-eksi-3 flex-center"
          onPress={onPressSag}
          noPress={!onPressSag}
          hitSlop={10}
        >
          <SagIkon color={p.ikonSagColor ?? 'silik'} fontSize={p.sagIkonFontSize ?? 16} />
        </Dugme>
      )}
      {p.nokta && (
        <Kap className="w-6 mr-eksi-4 flex-center">
          <Kap className="bg-kirmizi wh-2 rounded-full" />
        </Kap>
      )}
      {sayi > 0 && (
        <Kap className="pl-4 mr-eksi-2 flex-center">
          <Kap className="bg-kirmizi ph-1_5 pv-0_5 rounded-full min-w-5 items-center">
            <Yazi fb fontSize={12} color="beyaz-gunduz">
              {sayi}
            </Yazi>
          </Kap>
        </Kap>
      )}
    </>
  );
}

/** A row of a sheet. */
export function AcilirMenuItem(p: AcilirMenuItemProps) {
  const { title, onPress, setHiddenVisible, resim, IkonR, active, inGriBase } = p;
  // Without onPress this stays undefined even if setHiddenVisible is given, so the row takes no
  // press and cannot close the sheet. Without setHiddenVisible the action is used as it is.
  const basma =
    onPress && setHiddenVisible ? addEkOnPress(onPress, setHiddenVisible, p.addTimeOut) : onPress;
  // inGriBase leaves out the transition and the hover and pressed colours, but an active row still
  // gets bg-gri. The false and undefined entries must be filtered out before the join, or they
  // would end up as words in the class string.
  const classlar = [
    'flex-row min-h-11 gap-2 w-full rounded-2 overflow-hidden',
    !inGriBase && 'transition-background-color transition-0_2s active:bg-button-selected',
    'items-center w-full pv-2 ph-4',
    active ? 'bg-gri' : !inGriBase && 'hover:bg-button-hover',
    p.className,
  ];
  return (
    <Dugme
      className={classlar.filter(Boolean).join(' ')}
      onPress={basma}
      noPress={!basma}
      disabled={p.disabled}
    >
      {(!!resim || IkonR) && (
        <Kap className="w-10 ml-eksi-3 h-7 flex-center">
          {resim ? (
            <YazarResmi r={resim} w={32} alt={typeof title === 'string' ? title : undefined} />
          ) : (
            IkonR && (
              <IkonR
                fontSize={p.ikonFontSize ?? 20}
                activeKirmizi={p.kirmizi}
                cevir={p.ikonCevir}
              />
            )
          )}
        </Kap>
      )}
      <OrtaSutun {...p} />
      <SagTaraf {...p} />
    </Dugme>
  );
}
export { AcilirMenuItem as AcilirMenuItem_Eski };
