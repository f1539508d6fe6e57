/*
 * Lays out a title row in three parts: an optional back button, the title, which takes the free
 * width, and one optional element on the right.
 */
import type { ReactNode } from 'react';
import { useCeviri } from '../../lang/useCeviri';
import { Buton } from '../button/Buton';
import { ButonIkon } from '../button/ButonIkon';
import { Dugme } from '../Dugme';
import { IkonGeri } from '../icon/ikonlar';
import type { IkonTuru } from '../icon/ikonProps';
import { Kap } from '../Kap';
import { Yazi } from '../Yazi';

type Props = {
  children?: ReactNode;
  className?: string;
  onGeriIkonPress?: () => void;
  GeriIkon?: IkonTuru;
  sagButonBaslik?: string;
  sagButonIkon?: IkonTuru;
  sagButonOnPress?: () => void;
  sagEkstra?: ReactNode;
};

/**
 * The first match wins: text button, icon button, then sagEkstra. Given both a title and an icon,
 * only the title is shown; without sagButonOnPress both are ignored and sagEkstra is drawn.
 */
function SagTaraf({ sagButonBaslik, sagButonIkon, sagButonOnPress, sagEkstra }: Props) {
  if (sagButonOnPress && sagButonBaslik) {
    return (
      <Buton size="small" variant="mavi" onPress={sagButonOnPress}>
        {sagButonBaslik}
      </Buton>
    );
  }
  if (sagButonOnPress && sagButonIkon) {
    return <ButonIkon Ikon={sagButonIkon} onPress={sagButonOnPress} />;
  }
  return sagEkstra;
}

/** The title row of a sheet. */
export function AcilirMenuBaslik(props: Props) {
  const { children, className = '', onGeriIkonPress } = props;
  const { geri } = useCeviri('ortak');
  // A caller's icon wins, and IkonGeri stands in only when there is a press handler. With neither,
  // no button is drawn and the row takes its own larger padding, pt-4 and pb-3 instead of pt-2.
  const GeriIkon = props.GeriIkon ?? (onGeriIkonPress && IkonGeri);
  return (
    <Kap
      className={`w-full ph-2 bg-ana items-center ${GeriIkon ? 'pt-2' : 'pb-3 pt-4'} flex-row ${className}`}
    >
      {GeriIkon && (
        <Dugme
          className="ph-4 h-full pv-2 hover:bg-button-hover rounded-full active:bg-button-selected"
          onPress={onGeriIkonPress}
          accessTitle={geri}
        >
          <GeriIkon fontSize={18} fontSizeForHeight={18} />
        </Dugme>
      )}
      <Kap className="flex-1">
        <Yazi className="ph-2" fontSize={18} fb>
          {children}
        </Yazi>
      </Kap>
      <SagTaraf {...props} />
    </Kap>
  );
}
export { AcilirMenuBaslik as AcilirMenuBaslik_Eski };
