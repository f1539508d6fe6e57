/*
 * Offers the reasons for reporting a post or a comment and opens the form with the chosen one. The
 * outer component draws the frame and reads the parameters; the inner one loads the reasons and
 * holds the link. The reasons are fetched by the post's islemId even when a comment is meant, and
 * yorumId is merely carried on to the form.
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
 * Fields are optional because the type serves two steps: the list of reasons starts from islemId
 * and yorumId, and the reason's fields join when one is chosen.
 */
export type GonderiBildirimi = {
  islemId?: Sayi;
  /** The comment that is meant: the service gets its post's id. */
  yorumId?: Sayi;
  nedenId?: Sayi;
  /**
   * Travels as text so that the form can show the reason without another request.
   */
  nedenBaslik?: string;
};

export const useLinkGonderiBildir = () => useSabitEkranAc<GonderiBildirimi>('SikayetEt');

function SikayetNedenleriIcBase({ islemId, yorumId }: GonderiBildirimi) {
  const ek = useEkMetin();
  const bildir = useLinkGonderiBildir();
  return (
    <NedenListesi
      kalinSoru
      durum={useBildirmeNedenleri('gonderiBildirNedenler', islemId)}
      soru={ek('gonderiBildirmeSorusu')}
      sec={({ id, baslik }) => bildir({ islemId, yorumId, nedenId: id, nedenBaslik: baslik })}
    />
  );
}

/** Why a post or a comment is being reported. */
export function SikayetNedenleri(props: YolParams) {
  const { bildir } = useCeviri('gonderiler');
  const param = useGetNavParamWithProps(props);
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={bildir.sikayetNedenleriBaslik} />
      <SikayetNedenleriIcBase islemId={param<Sayi>('islemId')} yorumId={param<Sayi>('yorumId')} />
    </Kap>
  );
}
