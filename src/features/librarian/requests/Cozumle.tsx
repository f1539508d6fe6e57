/*
 * Asks a librarian to describe one action on a request and sends it. useIslemOncesi asks the
 * service beforehand, and its answer decides whether a refusal, a loading sign or the form is
 * shown. The text lives in a draft, which is also handed to useIslemTamamla; that hook supplies
 * gonder and the gonderiyor flag that locks the field and the button.
 */
import { CevapsizNotu } from '../../../forms/CevapsizNotu';
import { Input } from '../../../forms/Input';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { useGetNavParam } from '../../../links/page/useGetNavParam';
import type { Sayi } from '../../../records/degerler';
import type { IstekIslemi } from '../../../records/kutuphaneciIstegi';
import { useUyeId } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { SayfaMesaj } from '../../../ui/page/SayfaMesaj';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import { useIslemOncesi } from '../useIslemOncesi';
import { useIslemTamamla } from '../useIslemTamamla';
import { useLinkIstek } from './useLinkIstek';

/**
 * The props stand in for navigation parameters of the same names. Without a baslik the form has no
 * title bar.
 */
type Props = { id?: Sayi; islem?: IstekIslemi; baslik?: string };

/** The form of one action on a request. */
export function Cozumle(props: Props) {
  const param = useGetNavParam();
  const id = param<Sayi>('id', props.id ?? '');
  const islem = param('islem', props.islem);
  const baslik = param('baslik', props.baslik);
  const istekLinki = useLinkIstek();
  const { cevap, redMi } = useIslemOncesi('kutuphanecilik/istekler/islem', id);
  // The key holds the action, the request and the member, so two actions on the same request keep
  // separate texts. For "ilgileniyorum" the field starts with a ready sentence that can be sent as
  // it is; other actions start empty.
  const [aciklama, taslak] = useYaziTaslagi(
    `istekIslemi-${islem}-${id}-${useUyeId()}`,
    islem === 'ilgileniyorum' ? 'İlgileniyorum' : '',
  );
  const { gonder, gonderiyor } = useIslemTamamla(
    'kutuphanecilik/istekler/islem-tamam',
    id,
    taslak,
    () => istekLinki({ istekId: id }),
  );

  // The refusal has to be tested first. If cevap were missing as well, the next line would show
  // the loading sign in its place.
  if (redMi) return <SayfaMesaj menuBaslik={baslik} mesajBaslik={cevap?.hataMesaji} />;
  // From here on the service has answered without a refusal, so the form may be filled in.
  if (!cevap) return <Yukleniyor className="bg-ana" />;
  return (
    <Kap className="flex-1 bg-ana">
      {!!baslik && <UstMenu baslik={baslik} />}
      <CrossContentBase contentClassName="p-4 gap-4">
        <Input
          baslik="Açıklama"
          bilgi="Lütfen yaptığınız işlem hakkında bilgi verin."
          cokluSatir
          className="min-h-25"
          autoFocus
          value={aciklama}
          disabled={gonderiyor}
          onChangeText={taslak.yaz}
        />
        {!gonderiyor && taslak.ulasmisMi(aciklama) && <CevapsizNotu metin="islemCevapsiz" />}
        <Buton
          className="self-end"
          disabled={gonderiyor}
          onPress={() => void gonder({ islem, id, aciklama })}
        >
          {gonderiyor ? 'GÖNDER...' : 'GÖNDER'}
        </Buton>
      </CrossContentBase>
    </Kap>
  );
}
