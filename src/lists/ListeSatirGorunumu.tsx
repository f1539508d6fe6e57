import { memo, useCallback, useSyncExternalStore } from 'react';
import { getRenderTuru } from '../api/getRenderTuru';
import type { Gorunurluk } from './gorunurluk';
import type { ListeRenderItem, ListeSatiri } from './listeTurleri';

type Props = {
  item: ListeSatiri;
  index: number;
  renderItem: ListeRenderItem;
  gorunurluk: Gorunurluk;
};

function ListeSatirGorunumuHam({ item, index, renderItem, gorunurluk }: Props) {
  const durum = useSyncExternalStore(
    gorunurluk.dinle,
    useCallback(() => gorunurluk.durum(index), [gorunurluk, index]),
  );
  return renderItem({
    item,
    index,
    turu: getRenderTuru(item),
    isOnEkran: durum === 2,
    isOnEkranaYakin: durum > 0,
  });
}

/** One row; drawn again when its record or its place on the screen changes. */
export const ListeSatirGorunumu = memo(ListeSatirGorunumuHam);
