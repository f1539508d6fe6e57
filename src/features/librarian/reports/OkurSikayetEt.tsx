/*
 * Shows a report of a reader in one of two forms, new or already made. The navigation parameters
 * go into useOkurSikayeti, which owns the text, the flags and the requests, while this component
 * only lays them out. A new report has an editable text and a send button in the title bar. One
 * that was made has a locked text, the result if there is one, and a button to withdraw it while
 * it is undecided.
 */
import { sayisi } from '../../../base/sayisi';
import { Input } from '../../../forms/Input';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import { useGetNavParamWithProps } from '../../../links/page/useGetNavParamWithProps';
import type { YolParams } from '../../../links/routes/YolParams';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { HeaderButon } from '../../../ui/page/HeaderButon';
import { SayfaYukleniyor } from '../../../ui/page/SayfaYukleniyor';
import { UstMenu } from '../../../ui/page/UstMenu';
import { DynamicModalScroll } from '../../../ui/sheet/DynamicModalScroll';
import { useOkurSikayeti } from './useOkurSikayeti';

/** The report of a reader, in the member's own words. */
export function OkurSikayetEt(props: YolParams) {
  const { aciklama, okurAskiyaAl, gonderForm, okuruSikayetEt } = useCeviri('ortak');
  const ek = useEkMetin();
  const param = useGetNavParamWithProps(props);
  // The parameters are starting values; for an existing report the service's answer replaces some
  // of them in kayit. The rest object alan holds aciklama and yaz, which keeps the name aciklama
  // free for the translated label above.
  const { kayit, loading, loaded, silmeLoading, gonder, silmeyiSor, ...alan } = useOkurSikayeti({
    sikayetId: param('sikayetId'),
    okurId: param('okurId'),
    nedenId: param('nedenId'),
    nedenBaslik: param('nedenBaslik'),
    aciklama: param('aciklama', ''),
  });
  if (!loaded) return <SayfaYukleniyor />;
  // A durum of 0 leaves the withdraw button in place; a durum of 1 means a decision was made, and
  // the button goes.
  const { sikayetId, durum, sonuc } = kayit;
  // Read from the record and not from the navigation parameter: a successful send writes the new
  // id into kayit, and the screen then counts as an existing report with a locked text.
  const yeniMi = !sikayetId;
  return (
    <DynamicModalScroll nativeFirstSticky className="flex-1 bg-ana" contentClassName="pb-20">
      <UstMenu
        baslik={yeniMi ? okuruSikayetEt : ek('okurSikayetEdildi')}
        sagButon={
          yeniMi && (
            <HeaderButon
              className="pr-4"
              title={loading ? '...' : gonderForm}
              pasif={loading}
              onPress={() => void gonder()}
            />
          )
        }
      />
      <Kap className="ph-4 pt-4 gap-3">
        <Input baslik={okurAskiyaAl.neden} initialValue={kayit.nedenBaslik} disabled />
        <Input
          baslik={aciklama}
          value={alan.aciklama}
          cokluSatir
          disabled={loading || !yeniMi}
          onChangeText={alan.yaz}
        />
        {!!sonuc && <Input baslik={ek('sonuc')} initialValue={sonuc} disabled cokluSatir />}
        {!yeniMi && !sayisi(durum) && (
          <Buton
            className="self-end mt-2"
            disabled={silmeLoading}
            loading={silmeLoading}
            onPress={silmeyiSor}
          >
            {ek('okurBildirmektenVazgec')}
          </Buton>
        )}
      </Kap>
    </DynamicModalScroll>
  );
}
