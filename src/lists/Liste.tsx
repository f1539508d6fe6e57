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

function ListeIcHam({
  url,
  apiUrl,
  apiPropsRef,
  apiPropsDegisim,
  bekle,
  satirlarKalir,
  apiListeKey,
  veriYokMetni,
  kumeInitial,
  json,
  onApiSonuclandi,
  onApiBasarili,
  onApiBasarisiz,
  onYuklendi,
  onYenile,
  bosYolu,
  bosRender,
  sayfaYuksekligi,
  keyExtractor,
  listIslemRef,
  debug,
  noScrollAlt,
  header,
  ...gorunum
}: Props) {
  const kendiRefi = useRef<Partial<ListeIslemleri>>(null);
  const islemRef = listIslemRef ?? kendiRefi;
  const liste = useApiListe({
    url,
    apiUrl,
    apiPropsRef,
    apiPropsDegisim,
    bekle,
    satirlarKalir,
    apiListeKey,
    veriYokMetni,
    kumeInitial,
    json,
    onApiSonuclandi,
    onApiBasarili,
    onApiBasarisiz,
    onYuklendi,
    onYenile,
    bosYolu,
    bosRender,
    sayfaYuksekligi,
    keyExtractor,
    listIslemRef: islemRef,
    debug,
  });
  if (!gorunum.renderItem) {
    consoleLog('❌❌❌❌❌❌ render belirsiz.');
    return null;
  }
  return (
    <ListeHam
      {...gorunum}
      sayfaYuksekligi={sayfaYuksekligi}
      listIslemRef={islemRef}
      dataRef2={liste.dataRef2}
      dataDegisim={liste.dataDegisim}
      keyExtractor={liste.keyExtractor}
      header={
        <>
          {header}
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
