import { memo, useCallback, useState, useSyncExternalStore } from 'react';
import { getRenderTuru } from '../api/getRenderTuru';
import type { Gorunurluk } from './gorunurluk';
import type { EkranIzle, ListeRenderItem, ListeSatiri } from './listeTurleri';

type Props = {
  item: ListeSatiri;
  index: number;
  renderItem: ListeRenderItem;
  gorunurluk: Gorunurluk;
};

const GORUNUYOR = 2;

function ListeSatirGorunumuHam({ item, index, renderItem, gorunurluk }: Props) {
  // The renderer must be seen to ask; remembered, its first row would be drawn for ever.
  'use no memo';
  // A row that never asks whether it can be seen isn't drawn again for it: each such drawing walks down the whole app.
  const [sorulan] = useState({ ekran: false, yakin: false });
  useSyncExternalStore(gorunurluk.dinle, () => {
    const durum = gorunurluk.durum(index);
    return sorulan.yakin || (sorulan.ekran && durum === GORUNUYOR) ? durum : 0;
  });
  const ekranIzle = useCallback<EkranIzle>(
    (degisti) => {
      let son = false;
      const bak = () => {
        const simdi = gorunurluk.durum(index) === GORUNUYOR;
        if (simdi === son) return;
        son = simdi;
        degisti(simdi);
      };
      bak();
      return gorunurluk.dinle(bak);
    },
    [gorunurluk, index],
  );
  return renderItem({
    item,
    index,
    turu: getRenderTuru(item),
    ekranIzle,
    get isOnEkran() {
      sorulan.ekran = true;
      return gorunurluk.durum(index) === GORUNUYOR;
    },
    get isOnEkranaYakin() {
      sorulan.yakin = true;
      return gorunurluk.durum(index) > 0;
    },
  });
}

/** One row; drawn again when its record changes, or its place on the screen if it shows that. */
export const ListeSatirGorunumu = memo(ListeSatirGorunumuHam);
