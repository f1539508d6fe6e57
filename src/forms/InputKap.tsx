/*
 * Draws the frame around a field from its props and holds no state. Label and box both call the
 * same onPress, so either can focus the field inside. The focus flag, the disabled flag and the
 * kind of message choose the colours, and the last row appears only when there is help text or a
 * counter limit.
 */
import { memo, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Dugme } from '../ui/Dugme';
import type { IkonTuru, RenkAdi } from '../ui/icon/ikonProps';
import { Kap } from '../ui/Kap';
import { Yazi } from '../ui/Yazi';
import { AlanKutusu } from './AlanKutusu';

export type InputKapProps = {
  baslik?: string;
  labelYani?: ReactNode;
  required?: boolean;
  disabled?: boolean;
  focused?: boolean;
  bilgi?: string;
  bilgiTuru?: 'bilgi' | 'hata';
  maxUzunluk?: number;
  valueUzunluk?: number;
  onPress?: () => void;
  Ikon?: IkonTuru;
  ikonFontSize?: number;
  noTekSatir?: boolean;
  /**
   * Takes the button role from the label alone; the box has none in any case.
   */
  noButton?: boolean;
  noBorder?: boolean;
  noBosluk?: boolean;
  className?: string;
  childrenBaseClassName?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * The label answers a press only with an onPress and while not disabled. Disabled also wins over
 * focus for the text colour, though not for the icon's.
 */
function Etiket(p: InputKapProps) {
  const { Ikon } = p;
  const renk: RenkAdi = p.focused ? 'mavi' : 'siyah';
  return (
    <Dugme
      className="flex-row items-center pb-1"
      onPress={p.onPress}
      disabled={p.disabled || !p.onPress}
      noAccess
      noButtonRole={p.noButton}
    >
      {Ikon && (
        <Kap className="w-8">
          <Ikon fontSize={p.ikonFontSize ?? 16} color={renk} />
        </Kap>
      )}
      <Yazi
        fontSize={16}
        tekSatir={!p.noTekSatir}
        color={p.disabled ? 'silik-v2' : renk}
        className="shrink-1"
      >
        {p.baslik}
      </Yazi>
      {p.required && (
        <Yazi fb activeKirmizi>
          {' *'}
        </Yazi>
      )}
      {p.labelYani}
    </Dugme>
  );
}

/**
 * Focus is tested first: an error turns the border red only while the field has focus, whereas its
 * help text is red either way. The disabled look, with its lower opacity, likewise applies only
 * without focus.
 */
function kenarlik({ focused, bilgiTuru, disabled }: InputKapProps) {
  if (focused) return bilgiTuru === 'hata' ? 'border-kirmizi' : 'border-mavi';
  return disabled ? 'border-cizgi-thin opacity-65' : 'border-cizgi';
}

function InputKapHam(p: InputKapProps) {
  // A limit of 0 means no counter. With a limit of 280, a length of 280 stays grey and 281 shows
  // "281/280" in red; nothing here cuts the text.
  const { maxUzunluk = 0, valueUzunluk = 0, className = '', childrenBaseClassName = '' } = p;
  // The owner's classes come last. noBorder drops the border's width, while the colour class from
  // kenarlik stays in the list, and with it the opacity of a disabled field.
  const kutu = [
    'w-full rounded-2 overflow-hidden',
    !p.noBorder && 'border-1',
    kenarlik(p),
    !p.noBosluk && 'ph-4 pv-2',
    childrenBaseClassName,
  ];
  return (
    <Kap className={`w-full ${className}`} style2={p.style}>
      {!!p.baslik && <Etiket {...p} />}
      <AlanKutusu
        className={kutu.filter(Boolean).join(' ')}
        odakla={p.onPress}
        disabled={p.disabled}
      >
        {p.children}
      </AlanKutusu>
      {(!!p.bilgi || maxUzunluk > 0) && (
        <Kap className="flex-row justify-between gap-3 pt-1 pointer-events-none">
          <Yazi
            fontSize={14}
            color={p.bilgiTuru === 'hata' ? 'kirmizi' : 'silik'}
            className="shrink-1"
          >
            {p.bilgi}
          </Yazi>
          {maxUzunluk > 0 && (
            <Yazi fontSize={14} color={valueUzunluk > maxUzunluk ? 'kirmizi' : 'silik'}>
              {`${valueUzunluk}/${maxUzunluk}`}
            </Yazi>
          )}
        </Kap>
      )}
    </Kap>
  );
}

/** The frame of a field: its label, its box, a line of help and a counter. */
export const InputKap = memo(InputKapHam);
export { InputKap as InputKap_Eski };
