/*
 * Tells how many readers a sample budget may reach and offers the ad form for this post. The
 * estimate depends on whether the post is a video, and the same sample sum appears in the
 * sentence.
 */
import { useCeviri } from '../../lang/useCeviri';
import type { Sayi } from '../../records/degerler';
import { Buton } from '../../ui/button/Buton';
import { IkonMtReklamlar } from '../../ui/icon/ikonlar';
import { Kap } from '../../ui/Kap';
import { Yazi } from '../../ui/Yazi';
import { ReklamOlustur } from './promote/ReklamOlustur';
import { useReklamGosterimHesapla } from './promote/useReklamGosterimHesapla';

type Props = { gonderiId: Sayi; isVideo: boolean };

/**
 * Kept as text, since hesapla takes a budget in the form in which it is typed and the sentence
 * prints it unchanged.
 */
const ORNEK_BUTCE = '20';

/** Offers to promote a post, beside its figures. */
export function GonderiIstatistikReklamBanner({ gonderiId, isVideo }: Props) {
  const { reklamOlustur, reklamBilgiBudget, numberToWords } = useCeviri('ortak');
  const hesapla = useReklamGosterimHesapla(isVideo);
  // Cut to a whole count before it is put into words: 1234.8 becomes 1234.
  const okurlar = String(numberToWords(Math.floor(hesapla(ORNEK_BUTCE))));
  return (
    <Kap className="flex-row gap-3 bg-gri rounded-3 mh-4 p-4">
      <IkonMtReklamlar fontSize={26} />
      <Kap className="flex-1 gap-2 items-start">
        <Yazi fb fontSize={16}>
          {reklamOlustur}
        </Yazi>
        <Yazi fontSize={14}>{reklamBilgiBudget(ORNEK_BUTCE, okurlar)}</Yazi>
        <ReklamOlustur gonderiId={gonderiId}>
          <Buton size="small">{reklamOlustur}</Buton>
        </ReklamOlustur>
      </Kap>
    </Kap>
  );
}
