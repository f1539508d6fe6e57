import type { ReactNode } from 'react';
import { siteUrl } from '../../base/config/adresler';
import { platformBilgileri } from '../../base/config/platformBilgileri';
import { paylas } from '../../device/sharing/paylas';
import { useCeviri } from '../../lang/useCeviri';
import { useMesajBilgi } from '../../state/message/useMesaj';
import { Dugme } from '../Dugme';
import { modalDelayAlert } from '../message/modalDelayAlert';
import { butonPayi } from './butonPayi';

/** The full address of a page of the site. */
export const addlinkSiteUrl = (link: string) =>
  !link || link.includes('://') ? link : `${siteUrl}/${link.replace(/^\//, '')}`;

type Props = {
  link: string;
  onOpen?: () => void;
  className?: string;
  /** Names a button that shows only an icon. */
  accessTitle?: string;
  children?: ReactNode;
};

/** Makes whatever it holds a button that shares a page outside the app. */
export function DisaridaPaylas({ link, onOpen, className = '', accessTitle, children }: Props) {
  const mesajBilgi = useMesajBilgi();
  const { disaridaPaylasBilgi } = useCeviri('ortak');
  const basildi = () => {
    if (platformBilgileri.iosP) mesajBilgi(disaridaPaylasBilgi.paylasmaAraciAciliyor);
    setTimeout(() => {
      paylas(addlinkSiteUrl(link)).catch(() => {});
    }, modalDelayAlert);
    onOpen?.();
  };
  return (
    <Dugme
      className={`pointer-events-box-only ${className}`}
      accessTitle={accessTitle}
      onPress={basildi}
      hitSlop={butonPayi(children)}
    >
      {children}
    </Dugme>
  );
}
