/*
 * Provides the compact row that simple results share, along with the picture size and the small
 * label that the hand-built rows reuse. `IcerikListLight` passes its props on to `SolTaraf` for
 * the left side and stacks the title, the lines that have text and the label on the right.
 */
import { KitapResmi } from '../../media/KitapResmi';
import type { IkonTuru } from '../../ui/icon/ikonProps';
import { Kap } from '../../ui/Kap';
import { OkurResmi } from '../../ui/picture/OkurResmi';
import { YazarResmi } from '../../ui/picture/YazarResmi';
import { Yazi } from '../../ui/Yazi';

/** The width of the picture in every compact row, in points. */
export const icerilListLightResimGen = 40;

/**
 * These keys are not the kinds that a search item carries: a book is `kitaplar` here but `kitap`
 * there.
 */
const resimler = {
  kitaplar: KitapResmi,
  yazarlar: YazarResmi,
  diger: YazarResmi,
  okurlar: OkurResmi,
};

type Props = {
  Ikon?: IkonTuru;
  resim?: string | null;
  turu?: keyof typeof resimler;
  /**
   * Serves as the title and also as the alternative text of the picture.
   */
  baslik?: string;
  bilgi?: string;
  ekBilgi?: string;
  label?: string;
};

function SolTaraf({ Ikon, resim, turu, baslik }: Props) {
  const Resim = turu && resimler[turu];
  // A picture needs both an address and a known `turu`, and then wins over an icon.
  if (resim && Resim) return <Resim r={resim} w={icerilListLightResimGen} alt={baslik} />;
  // With neither picture nor icon the left side is left out, and the text starts at the edge.
  if (!Ikon) return null;
  return (
    <Kap className="wh-10 flex-center rounded-full border border-cizgi">
      <Ikon fontSize={20} silik />
    </Kap>
  );
}

export const KucukEtiket = ({ children }: { children: string }) => (
  <Kap className="flex-row mt-1">
    <Kap className="bg-gri rounded-full ph-2">
      <Yazi silik fontSize={10} className="letter-wider">
        {children}
      </Yazi>
    </Kap>
  </Kap>
);

/** A compact row: a picture and up to three lines. */
export const IcerikListLight = (props: Props) => (
  <Kap className="flex-1 flex-row items-center gap-3">
    <SolTaraf {...props} />
    <Kap className="flex-1">
      <Yazi fm tekSatir>
        {props.baslik}
      </Yazi>
      {[props.bilgi, props.ekBilgi].map(
        (satir) =>
          !!satir && (
            <Yazi key={satir} tekSatir silik fontSize={13}>
              {satir}
            </Yazi>
          ),
      )}
      {!!props.label && <KucukEtiket>{props.label}</KucukEtiket>}
    </Kap>
  </Kap>
);
