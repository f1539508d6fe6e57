/*
 * Joins the data side of a list to its drawing. useApiListe supplies rows, keys, footer, empty
 * view and refresh state, and ListeHam draws them. Both receive the same listIslemRef, the
 * caller's or an own one, so the operations of the list meet in one object.
 */
import { memo, useRef } from 'react';
import { consoleLog } from '../base/log/consoleLog';
import { ListeHam } from './ListeHam';
import type { ListeHamProps } from './listeHamProps';
import type { ListeIslemleri } from './listeTurleri';
import { type ApiListeSecenekleri, useApiListe } from './useApiListe';

type GorunumProps = Omit<
  ListeHamProps,
  | 'dataRef2'
  | 'dataDegisim'
  | 'keyExtractor'
  | 'footer'
  | 'bosRender'
  | 'onScrollAlt'
  | 'onYenile'
  | 'yenileniyor'
  | 'yenileniyorWithHeader'
>;

type Props = ApiListeSecenekleri &
  GorunumProps & {
    /** The end of the rows loads nothing; the button under them still does. */
    noScrollAlt?: boolean;
  };

function ListeIcHam({ noScrollAlt, ...p }: Props) {
  const kendiRefi = useRef<Partial<ListeIslemleri>>(null);
  const listIslemRef = p.listIslemRef ?? kendiRefi;
  // Called before the check on renderItem because hooks must run in the same order on each
  // drawing.
  const liste = useApiListe({ ...p, listIslemRef });
  if (!p.renderItem) {
    consoleLog('❌❌❌❌❌❌ render belirsiz.');
    return null;
  }
  // The props from useApiListe follow the spread of p, so they win over anything of the same name
  // in it.
  return (
    <ListeHam
      {...p}
      listIslemRef={listIslemRef}
      dataRef2={liste.dataRef2}
      dataDegisim={liste.dataDegisim}
      keyExtractor={liste.keyExtractor}
      header={
        <>
          {p.header}
          {liste.renderUstHata}
        </>
      }
      footer={liste.renderFooter}
      bosRender={liste.bosRender}
      onScrollAlt={noScrollAlt ? undefined : liste.onScrollAlt}
      onYenile={liste.yenile}
      yenileniyor={liste.yenileniyor}
      yenileniyorWithHeader={liste.yenileniyorWithHeader}
    />
  );
}

/** A list from the service: pages, refresh, errors and retry. */
export const Liste = memo(ListeIcHam);
