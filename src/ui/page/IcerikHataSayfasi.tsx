import type { ReactNode } from 'react';
import { MesajYaz } from './MesajYaz';
import { UstMenu } from './UstMenu';

type Props = { children?: string; ustMenuGeriYok?: boolean; sagMenu?: ReactNode };

/** In the place of a page whose content could not be had. */
export const IcerikHataSayfasi = ({ children, ustMenuGeriYok, sagMenu }: Props) => (
  <>
    <UstMenu geriYok={ustMenuGeriYok} sagButon={sagMenu} />
    <MesajYaz bilgi={children} />
  </>
);
