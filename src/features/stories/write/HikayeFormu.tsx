/*
 * Shows the fields of a story and sends them when the member presses the button. The values live
 * in the draft store taslak, not in component state: each field writes its part with taslak.yaz,
 * the store notifies, and the form draws again from the new snapshot. The same snapshot holds the
 * last saved values, which decide whether leaving needs a guard, and giden, which locks the form
 * while a request is under way. Saving checks for gaps first and calls gonder when there are none.
 */
import { useRef, useState, useSyncExternalStore } from 'react';
import type { IslemIzniSonucu } from '../../../api/useIslemIzni';
import { derlemeBilgileri } from '../../../base/config/derlemeBilgileri';
import { useLog } from '../../../base/log/useLog';
import { nu } from '../../../base/nu';
import { ayniIdlerMi } from '../../../forms/content/ayniIdlerMi';
import { InputIcerik } from '../../../forms/content/InputIcerik';
import { Input } from '../../../forms/Input';
import { InputAltButonV2 } from '../../../forms/InputAltButonV2';
import { InputSwitchV2 } from '../../../forms/InputSwitchV2';
import type { InputIslemleri } from '../../../forms/inputProps';
import { InputSelectV2 } from '../../../forms/select/InputSelectV2';
import { useCeviri } from '../../../lang/useCeviri';
import { useGeriDurdur } from '../../../links/page/useGeriDurdur';
import { useMesajHata } from '../../../state/message/useMesaj';
import { Buton } from '../../../ui/button/Buton';
import { ButonIkon } from '../../../ui/button/ButonIkon';
import { CrossContentBase } from '../../../ui/CrossContentBase';
import { IkonMtKod } from '../../../ui/icon/ikonlar';
import { Kap } from '../../../ui/Kap';
import { IslemEngeli } from '../../../ui/page/IslemEngeli';
import { UstMenu } from '../../../ui/page/UstMenu';
import { hikayeDegistiMi, hikayeEksigi } from './hikayeEksigi';
import type { HikayeBaslangici } from './useHikayeBaslangici';
import { useHikayeGonder } from './useHikayeGonder';

const EN_COK_KONU = 7;

type Props = {
  /** Empty for a new story. */
  id: string;
  baslangic: HikayeBaslangici;
  sayfaBasligi: string;
  /** Why the member may not begin a story now. */
  engel?: IslemIzniSonucu;
  yenidenYukle: () => void;
};

