/*
 * Shows a code scanner once the camera is permitted, and until then a message with a button that
 * closes. Codes arrive by two ways, from the running camera and from a picture the user picks, and
 * both end in useKodIsle. While that hook is busy, the camera gets no handler and the frame loses
 * its corners.
 */
import { useEffect, useState } from 'react';
import { klavyeKapat } from '../../device/input/klavyeKapat';
import { BarkodKamerasi } from '../../device/picture/barkod';
import type { OkunanKod } from '../../device/picture/barkodTuru';
import { medyaSecici } from '../../device/picture/medyaSecici';
import { ResimKodlari } from '../../device/picture/ResimKodlari';
import { useCeviri } from '../../lang/useCeviri';
import { useEkMetin } from '../../lang/useEkMetin';
import { useMesajHata } from '../../state/message/useMesaj';
import { Dugme } from '../../ui/Dugme';
import { IkonAsagi, IkonMtIndir } from '../../ui/icon/ikonlar';
import type { IkonTuru } from '../../ui/icon/ikonProps';
import { Kap } from '../../ui/Kap';
import { MesajYaz } from '../../ui/page/MesajYaz';
import { Yazi } from '../../ui/Yazi';
import { kameraGaleriIzinKontrol } from './kameraGaleriIzinKontrol';
import { QRScannerRectView } from './QRScannerRectView';
import { type BarkodSecimi, useKodIsle } from './useKodIsle';

type Props = BarkodSecimi & { kapat: () => void };
type AltButonProps = { Ikon: IkonTuru; cevir?: number; baslik: string; onPress: () => void };

const AltButon = ({ Ikon, cevir, baslik, onPress }: AltButonProps) => (
  <Dugme className="flex-row items-center gap-2 p-2" hitSlop={8} onPress={onPress}>
    <Ikon fontSize={16} color="beyaz-gunduz" cevir={cevir} />
    <Yazi tekSatir fontSize={16} color="beyaz-gunduz">
      {baslik}
    </Yazi>
  </Dugme>
);

function Tarayici(props: Props) {
  const m = useCeviri('ortak');
  const ek = useEkMetin();
  const mesajHata = useMesajHata();
  // kameradanIsle drops codes while another is being handled; isle, used for a picked picture,
  // does not look at the busy flag.
  const { isle, kameradanIsle, mesgul } = useKodIsle(props);
  // The address of the picked picture. ResimKodlari is mounted as long as this is set.
  const [resim, setResim] = useState<string>();
  const fotografTara = async () => {
    // The check has already told the user about a refusal, so nothing more is said here.
    if (!(await kameraGaleriIzinKontrol(ek))) return;
    // With an empty list secilen is undefined, the state becomes undefined too, and no picture is
    // read.
    const [secilen] = await medyaSecici.kutuphane({ mediaTypes: ['images'] });
    setResim(secilen?.uri);
  };
  const kodlarGeldi = ([kod]: OkunanKod[]) => {
    // Takes ResimKodlari off the screen, so that picking the same picture again mounts a fresh one
    // and reads it anew.
    setResim(undefined);
    // Just the first code counts. An empty list, or a first code without a type or text, ends in
    // the message.
    if (kod?.type && kod.text) isle(kod);
    else mesajHata(m.gorseldeKod);
  };
  return (
    <Kap className="flex-1 bg-siyah-gunduz overflow-hidden">
      <BarkodKamerasi onKod={mesgul ? undefined : kameradanIsle} />
      {resim && <ResimKodlari key={resim} adres={resim} onKodlar={kodlarGeldi} />}
      <QRScannerRectView isShowCorner={!mesgul} />
      <Kap className="absolute top left w-full h-20 flex-center">
        <Yazi fb fontSize={20} color="beyaz-gunduz">
          {m.barkodTarayicisi}
        </Yazi>
      </Kap>
      <Kap className="absolute bottom left w-full flex-row justify-between p-4">
        <AltButon Ikon={IkonAsagi} baslik={m.kapat} onPress={props.kapat} />
        <AltButon Ikon={IkonMtIndir} cevir={180} baslik={m.ftar} onPress={fotografTara} />
      </Kap>
    </Kap>
  );
}

/** The scanner: asks for the camera, then reads codes. */
export function AramaBarcodeBase(props: Props) {
  const { izinGonderiliyor, izinYok, kapat } = useCeviri('ortak');
  // Undefined while the question is open, then the answer. The message below tells false from
  // undefined, so the two must not be merged.
  const [izin, setIzin] = useState<boolean>();
  useEffect(() => {
    klavyeKapat('AramaBarcodeBase');
    // Tarayici is not mounted before the answer is true, so BarkodKamerasi never starts without
    // the permission.
    medyaSecici.kameraIzniAl().then(setIzin);
  }, []);
  if (izin) return <Tarayici {...props} />;
  return (
    <MesajYaz
      noIkon
      siyah
      noMenuIci
      bilgi={izin === false ? izinYok : izinGonderiliyor}
      butonBaslik={kapat}
      butonOnPress={props.kapat}
    />
  );
}
