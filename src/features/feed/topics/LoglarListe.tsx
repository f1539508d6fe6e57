import { type ReactNode, useCallback, useMemo } from 'react';
import type { Sayi } from '../../../api/kayit/degerler';
import { useCeviri } from '../../../lang/useCeviri';
import { Liste } from '../../../lists/Liste';
import type { RenderItemBilgisi } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { type LogKaydi, LoglarListeItem } from './LoglarListeItem';

type Icerik = { tablo: string; icerikId: Sayi };

function Loglar({ tablo, icerikId }: Icerik) {
  const satirCiz = useListeRenderItem();
  const renderItem = useCallback(
    (bilgi: RenderItemBilgisi) =>
      bilgi.turu === 'logItem' ? (
        <LoglarListeItem item={bilgi.item as LogKaydi} />
      ) : (
        satirCiz(bilgi)
      ),
    [satirCiz],
  );
  const apiPropsRef = useMemo(() => ({ current: { tablo, icerikId } }), [tablo, icerikId]);
  return <Liste url="/v2/genel/loglar/liste" apiPropsRef={apiPropsRef} renderItem={renderItem} />;
}

/** A trigger and the sheet that tells who changed a record, and how. */
export function LoglarListe({
  children,
  baslik,
  ...icerik
}: Icerik & { children: ReactNode; baslik: string }) {
  const { gecmisiGorme } = useCeviri('ortak');
  return (
    <AcilirMenu
      uxTuru="webModal"
      nativeIsNoDynamic
      baslik={`[${baslik}] ${gecmisiGorme}`}
      icerik={() => <Loglar {...icerik} />}
    >
      {children}
    </AcilirMenu>
  );
}