export function HikayeFormu({ id, baslangic, sayfaBasligi, engel, yenidenYukle }: Props) {
  const m = useCeviri('bolumler').hikayeForm;
  const { bekleyiniz } = useCeviri('ortak');
  const mesajHata = useMesajHata();
  const log = useLog('HikayeEkleForm');
  const { taslak } = baslangic;
  // React compares snapshots by identity, so taslak.oku must return the same object until
  // something changes; a fresh one at each call would render without end. Both functions are
  // passed bare and must work without their `this`.
  const { degerler: alanlar, kayitli, giden } = useSyncExternalStore(taslak.dinle, taslak.oku);
  const [debugAcik, setDebugAcik] = useState(false);
  // Focus handles of the two text fields, used by the return key, by the check before saving and
  // by the button row under the description.
  const baslikAlani = useRef<Partial<InputIslemleri>>(null);
  const aciklamaAlani = useRef<Partial<InputIslemleri>>(null);
  const gonder = useHikayeGonder(id, taslak);
  const gonderiliyor = !!giden;
  // The guard is off during sending, when the values still differ from the saved ones but are
  // already on their way. It receives taslak.vazgec for giving the changes up.
  useGeriDurdur(!gonderiliyor && hikayeDegistiMi(alanlar, kayitli), taslak.vazgec);

  const kaydetBasildi = async () => {
    if (gonderiliyor) return mesajHata(bekleyiniz);
    // A complete form yields nothing, and the empty array then leaves both names undefined.
    // Otherwise eksik is the key of the message to show.
    const [eksik, alan] = hikayeEksigi(alanlar) ?? [];
    if (eksik) {
      mesajHata(m[eksik]);
      // Some gaps may name no field, and then the message stands alone. A named field other than
      // 'baslik' sends the focus to the description.
      if (alan) (alan === 'baslik' ? baslikAlani : aciklamaAlani).current?.focus?.();
      return;
    }
    await gonder();
  };

  // Locks the text fields and the save button. The selects, topics and switch look at gonderiliyor
  // alone, so they still respond while engel is set.
  const yazilamaz = gonderiliyor || !!engel;
  // Shared props of the four selects. The computed key writes just the field concerned:
  // secim('dilId') turns a choice of '3' into { dilId: '3' } and leaves the others as they are.
  const secim = (alan: 'kategoriId' | 'telifId' | 'hedefKitleId' | 'dilId') => ({
    required: true,
    disabled: gonderiliyor,
    value: alanlar[alan],
    onChangeText: (yeni: string) => taslak.yaz({ [alan]: yeni }),
  });
  // The select hands back a string, so both ids go through nu before the strict comparison. If
  // none matches, the field shows no explanation.
  const telif = baslangic.telifler.find((biri) => nu(biri.id) === nu(alanlar.telifId));
  // The topics field does more than store its choice: when ayniIdlerMi finds the picked ids the
  // same as the saved ones, the saved ids and topics themselves are written back. Adding a topic
  // and taking it away again thus leaves these fields equal to kayitli, and the back guard does
  // not count them as a change. The switch stores 1 or 0, not a boolean.
  return (
    <Kap className="flex-1 bg-ana">
      <UstMenu
        baslik={sayfaBasligi}
        sagButon={
          <Kap className="flex-row items-center gap-2 mr-4">
            {derlemeBilgileri.beta && (
              <ButonIkon
                size="small"
                variant="cizgi"
                Ikon={IkonMtKod}
                onPress={() => setDebugAcik(!debugAcik)}
              />
            )}
            <Buton
              size="small"
              variant={gonderiliyor ? 'gri' : undefined}
              loading={gonderiliyor}
              disabled={yazilamaz}
              onPress={() => void kaydetBasildi()}
            >
              {id ? m.GUNCELLE : m.PAYLAS}
            </Buton>
          </Kap>
        }
      />
      <CrossContentBase contentClassName="ph-4 pt-4 gap-5">
        {derlemeBilgileri.beta && debugAcik && (
          <Kap className="flex-row flex-wrap gap-2">
            <Buton size="small" variant="cizgi" onPress={yenidenYukle}>
              {m.debugIlkYukleme}
            </Buton>
            <Buton
              size="small"
              variant="cizgi"
              onPress={() => log(alanlar.baslik, alanlar.konularId, alanlar.aciklama)}
            >
              {m.debugDurumYaz}
            </Buton>
          </Kap>
        )}
        <IslemEngeli engel={engel} />
        <Input
          baslik={m.baslik}
          required
          inputFieldIslemRef={baslikAlani}
          value={alanlar.baslik}
          onChangeText={(baslik) => taslak.yaz({ baslik })}
          disabled={yazilamaz}
          returnKeyType="next"
          onSubmitEditing={() => aciklamaAlani.current?.focus?.()}
        />
        <Kap>
          <Input
            baslik={m.aciklama}
            required
            inputFieldIslemRef={aciklamaAlani}
            value={alanlar.aciklama}
            onChangeText={(aciklama) => taslak.yaz({ aciklama })}
            disabled={yazilamaz}
            cokluSatir
            className="min-h-18"
            placeholder={m.aciklamaPlaceholder}
          />
          <InputAltButonV2
            inputIslemRef={aciklamaAlani}
            disabled={gonderiliyor}
            className="ml-eksi-3 md-:ml-eksi-6"
          />
        </Kap>
        <InputSelectV2
          {...secim('kategoriId')}
          baslik={m.kategori}
          values={baslangic.kategoriler}
        />
        <InputIcerik
          turu="konular"
          baslik={m.konular}
          limit={EN_COK_KONU}
          secili={alanlar.konular}
          disabled={gonderiliyor}
          onChangeText={(konularId, konular) =>
            taslak.yaz(
              ayniIdlerMi(konularId, kayitli.konularId)
                ? { konularId: kayitli.konularId, konular: kayitli.konular }
                : { konularId, konular },
            )
          }
        />
        <InputSelectV2
          {...secim('telifId')}
          baslik={m.telifHakki}
          values={baslangic.telifler}
          bilgi={telif?.aciklama}
        />
        <InputSelectV2
          {...secim('hedefKitleId')}
          baslik={m.hedefKitle}
          values={baslangic.hedefKitleler}
        />
        <InputSelectV2 {...secim('dilId')} baslik={m.dil} values={baslangic.diller} />
        <InputSwitchV2
          baslik={m.yetiskinIcerigiMi}
          value={!!alanlar.yetiskinIcerikMi}
          disabled={gonderiliyor}
          onValueChange={(acikMi) => taslak.yaz({ yetiskinIcerikMi: acikMi ? 1 : 0 })}
          className="bg-gri rounded-2 p-4"
        />
        <Kap className="h-10" />
      </CrossContentBase>
    </Kap>
  );
}
