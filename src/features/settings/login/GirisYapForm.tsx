/*
 * Draws the login form, while useGirisFormu holds its values and does the sending. That hook hands
 * over ready props for the two fields, and its loading flag locks the inputs while a request runs.
 * The captcha is drawn only once the hook has set captchaMi.
 */
import { Input } from '../../../forms/Input';
import { InputRecaptcha } from '../../../forms/InputRecaptcha';
import { useCeviri } from '../../../lang/useCeviri';
import { useLinkDynamic } from '../../../links/useLinkDynamic';
import { useUyeDurum } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { useLinkKaydol } from '../useLinkKaydol';
import { useGirisFormu } from './useGirisFormu';
import { useGirisSartlar } from './useGirisSartlar';

export function GirisYapForm() {
  const m = useCeviri('okurlar');
  const { yaziBuyut } = useCeviri('ortak');
  // A member sees the wording for adding an account; the request is the same for both.
  const uyeMi = useUyeDurum();
  const link = useLinkDynamic();
  const kaydolLinki = useLinkKaydol();
  const sartlar = useGirisSartlar(true);
  // kadi and sifre are bundles of input props. They are spread first in the markup, so the props
  // written after them win. doluMu only greys the button: a press still reaches gonder, which then
  // says what is missing.
  const { kadi, sifre, loading, ...form } = useGirisFormu();
  return (
    <CrossContentBase contentClassName="items-center p-4">
      <Kap className="w-full max-w-100 gap-3">
        <Input
          {...kadi}
          baslik={m.girisKadiBaslik}
          placeholder={m.girisKadiPlaceholder}
          autoCapitalize="none"
          disabled={loading}
        />
        <Input
          {...sifre}
          tipSifre
          baslik={m.sifreBaslik}
          placeholder={m.sifrePlaceholder}
          disabled={loading}
        />
        {form.captchaMi && (
          <InputRecaptcha
            required
            onChangeText={form.captchaDegisti}
            disabled={loading}
            loading={loading}
          />
        )}
        <Kap className="flex-row flex-wrap justify-end gap-2">
          <Buton variant="text" onPress={link('sifremi-unuttum')}>
            {m.sifremiUnuttum}
          </Buton>
          <Buton
            loading={loading}
            variant={form.doluMu ? undefined : 'gri'}
            onPress={() => void form.gonder()}
          >
            {yaziBuyut(uyeMi ? m.girisHesapEkle : m.girisYap)}
          </Buton>
        </Kap>
        {sartlar}
        <Buton noYaziTekSatir variant="text" className="self-center" onPress={kaydolLinki()}>
          {m.hesabinizYokMu}
        </Buton>
      </Kap>
    </CrossContentBase>
  );
}
