import { useYukseklikHam } from '../../style/useWindowSizes';

const EN_AZ = 200;
/** What a video leaves free of the screen's height. */
const KALAN = 200;

type Istek = {
  width: number;
  /** The height that a video may have at most. */
  sinir: number;
  ekraniDoldur?: boolean;
  /** Of the file, in pixels. */
  genislik?: unknown;
  yukseklik?: unknown;
};

export function videoYuksekligi({ width, sinir, ekraniDoldur, genislik, yukseklik }: Istek) {
  const onaltiDokuz = (width * 16) / 9;
  if (ekraniDoldur) return onaltiDokuz;
  const [w, h] = [Number(genislik), Number(yukseklik)];
  if (!(w > 0 && h > 0 && width > 0)) return Math.min(onaltiDokuz, Math.max(EN_AZ, sinir));
  return Math.min(Math.max(EN_AZ, (width * h) / w), sinir);
}

/** The height of a video for a width, as the window allows. */
export function useGetVideoHeight(
  ekraniDoldur?: boolean,
  _isPreload?: boolean,
  genislik?: unknown,
  yukseklik?: unknown,
) {
  const sinir = useYukseklikHam() - KALAN;
  return (width: number) => videoYuksekligi({ width, sinir, ekraniDoldur, genislik, yukseklik });
}
