/*
 * Resets a forgotten password in three steps: mail address, code from the mail, new password. No
 * step number is stored; it follows from the saved address and from whether the code was accepted.
 * Each step is an Adim, which sends its own form and calls onTamam when the reply carries the
 * expected field. Later steps send the earlier answers again as hidden columns.
 */
import { useEffect, useRef, useState } from 'react';
import { Bilgi } from '../../../forms/columns/Bilgi';
import { FormV2 } from '../../../forms/columns/FormV2';
import type { FormV2Props, SubmitSonucu } from '../../../forms/columns/formV2Props';
import { formCheckbox, formV2Sutun } from '../../../forms/columns/formV2Sutun';
import { useFormCaptchaEkle } from '../../../forms/columns/useFormCaptchaEkle';
import { Input } from '../../../forms/Input';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { ekranSayfasi, odakEkraniBul } from '../../../links/page/kokNavigasyon';
import { useEkraniBitir } from '../../../links/page/useEkraniBitir';
import { useLinkGirisYap } from '../../../links/useLinkGirisYap';
import { useMesajHata } from '../../../state/message/useMesaj';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { Kap } from '../../../ui/Kap';
import { UstMenu } from '../../../ui/page/UstMenu';
import { useSifreDene } from './useSifreDene';

const EN_KISA_SIFRE = 6;

/**
 * What one step hands to Adim: submitUrl and ekKontrolHataVarMi pass straight through to FormV2,
 * the rest is used by Adim itself.
 */
type AdimProps = Pick<FormV2Props, 'submitUrl' | 'ekKontrolHataVarMi'> & {
  sutunlar: Parameters<typeof useFormCaptchaEkle>[0]['sutunlar'];
  /** The field that a refusal is about. */
  odak?: string;
  /** The reply's field that says that the step is done. */
  tamamAlani: 'kod' | 'tamam';
  /**
   * Called only while the form is still open.
   */
  onTamam: () => void;
  /**
   * Runs last after a refusal, once the focus and the captcha handler have had their turn.
   */
  onHata?: (sonuc: SubmitSonucu) => void;
};

/** One of the three steps. */
function Adim({ sutunlar, odak, tamamAlani, onTamam, onHata, ...form }: AdimProps) {
  // The hook takes the step's columns and gives back those to draw, along with a handler that must
  // see every failed result.
  const [captchali, botMu] = useFormCaptchaEkle({ sutunlar });
  return (
    <FormV2
      noKapsayici
      {...form}
      sutunlar={captchali}
      onSubmitHata={(sonuc) => {
        // The last step names no field, so its refusals move no focus.
        if (odak && sonuc.formAcikMi) sonuc.focusSutun(odak);
        botMu(sonuc);
        onHata?.(sonuc);
      }}
      onSubmitBasarili={({ sonuclar, formAcikMi }) => {
        // A reply without the awaited field does not move the reader on, even if the form counts
        // it as a success.
        if (formAcikMi && (sonuclar as Record<string, unknown>)[tamamAlani]) onTamam();
      }}
    />
  );
}

/** Whether the reader is where one signs in: on its page, or on a visitor's account tab. */
function giristeMi() {
  // Without a focused screen the answer is false, and bitti then opens the sign-in page.
  const rota = odakEkraniBul()?.rota;
  return !!rota && ['giris-yap', 'hesap'].includes(ekranSayfasi(rota));
}

