/*
 * Opens a sheet with the change history of one record, named by its table and id. The trigger
 * passes both values to an inner list, which requests the log and draws each log entry with its
 * own component.
 */
import { type ReactNode, useCallback, useMemo } from 'react';
import { useEkMetin } from '../../../lang/useEkMetin';
import { Liste } from '../../../lists/Liste';
import type { RenderItemBilgisi } from '../../../lists/listeTurleri';
import { useListeRenderItem } from '../../../lists/useListeRenderItem';
import type { Sayi } from '../../../records/degerler';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { type LogKaydi, LoglarListeItem } from './LoglarListeItem';

type Kayit = { tablo: string; icerikId: Sayi };

function Loglar({ tablo, icerikId }: Kayit) {
  const digerleri = useListeRenderItem();
  // A new request object is made only when the table or the id changes, so an ordinary render
  // keeps the same one.
  const apiPropsRef = useMemo(() => ({ current: { tablo, icerikId } }), [tablo, icerikId]);
  // Rows of any kind other than "logItem" go to the shared renderer.
  const renderItem = useCallback(
    (bilgi: RenderItemBilgisi) =>
      bilgi.turu === 'logItem' ? (
        <LoglarListeItem item={bilgi.item as LogKaydi} />
      ) : (
        digerleri(bilgi)
      ),
    [digerleri],
  );
  return <Liste url="/v2/genel/loglar/liste" apiPropsRef={apiPropsRef} renderItem={renderItem} />;
}

/** Opens the history of a record's changes; `children` is the trigger. */
export function LoglarListe({
  children,
  baslik,
  ...kayit
}: Kayit & { children: ReactNode; baslik: string }) {
  const ek = useEkMetin();
  // The title text is itself a function that takes the record's name. The content is passed as a
  // function too, so the list element is created only when the sheet asks for it.
  return (
    <AcilirMenu
      uxTuru="webModal"
      nativeIsNoDynamic
      baslik={ek('duzenlemeGecmisi')(baslik)}
      icerik={() => <Loglar {...kayit} />}
    >
      {children}
    </AcilirMenu>
  );
}
