import type { Gonderi } from '../records/gonderi';
import type { Okur } from '../records/okur';
import type { Yorum } from '../records/yorum';
import { useSetDataDegisim } from './useSetDataDegisim';

/** Publishes a post's new fields, or the bare id of a removed post. */
export function useSetGonderiDegisim() {
  const yayinla = useSetDataDegisim();
  return (gonderi: Partial<Gonderi> | string | number) => yayinla('gonderi', gonderi);
}

export function useSetOkurDegisim() {
  const yayinla = useSetDataDegisim();
  return (okur: Partial<Okur>) => yayinla('okur', okur);
}

/** A comment's reply belongs to the place where it is shown, and stays there. */
export function useSetGonderiYorumDegisim() {
  const yayinla = useSetDataDegisim();
  return (yorum: Partial<Yorum> | string | number) => {
    if (typeof yorum !== 'object') return yayinla('gonderiYorum', yorum);
    const { yanit: _yanit, ...kalan } = yorum;
    yayinla('gonderiYorum', kalan);
  };
}