/** A new password for whoever can read their mail. */
export function SifremiUnuttumSayfasi() {
  const m = useCeviri('okurlar');
  const mesajHata = useMesajHata();
  const girisLinki = useLinkGirisYap();
  const bitir = useEkraniBitir();
  const sifreDene = useSifreDene();
  // Holds the address while it is typed. It must not go into the draft yet, because a filled draft
  // is what switches the page to step 2.
  const yazilan = useRef('');
  // Whoever reads the code in the mail may find this app ended by the phone: it goes on with the code.
  const [eposta, bekleyen] = useYaziTaslagi('sifremiUnuttum');
  // Leaving the page empties the draft, so the next visit starts at step 1. An app ended by the
  // phone runs no cleanup, which is why the address survives that case. The cleanup would also run
  // if bekleyen changed between renders.
  useEffect(() => () => void bekleyen.bosalt(), [bekleyen]);
  // Kept in memory only: after a restart the reader is back at step 2 and enters the code again.
  const [kodTamamMi, setKodTamamMi] = useState(false);
  const kodAdimi = kodTamamMi ? 3 : 2;
  // No address gives 1, an address gives 2, and an address with an accepted code gives 3.
  const adim = eposta ? kodAdimi : 1;
  // Copied out of step 2 as it is typed, since that form is gone by the time step 3 has to send
  // the code.
  const [kod, setKod] = useState('');
  const sakli = { hidden: true } as const;
  // Leaves this page and makes sure the reader ends up where they can sign in, without opening
  // that page a second time.
  const bitti = () =>
    bitir({
      // It was mostly opened from there.
      ac: () => {
        if (!giristeMi()) girisLinki().onPress();
      },
    });
  // Shared by the new password and its repeat.
  const sifre = { secureTextEntry: true, required: true, minUzunluk: EN_KISA_SIFRE };
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu baslik={m.sifremiUnuttum} />
      <CrossContentBase contentClassName="pt-2">
        {adim === 1 ? (
          <>
            <Bilgi>{m.sifremiUnuttumBilgi}</Bilgi>
            <Adim
              submitUrl="sifremiUnuttumV2"
              odak="eposta"
              tamamAlani="kod"
              onTamam={() => bekleyen.yaz(yazilan.current)}
              sutunlar={() => [
                formV2Sutun({
                  sutun: 'eposta',
                  baslik: m.epostaBaslik,
                  placeholder: m.epostaPlaceholder,
                  required: m.epostaRequired,
                  autoCapitalize: 'none',
                  autoFocus: true,
                  // Only notes the text; onTamam writes it to the draft once the service has
                  // accepted it.
                  onChangeText: (yeni) => {
                    yazilan.current = yeni;
                  },
                }),
              ]}
            />
          </>
        ) : (
          <Kap className="ph-4 pb-2">
            <Input disabled baslik={m.ePosta} value={eposta} />
          </Kap>
        )}
        {adim === 2 && (
          <Adim
            submitUrl="sifremiUnuttumKod"
            odak="kod"
            tamamAlani="tamam"
            onTamam={() => setKodTamamMi(true)}
            sutunlar={() => [
              formV2Sutun({ ...sakli, sutun: 'eposta', defaultValue: eposta }),
              formV2Sutun({
                sutun: 'kod',
                baslik: m.kodBaslik,
                placeholder: m.kodPlaceholder,
                required: m.kodRequired,
                onChangeText: setKod,
              }),
            ]}
          />
        )}
        {adim === 3 && (
          <Adim
            submitUrl="sifreSifirlaV2"
            tamamAlani="tamam"
            onTamam={bitti}
            onHata={async ({ sonuclar, veriler }) => {
              // If the answer was lost, the new password may already be in force. A login that
              // works proves it, so the step counts as done; the code itself is used only as that
              // proof.
              if (await sifreDene(sonuclar, { kadi: eposta, sifre: veriler.sifre })) bitti();
            }}
            ekKontrolHataVarMi={({ veriler }) => {
              // False lets the form go out; two different passwords show a message and hold it
              // back.
              if (veriler.sifre === veriler.sifretekrar) return false;
              mesajHata(m.sifreAyniDegil);
              return true;
            }}
            sutunlar={() => [
              formV2Sutun({ ...sakli, sutun: 'eposta', defaultValue: eposta }),
              formV2Sutun({ ...sakli, sutun: 'kod', defaultValue: kod }),
              formV2Sutun({ ...sifre, sutun: 'sifre', baslik: m.yeniSifreniz }),
              formV2Sutun({ ...sifre, sutun: 'sifretekrar', baslik: m.yeniSifrenizTekrar }),
              formV2Sutun({ ...formCheckbox(), sutun: 'cikisYap', baslik: m.herYerdenCikis }),
            ]}
          />
        )}
      </CrossContentBase>
    </Kap>
  );
}
