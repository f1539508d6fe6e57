/*
 * Offers the reasons for reporting a reader and opens the report form with the chosen one. The
 * okurId from navigation serves twice: it selects the reasons to fetch, and it travels on to the
 * form together with the reason's id and title.
 */
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useGetNavParamWithProps } from '../../../links/page/useGetNavParamWithProps';
import type { YolParams } from '../../../links/routes/YolParams';
import { useSabitEkranAc } from '../../../links/useLinkSabitEkran';
import type { Sayi } from '../../../records/degerler';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { NedenListesi } from './NedenListesi';
import { useBildirmeNedenleri } from './useBildirmeNedenleri';

/**
 * The parameters of the form screen. A choice made here leaves out sikayetId, which starts a new
 * report; with a sikayetId the form fetches the existing one instead.
 */
type OkurBildirimi = { okurId?: Sayi; nedenId?: Sayi; nedenBaslik?: string; sikayetId?: Sayi };

/**
 * The field names must stay those that OkurSikayetEt reads through param.
 */
export const useLinkOkurBildirDuzenle = () => useSabitEkranAc<OkurBildirimi>('OkurSikayetEt');

/** Why a reader is being reported. */
export function OkurSikayetNedenleri(props: YolParams) {
  const { bildir } = useCeviri('gonderiler');
  const ek = useEkMetin();
  const okurId = useGetNavParamWithProps(props)<Sayi>('okurId');
  const bildirDuzenle = useLinkOkurBildirDuzenle();
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={bildir.sikayetEtBaslik} />
      <NedenListesi
        kisaBilgi
        durum={useBildirmeNedenleri('okurBildirNedenler', okurId)}
        soru={ek('okurBildirmeSorusu')}
        sec={({ id, baslik }) => bildirDuzenle({ okurId, nedenId: id, nedenBaslik: baslik })}
      />
    </Kap>
  );
}
