/*
 * Joins the two hooks of the ad form and shows one step at a time. The post in kontrol decides
 * which: without one the link step shows, with one the budget does, and gonderiyiBirak drops the
 * post and so brings the link step back.
 */
import type { Sayi } from '../../../records/degerler';
import { Kap } from '../../../ui/Kap';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import { ReklamButcesi } from './ReklamButcesi';
import { ReklamGonderisiSec } from './ReklamGonderisiSec';
import { useGonderiKontrol } from './useGonderiKontrol';
import { useReklamFormu } from './useReklamFormu';

type Props = { gonderiId?: Sayi; setHiddenVisible: () => void };

/** The form of a new ad: first the post, then its budget. */
export function ReklamOlusturIcerik({ gonderiId, setHiddenVisible }: Props) {
  // A missing id becomes '', which starts no check; 12 becomes '12' and is checked without a
  // press.
  const kontrol = useGonderiKontrol(String(gonderiId ?? ''));
  const { gonderi, gonderiyiBirak } = kontrol;
  // Called without a post too, since hooks must run in the same order on each render.
  const form = useReklamFormu(gonderi, setHiddenVisible);
  const mesgulMu = kontrol.kontrolEdiliyor || form.kaydediliyor;
  return (
    <AcilirMenuScroll contentClassName="ph-4 pt-2">
      <Kap className={`gap-4 ${mesgulMu ? 'opacity-50' : ''}`}>
        {gonderi ? (
          <ReklamButcesi gonderi={gonderi} form={form} gonderiyiBirak={gonderiyiBirak} />
        ) : (
          <ReklamGonderisiSec kontrol={kontrol} />
        )}
      </Kap>
    </AcilirMenuScroll>
  );
}
