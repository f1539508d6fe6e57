/*
 * Chooses what a post row becomes: nothing for an advert, the combined card for a merged post, and
 * the ordinary card for the rest.
 */
import type { Gonderi as GonderiKaydi } from '../../api/kayit/gonderi';
import { Gonderi } from '../posts/card/Gonderi';
import type { GonderiProps } from '../posts/card/gonderiProps';
import { type BirlesikGonderi, GonderiBirlesikHam } from './GonderiBirlesik';

type Props = Pick<
  GonderiProps,
  'uxYer' | 'uxTuru' | 'isOnEkran' | 'isOnEkranaYakin' | 'noIncelemeKitap'
> & {
  item: Partial<GonderiKaydi | BirlesikGonderi>;
  /** Further properties of the card, which win. */
  itemEkProps?: Partial<GonderiProps>;
};

/** A row of a list of posts. */
export function listeRenderGonderi({ item, itemEkProps, ...kart }: Props) {
  // Tested before turu, so a row marked as an advert is dropped whatever its type.
  if (item.renderTuru === 'reklam') return null;
  if (item.turu === 'birlesikGonderi') {
    return <GonderiBirlesikHam gonderi={item as BirlesikGonderi} />;
  }
  // The order of the props matters: itemEkProps overrides the ones before it, while gonderiVeri
  // comes last and stays the row's own item.
  return (
    <Gonderi
      isOnEkran={kart.isOnEkran}
      isOnEkranaYakin={kart.isOnEkranaYakin}
      uxYer={kart.uxYer}
      uxTuru={kart.uxTuru}
      noIncelemeKitap={kart.noIncelemeKitap}
      {...itemEkProps}
      gonderiVeri={item as GonderiKaydi}
    />
  );
}
