/*
 * Calls a list of hooks and logs whenever one hands back a different value than in the drawing
 * before. Each hook runs in an invisible component of its own, so a state change inside one hook
 * redraws its own watcher and not the others. The watchers keep their history in refs and compare
 * after each drawing.
 */
import { useEffect, useRef } from 'react';
import { useApiError } from '../../../api/useApiError';
import { useApiGet } from '../../../api/useApiGet';
import { useApiThen } from '../../../api/useApiThen';
import { logSsr } from '../../../base/log/logSsr';
import { useLogV2 } from '../../../base/log/useLogV2';
import { useCeviri } from '../../../lang/useCeviri';
import { useDilSafe } from '../../../lang/useDilSafe';
import { useGetParamsV2 } from '../../../links/page/useGetParamsV2';
import { useLinkGirisYap } from '../../../links/useLinkGirisYap';
import { useMesaj, useMesajBilgi, useMesajHata } from '../../../state/message/useMesaj';
import { useSetAlertModal } from '../../../state/message/useSetAlertModal';
import { useGetStyle } from '../../../style/useGetStyle';

const log = logSsr('⁉️⁉️⁉️⁉️⁉️⁉️DebugReRenders', true);

/** Much-used functions that should hand back the same object in every drawing. */
const izlenenler: [ad: string, kullan: () => unknown][] = [
  ['dil', useDilSafe],
  ['getParams', () => useGetParamsV2('')],
  ['ceviri', () => useCeviri('ortak')],
  ['logV2', () => useLogV2('DebugRerenders')],
  ['api', useApiGet],
  ['apiThen', useApiThen],
  ['apiError', useApiError],
  ['linkGirisYap', useLinkGirisYap],
  ['useMesaj', useMesaj],
  ['useMesajBilgiContext', useMesajBilgi],
  ['useSetAlertModal', useSetAlertModal],
  ['useMesajHataContext', useMesajHata],
  ['getStyle', () => useGetStyle({ classlar: 'flex-column bg-gri h-100vh' })],
];

/**
 * The prop is named like a hook because it is called as one; it must stay the same function for
 * the life of the watcher, as the fixed list ensures.
 */
function Izleyici({ ad, useDeger }: { ad: string; useDeger: () => unknown }) {
  const deger = useDeger();
  // The value sits in a box so that a hook returning undefined still differs from having no
  // earlier drawing.
  const onceki = useRef<{ deger: unknown }>(undefined);
  // A ref and not state, since setting state in the effect below would itself cause redrawing
  // without end.
  const sayi = useRef(0);
  // Has no dependency list on purpose, so it runs after each drawing. The first run just stores
  // the value; a second run with a new object logs the change and then the count 2.
  useEffect(() => {
    sayi.current++;
    if (onceki.current && onceki.current.deger !== deger) log(' -> ', ad, deger);
    onceki.current = { deger };
    if (sayi.current > 1) log(`${ad}-renderSayisi`, sayi.current);
  });
  return null;
}

/** Logs needless redrawing, in beta builds. */
export const DebugRerenders = () =>
  izlenenler.map(([ad, useDeger]) => <Izleyici key={ad} ad={ad} useDeger={useDeger} />);
