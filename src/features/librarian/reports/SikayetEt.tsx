/*
 * Sends a report about a post or a comment, for a reason chosen on the screen before. SikayetEt
 * reads the parameters and SikayetEtForm builds the form: two hidden id columns, then the visible
 * ones from useBildirimSutunlari. The visible columns, the fetch callback and the sending all pass
 * through the draft from useFormTaslagi. A successful send closes this screen and the one under
 * it.
 */
import { FormV2 } from '../../../forms/columns/FormV2';
import { formV2Sutun } from '../../../forms/columns/formV2Sutun';
import { useFormTaslagi } from '../../../forms/columns/useFormTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkraniBitir } from '../../../links/page/useEkraniBitir';
import { useGetNavParamWithProps } from '../../../links/page/useGetNavParamWithProps';
import type { YolParams } from '../../../links/routes/YolParams';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yukleniyor } from '../../../ui/page/Yukleniyor';
import type { GonderiBildirimi } from './SikayetNedenleri';
import { useBildirimSutunlari } from './useBildirimSutunlari';

function SikayetEtForm({ islemId, yorumId = '', nedenId, nedenBaslik }: GonderiBildirimi) {
  const sutunlar = useBildirimSutunlari(nedenBaslik);
  const ekraniBitir = useEkraniBitir();
  // yorumId is not among the form's columns; here it only keeps drafts apart. With islemId 7 a
  // report of the post uses "sikayet-7-", and one of its comment 12 uses "sikayet-7-12". The
  // default of '' keeps the word "undefined" out of the key.
  const taslak = useFormTaslagi(`sikayet-${islemId}-${yorumId}`, true);
  // Shared by both id columns: the member doesn't see them, yet the form treats them as required.
  const gizli = { hidden: true, required: true };
  // Stays below the hooks, since React needs the same hooks in each drawing. The form waits for
  // the draft and is mounted anew when surum changes.
  if (!taslak.hazirMi) return <Yukleniyor className="pv-25" />;
  return (
    <FormV2
      key={taslak.surum}
      submitUrl="gonderiBildir"
      sutunlar={() => [
        formV2Sutun({ ...gizli, sutun: 'islemId', baslik: 'islemId', defaultValue: islemId }),
        formV2Sutun({ ...gizli, sutun: 'nedenId', baslik: 'nedenId', defaultValue: nedenId }),
        ...taslak.sutunlariIzle(sutunlar),
      ]}
      onBilgiCekildi={taslak.onBilgiCekildi}
      gonder={taslak.gonder}
      onSubmitBasarili={() => {
        // The list of reasons goes with the form.
        ekraniBitir({ kapanan: 2 });
      }}
    />
  );
}

/** What is wrong with a post, in the member's own words. */
export function SikayetEt(props: YolParams) {
  const { bildir } = useCeviri('gonderiler');
  const param = useGetNavParamWithProps(props);
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={bildir.sikayetEtBaslik} />
      <SikayetEtForm
        islemId={param('islemId')}
        yorumId={param('yorumId')}
        nedenId={param('nedenId')}
        nedenBaslik={param('nedenBaslik')}
      />
    </Kap>
  );
}
