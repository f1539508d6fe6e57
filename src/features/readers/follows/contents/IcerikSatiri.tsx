/*
 * Chooses the row component for a book, an author or a topic and passes the given button into it.
 */
import type { ReactNode } from 'react';
import type { ListeSatiri } from '../../../../lists/listeTurleri';
import type { Kitap } from '../../../../records/kitap';
import type { Konu } from '../../../../records/konu';
import type { Yazar } from '../../../../records/yazar';
import { KitapList } from '../../../books/KitapList';
import { YazarList } from '../../../books/YazarList';
import { KonuItem } from '../../../feed/KonuItem';
import type { IcerikTuru } from './icerikTurleri';

type Props = { turu: IcerikTuru; item: ListeSatiri; buton: ReactNode };

/** A row of the list's own kind, whatever the record calls itself. */
export function IcerikSatiri({ turu, item, buton }: Props) {
  // The list's kind decides and the casts check nothing at run time, so turu has to match what the
  // list really holds.
  if (turu === 'kitaplar') return <KitapList veri={item as Kitap} butonRender={buton} />;
  if (turu === 'yazarlar') return <YazarList veri={item as Yazar} butonRender={buton} />;
  // Topics are the fallback: a kind newly added to IcerikTuru would land here unless it gets its
  // own line above.
  return <KonuItem konu={item as Konu} butonRender={buton} />;
}
