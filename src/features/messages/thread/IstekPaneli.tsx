/*
 * Shows the name of whoever wrote, with three ways to go on: report, block or answer. Reporting
 * and answering are plain calls, while blocking goes through useApiButon, which supplies its own
 * title, press and loading state. The panel keeps no state of its own and leaves to cevapla what
 * answering means.
 */
import { nu } from '../../../base/nu';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkOkurBildir } from '../../../links/useLinkOkurBildir';
import type { Okur } from '../../../records/okur';
import { Buton } from '../../../ui/button/Buton';
import { useApiButon } from '../../../ui/button/useApiButon';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { useOkurEngelleButon } from '../../readers/okurButonlari';

/** Asks what to do with the message of somebody whom the member doesn't follow. */
export function IstekPaneli({ uye, cevapla }: { uye: Partial<Okur>; cevapla: () => void }) {
  const m = useCeviri('ortak');
  const bildir = useLinkOkurBildir();
  const engelle = useApiButon({ config: useOkurEngelleButon(uye) });
  // The record may be partial: without kadi the handle is left out, and without an id the report
  // gets an empty one. Answering is offered only while engelledimMi isn't set.
  return (
    <Kap className="border-t border-cizgi p-4 gap-3">
      <Yazi fontSize={14} className="text-center">
        <Yazi fb fontSize={14}>
          {uye.adi}
        </Yazi>
        <Yazi silik fontSize={14}>{`${uye.kadi ? ` @${uye.kadi}` : ''} ${m.istekAciklama}`}</Yazi>
      </Yazi>
      <Kap className="flex-row flex-wrap justify-center gap-2">
        <Buton variant="text-kirmizi" onPress={() => bildir({ okurId: uye.id ?? '' })}>
          {m.spamBildir}
        </Buton>
        <Buton variant="text-kirmizi" loading={engelle.loading} onPress={engelle.onPress}>
          {engelle.seciliProps.baslik}
        </Buton>
        {!nu(uye.engelledimMi) && (
          <Buton variant="text" onPress={cevapla}>
            {m.cevapla}
          </Buton>
        )}
      </Kap>
    </Kap>
  );
}
