/*
 * Shows the label of one statistics row as text, and turns it into a button when the row carries
 * an explanation. A press hands label and explanation to the alert modal, so the component keeps
 * no state of its own.
 */
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { Dugme } from '../../../ui/Dugme';
import { IkonBilgi } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import type { GonderiIstatistikSatiri } from './istatistikKaydi';

type Props = {
  satir: GonderiIstatistikSatiri;
  fontSize: number;
  tekSatir?: boolean;
  className?: string;
};

/** The label of a figure; a press explains it, if the service does. */
export function IstatistikBasligi({ satir, fontSize, tekSatir, className = '' }: Props) {
  const setAlertModal = useSetAlertModal();
  // Both fields are optional in the record; a missing one becomes an empty string, which the check
  // on `bilgi` below relies on.
  const { baslik = '', bilgi = '' } = satir;
  const yazi = (
    <Yazi fontSize={fontSize} tekSatir={tekSatir} className="shrink-1">
      {baslik}
    </Yazi>
  );
  // Without an explanation the label has no icon and no press target, so the modal is not opened
  // with an empty text.
  if (!bilgi) return <Kap className={`flex-row items-center ${className}`}>{yazi}</Kap>;
  return (
    <Dugme
      className={`flex-row items-center gap-1_5 active:opacity-65__i ${className}`}
      accessTitle={baslik}
      hitSlop={8}
      onPress={() => setAlertModal({ baslik, bilgi, noVazgec: true })}
    >
      {yazi}
      <IkonBilgi silik fontSize={13} fontSizeForHeight={fontSize} />
    </Dugme>
  );
}
