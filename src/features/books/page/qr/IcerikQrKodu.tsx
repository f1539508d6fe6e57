/*
 * Shows an address as a code on a dark, full-width ground, with its title. Both values are asked
 * for by name from a reader that was given the props, and both must be there: if either is missing
 * or empty, the error page stands in for the code.
 */
import { useEkMetin } from '../../../../lang/useEkMetin';
import { useGetNavParamWithProps } from '../../../../links/page/useGetNavParamWithProps';
import { Kap } from '../../../../ui/Kap';
import { IcerikHataSayfasi } from '../../../../ui/page/IcerikHataSayfasi';
import { EkranGoruntusuTekli } from '../../../goals/EkranGoruntusuTekli';
import { QRKod } from './QRKod';

const zemin = { backgroundColor: '#2b3332', padding: 50 };
/**
 * QRKod spreads this over its own tile style, so the radius of 0 here replaces the rounded corners
 * it has by default.
 */
const kodStili = { borderRadius: 0, alignSelf: 'center', zIndex: 1 };

type Props = { baslik?: string; url?: string };

/** The address of a book, an author or a reader, to be scanned from the screen. */
export function IcerikQrKodu(props: Props) {
  const ek = useEkMetin();
  const param = useGetNavParamWithProps(props);
  const baslik = param<string>('baslik');
  const url = param<string>('url');
  if (!baslik || !url) return <IcerikHataSayfasi>{ek('icerikYok')}</IcerikHataSayfasi>;
  return (
    <EkranGoruntusuTekli>
      <Kap className="w-full" style2={zemin}>
        <QRKod value={url} baslik={baslik} size={200} bosluk={4} style={kodStili} />
      </Kap>
    </EkranGoruntusuTekli>
  );
}
