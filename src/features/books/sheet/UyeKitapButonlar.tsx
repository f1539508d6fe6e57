/*
 * Lays out three equal cells in a row: like, score and library. The like and library buttons are
 * described by two faces, an address and the state read from the server; useDurumToButon turns
 * that into a button, and DurumHucresi draws it. PuanVer fills the middle cell by itself. The
 * cells share soruldu, the time of the reading, and yenile, which they call when a change got no
 * answer.
 */
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Sayi } from '../../../records/degerler';
import { type DurumButonu, useDurumToButon } from '../../../ui/button/durumButonu';
import { useButonToProps } from '../../../ui/button/useButonToProps';
import { Dugme } from '../../../ui/Dugme';
import { IkonMtBegenBos, IkonMtBegenDolu, IkonMtEkle, IkonMtTamam } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { hucre, hucreIkonu, hucreYazisi } from './hucreSiniflari';
import PuanVer from './PuanVer';
import type { UyeKitapDurumu } from './UyeKitapDurumu';

type Props = {
  kitapId: Sayi;
  /** Reads the member's state again. */
  yenile: () => void;
} & Pick<UyeKitapDurumu, 'begeniDurum' | 'kutuphaneDurum' | 'puan' | 'soruldu'>;

type HucreProps = { buton: DurumButonu; soruldu?: number; onCevapsiz: () => void };

/**
 * Draws a button in the same cell classes as PuanVer, so the three look alike. The props go to the
 * hook whole, with soruldu and onCevapsiz, and come back as what is to be drawn now.
 */
function DurumHucresi(props: HucreProps) {
  const { title, IkonR, ikonFontSize, ikonTop, active, onPress } = useButonToProps(props);
  // The icon's box is drawn even without an icon, which keeps the caption at its place.
  return (
    <Dugme className={hucre} onPress={onPress}>
      <Kap className={hucreIkonu}>
        {IkonR && (
          <IkonR fontSize={ikonFontSize} fontSizeForHeight={22} top={ikonTop} active={active} />
        )}
      </Kap>
      <Yazi tekSatir fontSize={14} className={hucreYazisi}>
        {title}
      </Yazi>
    </Dugme>
  );
}

/** Likes the book, rates it and puts it into the member's library. */
export function UyeKitapButonlar({ kitapId, yenile, soruldu, ...durum }: Props) {
  const ek = useEkMetin();
  // bir and iki are the two faces of the button, for before and after the like; durum carries the
  // state that was last read.
  const begeni = useDurumToButon({
    bir: { baslik: ek('begen'), IkonR: IkonMtBegenBos, ikonFontSize: 20 },
    iki: { baslik: ek('begendin'), IkonR: IkonMtBegenDolu, ikonFontSize: 20 },
    url: `kitapBegen?id=${kitapId}`,
    durum: durum.begeniDurum,
  });
  const kutuphane = useDurumToButon({
    bir: { baslik: ek('kutuphanem'), IkonR: IkonMtEkle, ikonFontSize: 24, ikonTop: -2 },
    iki: { baslik: ek('kutuphanemde'), IkonR: IkonMtTamam, ikonFontSize: 24 },
    url: `kitapKutuphanemeEkle?id=${kitapId}`,
    durum: durum.kutuphaneDurum,
  });
  return (
    <Kap className="flex-row">
      <DurumHucresi buton={begeni} soruldu={soruldu} onCevapsiz={yenile} />
      <PuanVer id={kitapId} veri={durum.puan} soruldu={soruldu} onCevapsiz={yenile} />
      <DurumHucresi buton={kutuphane} soruldu={soruldu} onCevapsiz={yenile} />
    </Kap>
  );
}
