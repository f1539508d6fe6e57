/*
 * Draws both steps of the address change on one screen and leaves the work to useYeniEposta. The
 * waiting address is the switch: without one the form asks for the new address, and for the
 * password where `sifreliMi` says so; with one the address is locked and the field for the code
 * appears. The single button submits whichever step is open.
 */
import { Input } from '../../../forms/Input';
import { useCeviri } from '../../../lang/useCeviri';
import { Buton } from '../../../ui/button/Buton';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { Yazi } from '../../../ui/Yazi';
import { useYeniEposta } from './useYeniEposta';

/** Gives the account another address. */
export function YeniEposta() {
  const m = useCeviri('ayarlar');
  // `yaz` is called while drawing, with the name of a field, and returns the handler for that
  // field.
  const { bekleyenAdres, gonderiyor, alanlar, yaz, ...form } = useYeniEposta();
  // The waiting address is the `key` of the first input as well. When it changes, that input is
  // mounted anew and starts from it, which also fills in an address kept from before the app was
  // ended.
  const kodMu = !!bekleyenAdres;
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={m.yeni_eposta_baslik} />
      <CrossContentBase contentClassName="p-4 gap-3">
        <Yazi silik>{m.yeni_eposta_bilgi}</Yazi>
        <Input
          key={bekleyenAdres}
          initialValue={bekleyenAdres}
          baslik={m.yeni_eposta_yeni_adres}
          placeholder={m.yeni_eposta_placeholder}
          autoCapitalize="none"
          inputFieldRef={alanlar.yeniEposta}
          onChangeText={yaz('yeniEposta')}
          bilgi={form.not}
          bilgiTuru={form.uygunDegil ? 'hata' : 'bilgi'}
          disabled={gonderiyor || kodMu}
        />
        {!kodMu && form.sifreliMi && (
          <Input
            tipSifre
            baslik={m.yeni_eposta_sifre}
            placeholder={m.yeni_eposta_sifre_placeholder}
            inputFieldRef={alanlar.sifre}
            onChangeText={yaz('sifre')}
            disabled={gonderiyor}
          />
        )}
        {kodMu && (
          <>
            <Input
              baslik={m.yeni_eposta_onay_kodu}
              inputFieldRef={alanlar.kod}
              onChangeText={yaz('kod')}
              disabled={gonderiyor}
            />
            <Yazi color="kirmizi">{m.yeni_eposta_onay_bilgi}</Yazi>
          </>
        )}
        <Buton
          className="self-end"
          loading={gonderiyor}
          onPress={() => void (kodMu ? form.koduGonder() : form.adresiGonder())}
        >
          {kodMu ? m.yeni_eposta_onayla : m.yeni_eposta_gonader}
        </Buton>
      </CrossContentBase>
    </Kap>
  );
}
