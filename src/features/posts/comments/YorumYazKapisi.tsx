import type { ReactNode } from 'react';
import { useIslemIzni } from '../../../api/useIslemIzni';
import { nu } from '../../../base/nu';
import type { Gonderi } from '../../../records/gonderi';
import { useUyeDurum, useUyeId, useZiyaretciMi } from '../../../state/useUyeBilgileri';
import { GonderiYorumYazDisable } from './GonderiYorumYazDisable';
import { GonderiYorumYazDisableIslemIzni } from './GonderiYorumYazDisableIslemIzni';

type Props = {
  gonderi: Gonderi;
  /** Why the service closes this place to new texts. */
  yorumYapDisable?: string;
  girisMesaji: string;
  children: ReactNode;
};

const EN_KISA_NEDEN = 4;

/** The write box for those who may write, and the reason why not for the others. */
export function YorumYazKapisi({ gonderi, yorumYapDisable = '', girisMesaji, children }: Props) {
  const uyeDurum = useUyeDurum();
  const ziyaretciMi = useZiyaretciMi();
  const uyeId = useUyeId();
  const { uye, buton, silinme } = gonderi;
  const yabanciMi = !nu(uye?.seniTakipEdiyor) && nu(uye?.id) !== nu(uyeId);
  const yorumYapma = useIslemIzni({ islem: 'yorumYapma', isOnMountKontrol: true });
  const yabancilara = useIslemIzni({
    islem: 'yabancilaraYorumYapma',
    isOnMountKontrol: yabanciMi,
  });

  if (!buton || nu(buton.yorumDisable) || nu(silinme)) return null;
  const engel = [yorumYapma, yabancilara].find(({ isSorun }) => isSorun);
  if (engel) return <GonderiYorumYazDisableIslemIzni islemIzni={engel} />;
  const neden =
    (yorumYapDisable.length >= EN_KISA_NEDEN && yorumYapDisable) || (ziyaretciMi && girisMesaji);
  if (neden) return <GonderiYorumYazDisable yorumYapDisable={neden} />;
  // A member whom the service has not named yet needs no sign-in.
  return uyeDurum && children;
}
