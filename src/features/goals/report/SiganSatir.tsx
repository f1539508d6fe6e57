import { type ReactNode, useState } from 'react';
import { Kap } from '../../../ui/Kap';

// Wider than any line.
const GENIS = 2000;

type Props = {
  /** One line of text. */
  children: ReactNode;
  ortali?: boolean;
};

/** A line that is drawn smaller where it would be cut off. */
export function SiganSatir({ children, ortali }: Props) {
  const [yer, setYer] = useState(0);
  const [en, setEn] = useState(0);
  const scale = yer && en > yer ? yer / en : 1;
  const yan = ortali ? 'center' : 'left';
  return (
    <Kap
      className={`w-full overflow-hidden ${ortali ? 'items-center' : 'items-start'}`}
      onResize={({ width }) => setYer(width)}
    >
      <Kap
        className={ortali ? 'items-center' : 'items-start'}
        style2={{
          width: GENIS,
          transform: [{ scale }],
          transformOrigin: `${yan} center`,
        }}
      >
        <Kap onResize={({ width }) => setEn(width)}>{children}</Kap>
      </Kap>
    </Kap>
  );
}
