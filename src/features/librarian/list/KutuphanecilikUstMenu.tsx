/*
 * Passes a title and an optional button on to the general top bar, memoized so that unchanged
 * props skip a render.
 */
import { memo, type ReactNode } from 'react';
import { UstMenu } from '../../../ui/page/UstMenu';

type Props = { baslik?: string; sagButon?: ReactNode };

const KutuphanecilikUstMenuHam = ({ baslik, sagButon }: Props) => (
  <UstMenu baslik={baslik} sagButon={sagButon} />
);

/** The top bar of the librarians' screens. */
export const KutuphanecilikUstMenu = memo(KutuphanecilikUstMenuHam);
