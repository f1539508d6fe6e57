/*
 * Draws the given icon as a round button, dimmed while pressed; the icon alone says nothing to a
 * screen reader, so accessTitle is required.
 */
import { Dugme } from '../../../ui/Dugme';
import type { IkonTuru, RenkAdi } from '../../../ui/icon/ikonProps';

type Props = {
  Ikon: IkonTuru;
  fontSize?: number;
  color?: RenkAdi;
  accessTitle: string;
  onPress: () => void;
};

/** A button at the foot of a thread. */
export const InputIkonu = ({ Ikon, fontSize = 22, color, accessTitle, onPress }: Props) => (
  <Dugme
    className="wh-11 flex-center rounded-full active:opacity-65"
    accessTitle={accessTitle}
    onPress={onPress}
  >
    <Ikon fontSize={fontSize} color={color} />
  </Dugme>
);
