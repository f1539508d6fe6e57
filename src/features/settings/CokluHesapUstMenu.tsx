import { Yazi } from '../../ui/Yazi';

type Props = { baslik?: string; fromProfil?: boolean; fontSize?: number };

/** A title that will open the sheet of the linked accounts. */
export const CokluHesapUstMenu = ({ baslik, fontSize = 16 }: Props) => (
  <Yazi fb fontSize={fontSize} className="shrink-1">
    {baslik}
  </Yazi>
);
