/*
 * Puts four lists into one tab view of fixed height, with the tab view's own native scrolling
 * switched off.
 */
import { Liste } from '../lists/Liste';
import { useListeRenderItem } from '../lists/useListeRenderItem';
import { Kap } from '../ui/Kap';
import { ListeTab } from '../ui/tabs/ListeTab';
import { useNativeStickyContext } from '../ui/tabs/NativeStickyContext';

export const baslik = 'Lists side by side';

/**
 * The context is read here, in a component drawn inside a tab, because a hook can't run in the
 * tabs array. Its props come first, so url and renderItem written after them win.
 */
function KucukListe({ url }: { url: string }) {
  return <Liste {...useNativeStickyContext()} url={url} renderItem={useListeRenderItem()} />;
}

/**
 * Kept outside the component so that the Tab functions stay the same between drawings; new ones
 * would make React mount the lists again.
 */
const tabs = [
  { seo: 'okurlar', baslik: 'Okurlar', Tab: () => <KucukListe url="v2/okurlar/genel-bakis" /> },
  { seo: 'kitaplar', baslik: 'Kitaplar', Tab: () => <KucukListe url="v2/kitaplar/genel-bakis" /> },
  { seo: 'yazarlar', baslik: 'Yazarlar', Tab: () => <KucukListe url="v2/yazarlar/genel-bakis" /> },
  { seo: 'konular', baslik: 'Konular', Tab: () => <KucukListe url="v2/konular/liste" /> },
];
const yuksek = { height: 420 };

export default function Sekmeler() {
  return (
    <Kap style2={yuksek}>
      <ListeTab tabs={tabs} noUstMenu nativeScrollEnabled={false} />
    </Kap>
  );
}
