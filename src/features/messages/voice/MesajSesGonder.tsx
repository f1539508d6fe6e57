/*
 * Joins the recorder to the sender: the send button stops the recording, passes on the result and
 * then leaves voice mode.
 */
import { useRef } from 'react';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import type { Sayi } from '../../../records/degerler';
import { SesCubugu } from './SesCubugu';
import { useSesGonder } from './useSesGonder';
import { useSesKaydi } from './useSesKaydi';

type Props = { konusmaId: Sayi; setSesModu: (acik: boolean) => void };

/** Records a voice message in the place of the text field. */
export function MesajSesGonder({ konusmaId, setSesModu }: Props) {
  const { saniye, durdur } = useSesKaydi();
  const sesGonder = useSesGonder(konusmaId);
  const gidiyorMu = useRef(false);
  const gonder = useNonReactiveCallback(async () => {
    // Stopping takes time and durdur gives the same recording to each caller, so a second press
    // meanwhile would send it twice.
    if (gidiyorMu.current) return;
    gidiyorMu.current = true;
    sesGonder(await durdur());
    setSesModu(false);
  });
  return (
    <SesCubugu saniye={saniye} vazgec={() => setSesModu(false)} gonder={() => void gonder()} />
  );
}
