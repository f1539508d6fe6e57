import type { Gonderi as GonderiKaydi } from '../../records/gonderi';
import type { GonderiProps } from './card/gonderiProps';
import { Gonderi } from './Gonderi';
import { type BirlesikGonderi, GonderiBirlesikHam } from './GonderiBirlesik';

type Props = Pick<
  GonderiProps,
  'uxYer' | 'uxTuru' | 'isOnEkran' | 'isOnEkranaYakin' | 'ekranIzle' | 'noIncelemeKitap'
> & {
  item: Partial<GonderiKaydi | BirlesikGonderi>;
  /** Further properties of the card, which win. */
  itemEkProps?: Partial<GonderiProps>;
};

/** Only videos, here or in the post that is quoted, are drawn by whether they can be seen. */
const ekranaBakarMi = ({ alt }: Partial<GonderiKaydi>) =>
  !!alt?.videolar || !!alt?.gonderi_alintilamalar;

/** A row of a list of posts. */
export function listeRenderGonderi(satir: Props) {
  const { item, itemEkProps, uxYer, uxTuru, noIncelemeKitap, ekranIzle } = satir;
  if (item.renderTuru === 'reklam') return null;
  if (item.turu === 'birlesikGonderi') {
    return <GonderiBirlesikHam gonderi={item as BirlesikGonderi} />;
  }
  const gonderi = item as GonderiKaydi;
  const gorunurluk =
    ekranIzle && !ekranaBakarMi(gonderi)
      ? { ekranIzle }
      : { isOnEkran: satir.isOnEkran, isOnEkranaYakin: satir.isOnEkranaYakin };
  return (
    <Gonderi
      {...gorunurluk}
      uxYer={uxYer}
      uxTuru={uxTuru}
      noIncelemeKitap={noIncelemeKitap}
      {...itemEkProps}
      gonderiVeri={gonderi}
    />
  );
}
