/*
 * Lets a reader send a message to the staff under a chosen topic, with name and address fields
 * shown to visitors only. The message text lives in a draft kept by useYaziTaslagi, while name and
 * address sit in a ref. A press runs sorunBul first, and only a message without a problem goes to
 * gidenIslem, which is given gonder. The draft and the pending send share one key, so the form's
 * busy state and its text belong to the same user id.
 */
import { useRef, useState } from 'react';
import { useApiPostObj } from '../../../api/useApiPost';
import { gidenIslem, gidenVarMi, useGiden } from '../../../base/gidenIslem';
import { useNonReactiveCallback } from '../../../base/useNonReactiveCallback';
import { CevapsizNotu } from '../../../forms/CevapsizNotu';
import { Input } from '../../../forms/Input';
import { InputAltButonV2 } from '../../../forms/InputAltButonV2';
import type { InputIslemleri } from '../../../forms/inputProps';
import { InputSelectV2 } from '../../../forms/select/InputSelectV2';
import { useYaziTaslagi } from '../../../forms/useYaziTaslagi';
import { useCeviri } from '../../../lang/useCeviri';
import { useMesajHata } from '../../../state/message/useMesaj';
import { useUyeId, useZiyaretciMi } from '../../../state/useUyeBilgileri';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { type IletisimKonusu, iletisimKonular } from './iletisimKonular';

const EN_KISA_MESAJ = 10;

type Props = { konu?: string; onBasarili: () => void };

/** Writes to the staff; who is signed in needs no name. */
export function IletisimForm({ konu, onBasarili }: Props) {
  // The texts come from the shared group, including the topic titles that are looked up by topic
  // name.
  const m = useCeviri('ortak');
  const apiPost = useApiPostObj();
  const mesajHata = useMesajHata();
  const uyeMi = !useZiyaretciMi();
  const anahtar = `iletisimTaslak${useUyeId()}`;
  const [mesaj, taslak] = useYaziTaslagi(anahtar);
  const gonderiyor = !!useGiden(anahtar);
  // The two inputs are uncontrolled, so typing in them causes no redraw; sorunBul and gonder read
  // the latest values at the press.
  const yazilan = useRef({ adi: '', email: '' });
  // An unknown or absent konu falls back to the first topic, sorunBildirimi. The initializer runs
  // once, so a later change of the prop does not move the selection.
  const [secili, setSecili] = useState<IletisimKonusu>(
    () => iletisimKonular.find((ad) => ad === konu) ?? iletisimKonular[0],
  );
  const mesajRef = useRef<Partial<InputIslemleri> | null>(null);
  // Same order as iletisimKonular, so the position of a picked title gives its topic; a title that
  // is not found leaves the selection as it was.
  const basliklar = iletisimKonular.map((ad) => m.iletisimKonular[ad]);

  // Returns the first problem only. Nine characters are refused and ten pass; a member is done
  // there, a visitor must also give name and address.
  const sorunBul = () => {
    const { adi, email } = yazilan.current;
    if (gidenVarMi(anahtar)) return m.iletisimLutfenBekleyin;
    if (!mesaj) return m.mesajinizYazin;
    if (mesaj.length < EN_KISA_MESAJ) return m.mesajMinKarakter;
    if (uyeMi) return undefined;
    if (!adi) return m.adinizYazin;
    return email ? undefined : m.epostanizYazin;
  };
  const gonder = useNonReactiveCallback(async () => {
    // Spread after the typed values, so a member's request never carries a name or address typed
    // before signing in.
    const kimden = uyeMi ? { adi: '', email: '' } : {};
    const data = { ...yazilan.current, ...kimden, mesaj, konu: m.iletisimKonular[secili] };
    const { hata } = await taslak.yolla(() => apiPost({ url: 'iletisim', data }));
    // After a failure the draft stays unmarked and onBasarili is not called, so the form remains
    // open for another try.
    if (hata) return;
    taslak.gonderildi(mesaj);
    onBasarili();
  });
  const gonderBasildi = () => {
    const sorun = sorunBul();
    if (sorun) mesajHata(sorun);
    else void gidenIslem(anahtar, true, gonder);
  };
  const yaz = (alan: 'adi' | 'email') => (yazi: string) => {
    yazilan.current[alan] = yazi;
  };

  return (
    <Kap className="p-4 gap-3">
      {!uyeMi && (
        <>
          <Input baslik={m.iletisimAdiniz} onChangeText={yaz('adi')} disabled={gonderiyor} />
          <Input
            baslik={m.iletisimEpostaniz}
            autoCapitalize="none"
            onChangeText={yaz('email')}
            disabled={gonderiyor}
          />
        </>
      )}
      <InputSelectV2
        baslik={m.iletisimKonu}
        values={basliklar}
        value={m.iletisimKonular[secili]}
        onChangeText={(baslik) => setSecili(iletisimKonular[basliklar.indexOf(baslik)] ?? secili)}
        disabled={gonderiyor}
      />
      <Kap>
        <Input
          cokluSatir
          baslik={m.iletisimMesajiniz}
          value={mesaj}
          onChangeText={taslak.yaz}
          inputFieldIslemRef={mesajRef}
          disabled={gonderiyor}
        />
        <InputAltButonV2 inputIslemRef={mesajRef} disabled={gonderiyor} />
      </Kap>
      {!gonderiyor && taslak.ulasmisMi(mesaj) && <CevapsizNotu metin="iletisimCevapsiz" />}
      <Buton className="self-end" loading={gonderiyor} onPress={gonderBasildi}>
        {m.iletisimGonder}
      </Buton>
    </Kap>
  );
}
