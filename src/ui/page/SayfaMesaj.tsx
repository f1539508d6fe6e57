/*
 * Draws a message with one button and, above it, a top bar if the caller gave a bar title or a
 * right-hand view. With neither of these no bar is built, and the other bar options have no
 * effect.
 */
import type { ReactNode } from 'react';
import { useCeviri } from '../../lang/useCeviri';
import type { BasmaEylemi } from '../basmaEylemi';
import type { IkonTuru } from '../icon/ikonProps';
import { MesajYaz } from './MesajYaz';
import { UstMenu } from './UstMenu';
import { UstMenuBase } from './UstMenuBase';

type Props = {
  menuBaslik?: string;
  menuBaslikMini?: string;
  ustMenuGeriYok?: boolean;
  ustSagMenu?: ReactNode;
  mesajBaslik?: string;
  mesajBilgi?: string;
  mesajButonBaslik?: string;
  mesajOnPress?: BasmaEylemi;
  mesajIkon?: IkonTuru;
  seoTitle?: string;
};

/** A page that has only a message to show. */
export function SayfaMesaj(p: Props) {
  // Without a title or a button text the page reads as an error with a retry, so a caller with
  // another kind of message has to pass both.
  const { birHataOlustu, yenidenDene } = useCeviri('ortak');
  return (
    <>
      {(!!p.menuBaslik || !!p.ustSagMenu) && (
        <UstMenuBase>
          <UstMenu
            baslik={p.menuBaslik ?? ''}
            geriYok={p.ustMenuGeriYok}
            baslikMini={p.menuBaslikMini}
            sagButon={p.ustSagMenu}
          />
        </UstMenuBase>
      )}
      <MesajYaz
        Ikon={p.mesajIkon}
        bilgi={p.mesajBilgi}
        baslik={p.mesajBaslik || birHataOlustu}
        butonBaslik={p.mesajButonBaslik || yenidenDene}
        butonOnPress={p.mesajOnPress}
      />
    </>
  );
}
export { SayfaMesaj as SayfaMesaj_Eski };
