/*
 * Draws a bar button inside a wrapper that sets its height and alignment. Icerik chooses what the
 * button shows, and the optional red dot lies over that. A press runs the given action together
 * with a touch feedback for iOS; without an action the button is still drawn, but as not
 * pressable.
 */
import type { ReactNode } from 'react';
import { addEkOnPress } from '../addEkOnPress';
import type { BasmaEylemi } from '../basmaEylemi';
import { Dugme } from '../Dugme';
import type { IkonTuru } from '../icon/ikonProps';
import { Kap } from '../Kap';
import { titretIos } from '../titret';
import { Yazi } from '../Yazi';
import { Yukleniyor } from './Yukleniyor';

type Props = {
  onPress?: BasmaEylemi;
  title?: string;
  IkonComponent?: IkonTuru;
  ikonFontSize?: number;
  ikonCevir?: number;
  ikonTop?: number;
  children?: ReactNode;
  loading?: boolean;
  /**
   * Only fades the button to half its opacity; a press still runs onPress.
   */
  pasif?: boolean;
  nokta?: boolean;
  leftIcon?: boolean;
  rightIcon?: boolean;
  className?: string;
  accessTitle?: string;
};

const dokun = () => titretIos('dokunma');

/**
 * The first match wins: loading, title, icon, children. A title therefore hides an icon given with
 * it, and children show only when the other three are absent.
 */
function Icerik({ title, IkonComponent, children, loading, ...p }: Props) {
  if (loading) return <Yukleniyor />;
  if (title) return <Yazi tekSatir>{title}</Yazi>;
  if (!IkonComponent) return children;
  return <IkonComponent fontSize={p.ikonFontSize ?? 16} cevir={p.ikonCevir} top={p.ikonTop} />;
}

/** A small button of the top bar. */
export function HeaderButon(p: Props) {
  const { onPress, className = '' } = p;
  const yan = `${p.leftIcon ? 'pl-2 items-start ' : ''}${p.rightIcon ? 'pr-2 items-end ' : ''}`;
  return (
    <Kap className={`h-9 flex-center ${yan}${className}`}>
      <Dugme
        className={`min-w-12 hover:bg-button-hover active:bg-button-selected rounded-4 h-9 flex-center${p.pasif ? ' opacity-50' : ''}`}
        onPress={onPress && addEkOnPress(onPress, dokun)}
        noPress={!onPress}
        accessTitle={p.accessTitle}
        hitSlop={4}
      >
        <Icerik {...p} />
        {p.nokta && <Kap className="wh-2 bg-kirmizi rounded-full absolute top-2 right-2" />}
      </Dugme>
    </Kap>
  );
}
