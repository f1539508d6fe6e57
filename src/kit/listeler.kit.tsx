/*
 * Shows one endpoint's list in three settings: inside a sheet, inverted, and with the 'flatlist'
 * setting. All three share the same renderItem.
 */
import { Liste } from '../lists/Liste';
import { useListeRenderItem } from '../lists/useListeRenderItem';
import { Buton } from '../ui/button/Buton';
import { Kap } from '../ui/Kap';
import { AcilirMenu } from '../ui/sheet/AcilirMenu';

export const baslik = 'Kinds of lists';

/**
 * Gives the two lists on the page a bounded height, so they scroll within their own box rather
 * than growing with their rows.
 */
const yuksek = { height: 320 };
const url = 'v2/okurlar/genel-bakis';

export default function Listeler() {
  const renderItem = useListeRenderItem();
  return (
    <Kap className="gap-3">
      <AcilirMenu
        baslik="Okurlar"
        nativeIsNoDynamic
        icerik={() => <Liste url={url} renderItem={renderItem} />}
      >
        <Buton variant="cizgi">List in a sheet</Buton>
      </AcilirMenu>
      <Kap style2={yuksek}>
        <Liste inverted url={url} renderItem={renderItem} />
      </Kap>
      <Kap style2={yuksek}>
        <Liste nativeListe="flatlist" url={url} renderItem={renderItem} />
      </Kap>
    </Kap>
  );
}
