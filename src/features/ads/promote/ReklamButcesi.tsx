/*
 * Shows the chosen post and asks for a total budget and, if wanted, a daily limit. The values, the
 * refs and the saving state live in form; this component draws them and works out a hint for each
 * field with ipucu. The hints only inform: they do not disable the save button, so what may be
 * saved is up to form.kaydet.
 */
import { nu } from '../../../base/nu';
import { focusHooksInput } from '../../../base/odak';
import { Input } from '../../../forms/Input';
import { useCeviri } from '../../../lang/useCeviri';
import { useEkMetin } from '../../../lang/useEkMetin';
import type { Gonderi } from '../../../records/gonderi';
import { Buton } from '../../../ui/button/Buton';
import { Dugme } from '../../../ui/Dugme';
import { Kap } from '../../../ui/Kap';
import { Yazi } from '../../../ui/Yazi';
import { GonderiMinimalBase } from '../../posts/GonderiMinimalBase';
import type { ReklamFormu } from './useReklamFormu';
import { useReklamGosterimHesapla } from './useReklamGosterimHesapla';
import { useReklamPanelConfig } from './useReklamPanelConfig';

/**
 * gonderiyiBirak runs from the change button, which is disabled while saving so that the post
 * stays the same until the save has ended.
 */
type Props = { gonderi: Gonderi; form: ReklamFormu; gonderiyiBirak: () => void };

/**
 * The names are those of the Input props, since the result of ipucu is spread straight into the
 * field.
 */
type Ipucu = { bilgi: string; bilgiTuru: 'bilgi' | 'hata' };

/** The second step of an ad: what it may cost. */
export function ReklamButcesi({ gonderi, form, gonderiyiBirak }: Props) {
  const { kaydet, numberToWords } = useCeviri('ortak');
  const ek = useEkMetin();
  const { minToplamButce, minGunlukButce } = useReklamPanelConfig();
  // Videos get an estimate of their own, so the kind of the post is settled here once for both
  // fields.
  const hesapla = useReklamGosterimHesapla(gonderi.turu === 'videolar');
  const { toplam, gunluk, kaydediliyor } = form;

  // Picks one of three texts for a field: bos while there is no usable sum, az below the minimum,
  // otherwise tahmin with the estimated views. Only az is shown as an error.
  const ipucu = (
    tutar: string,
    enAz: unknown,
    az: string,
    tahmin: (gosterim: string) => string,
    bos: string,
  ): Ipucu => {
    const tam = nu(tutar);
    // Written as a negation so that NaN lands here too; tam <= 0 would be false for it and let it
    // through.
    if (!(tam > 0)) return { bilgi: bos, bilgiTuru: 'bilgi' };
    // The minimum itself is enough: with 50, a sum of 49 is an error and 50 gets an estimate. If
    // enAz is undefined, Number makes it NaN, the comparison is false and no sum counts as too
    // small.
    if (tam < Number(enAz)) return { bilgi: az, bilgiTuru: 'hata' };
    // hesapla gets the text as typed, not tam. Its result is cut to a whole number before it is
    // put into words.
    const gosterim = String(numberToWords(Math.floor(hesapla(tutar))));
    return { bilgi: tahmin(gosterim), bilgiTuru: 'bilgi' };
  };
  // The post is a preview that takes no touches. Submitting the total moves to the daily field if
  // that is open and otherwise does nothing; submitting the daily field saves. Until gunlukVarMi
  // is true, a link stands in the daily field's place and opens it through form.gunlukEkle.
  return (
    <>
      <Kap className="flex-row items-center justify-between gap-2">
        <Yazi fb className="shrink-1">
          {ek('reklamGonderisi')}
        </Yazi>
        <Buton size="small" variant="text" disabled={kaydediliyor} onPress={gonderiyiBirak}>
          {ek('gonderiyiDegistir')}
        </Buton>
      </Kap>
      <Kap className="pointer-events-none">
        <GonderiMinimalBase gonderi={gonderi} disabled isOnEkran={false} isOnEkranaYakin={false} />
      </Kap>
      <Input
        baslik={ek('toplamTutar')}
        required
        placeholder={ek('ornek')('500')}
        value={toplam}
        onChangeText={form.setToplam}
        disabled={kaydediliyor}
        inputFieldRef={form.toplamRef}
        onSubmitEditing={() => form.gunlukVarMi && focusHooksInput(form.gunlukRef)}
        {...ipucu(
          toplam,
          minToplamButce,
          ek('toplamEnAz')(minToplamButce),
          (gosterim) => ek('toplamTahmini')(toplam, gosterim),
          ek('toplamBilgi'),
        )}
      />
      {form.gunlukVarMi ? (
        <Input
          baslik={ek('gunlukSinir')}
          placeholder={ek('ornek')('50')}
          sayi
          value={gunluk}
          onChangeText={form.setGunluk}
          disabled={kaydediliyor}
          inputFieldRef={form.gunlukRef}
          onSubmitEditing={() => void form.kaydet()}
          {...ipucu(
            gunluk,
            minGunlukButce,
            ek('gunlukEnAz')(minGunlukButce),
            (gosterim) => ek('gunlukTahmini')(gosterim),
            ek('gunlukBilgi'),
          )}
        />
      ) : (
        <Dugme className="flex-row flex-wrap pv-1 active:opacity-65__i" onPress={form.gunlukEkle}>
          <Yazi color="mavi">{ek('gunlukSinirEkle')}</Yazi>
          <Yazi silik>{` ${ek('istegeBaglidir')}`}</Yazi>
        </Dugme>
      )}
      <Buton size="large" loading={kaydediliyor} onPress={() => void form.kaydet()}>
        {kaydet}
      </Buton>
    </>
  );
}
