import type { RenkAdi } from '../../../ui/icon/ikonProps';
import { Yazi } from '../../../ui/Yazi';

/** Between the parts of a header line. */
export const GonderiUstNokta = ({
  fontSize,
  color = 'silik',
}: {
  fontSize: number;
  color?: RenkAdi;
}) => (
  <Yazi fb fontSize={fontSize} color={color}>
    ·
  </Yazi>
);
