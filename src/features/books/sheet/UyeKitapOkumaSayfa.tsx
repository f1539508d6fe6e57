/*
 * Shows the page the member has reached and opens a menu to change it, together with the setting
 * for who may see it. The inputs hold text, which useDuzenlenen keeps beside the saved values;
 * kaydet turns it into numbers, checks it and sends it. After success the sent numbers become the
 * saved ones and the menu closes. A finished book has only a total, and the page reached follows
 * it.
 */
import { useRef } from 'react';
import { useApiGet } from '../../../api/useApiGet';
import { useSetDataDegisim } from '../../../api/useSetDataDegisim';
import { gidenIslem, useGiden } from '../../../base/gidenIslem';
import { nu } from '../../../base/nu';
import { Input } from '../../../forms/Input';
import type { InputIslemleri } from '../../../forms/inputProps';
import { useCeviri } from '../../../lang/useCeviri';
import type { ApiCevabi } from '../../../records/ApiCevabi';
import type { Sayi } from '../../../records/degerler';
import type { Gonderi } from '../../../records/gonderi';
import { useMesaj } from '../../../state/message/useMesaj';
import { Buton } from '../../../ui/button/Buton';
import { Kap } from '../../../ui/Kap';
import { AcilirMenu } from '../../../ui/sheet/AcilirMenu';
import { AcilirMenuScroll } from '../../../ui/sheet/AcilirMenuScroll';
import UyeAyar from '../../settings/UyeAyar';
import { AyarSatiri } from './AyarSatiri';
import { kitapIslemi } from './kitapIslemi';
import type { UyeKitapDurumu } from './UyeKitapDurumu';
import { useDuzenlenen } from './useDuzenlenen';

type Props = { kitapId: Sayi; okumaSayi: number } & Pick<UyeKitapDurumu, 'sayfaVeri' | 'soruldu'>;
type Cevap = ApiCevabi & { gonderi?: Gonderi };

/**
 * These match the positions in the status list of UyeKitapOkuma.
 */
const OKUDU = 1;
const OKUYOR = 2;
/**
 * Empty or unreadable input counts as 0, which the checks in kaydet treat as "not given".
 */
const sayfaNo = (deger: unknown) => nu(deger) || 0;
/**
 * Turns 0 into an empty text, so an unknown page leaves the input blank instead of showing "0".
 */
const yazisi = (deger: unknown) => String(sayfaNo(deger) || '');

/** How far the member has read, and who may see it. */
export function UyeKitapOkumaSayfa({ kitapId, okumaSayi, sayfaVeri, soruldu }: Props) {
  const m = useCeviri('kitaplar');
  const { mesajHata } = useMesaj();
  const apiGet = useApiGet();
  const yayinla = useSetDataDegisim();
  const toplamRef = useRef<Partial<InputIslemleri>>(null);
  const simdikiRef = useRef<Partial<InputIslemleri>>(null);
  const { kayitli, simdiki, yaz, kaydedildi } = useDuzenlenen(
    { sayfa: yazisi(sayfaVeri?.sayfa), sayfa2: yazisi(sayfaVeri?.sayfa2) },
    soruldu,
  );
  const anahtar = kitapIslemi('kitapSayfaGuncelle', kitapId);
  const kaydediyor = !!useGiden(anahtar);
  // A book without a status (-1) or only planned (0) has no pages to tell. The return has to stay
  // below the hooks.
  if (okumaSayi < OKUDU) return null;
  const bittiMi = okumaSayi === OKUDU;

  // Puts the cursor into the input that needs correcting; the ref is empty while that input is not
  // mounted.
  const uyar = (alan: typeof toplamRef, mesaj: string) => {
    alan.current?.focus?.();
    mesajHata(mesaj);
  };
  const kaydet = (kapat: () => void) => {
    const sayfa = sayfaNo(simdiki.sayfa);
    const sayfa2 = sayfaNo(simdiki.sayfa2);
    // Compared as numbers, so a difference in the text alone sends nothing.
    const ayniMi = sayfa === sayfaNo(kayitli.sayfa) && sayfa2 === sayfaNo(kayitli.sayfa2);
    if (kaydediyor || ayniMi) return;
    // The order decides which message comes first: the total, then the page reached, then their
    // relation. For a book being read, 320 of 300 is stopped by the last check, while 300 of 300
    // passes.
    if (!sayfa) return uyar(toplamRef, m.kitapToplamKacSayfa);
    if (!bittiMi && !sayfa2) return uyar(simdikiRef, m.suAndaKacinciSayfa);
    if (!bittiMi && sayfa2 > sayfa) return uyar(toplamRef, m.okudugunuzSayfaBuyukOlamaz);
    // A finished book is sent as read to its end: a total of 250 gives 250 for both.
    const yeni = { sayfa, sayfa2: bittiMi ? sayfa : sayfa2 };
    void gidenIslem(anahtar, true, async () => {
      const { hata, gonderi } = await apiGet<Cevap>('kitapSayfaGuncelle', { id: kitapId, ...yeni });
      // After an error the menu stays open with what was typed.
      if (hata) return;
      if (gonderi) yayinla('gonderi', gonderi);
      // Goes through yazisi again, so the saved text has the same form as the text made from the
      // server's record.
      kaydedildi({ sayfa: yazisi(yeni.sayfa), sayfa2: yazisi(yeni.sayfa2) });
      kapat();
    });
  };

  // For a finished book the input for the page reached is left out, and typing the total writes
  // both values. The line outside the menu shows "120 / 300" only while the book is being read;
  // with the other statuses it shows the total alone.
  return (
    <AcilirMenu
      className="self-start max-w-full"
      baslik={m.sayfayiAyarla}
      nativeIsHasInput
      icerik={({ setHiddenVisible }) => (
        <AcilirMenuScroll contentClassName="ph-4 pt-2 gap-4">
          {!bittiMi && (
            <Input
              baslik={m.kacincisayfadasiniz}
              sayi
              autoFocus
              value={simdiki.sayfa2}
              onChangeText={(sayfa2) => yaz({ sayfa2 })}
              onSubmitEditing={() => kaydet(setHiddenVisible)}
              inputFieldIslemRef={simdikiRef}
            />
          )}
          <Input
            baslik={m.toplamKacSayfa}
            sayi
            value={simdiki.sayfa}
            onChangeText={(sayfa) => yaz(bittiMi ? { sayfa, sayfa2: sayfa } : { sayfa })}
            onSubmitEditing={() => kaydet(setHiddenVisible)}
            inputFieldIslemRef={toplamRef}
          />
          <Kap className="flex-row items-center gap-3">
            <Kap className="flex-1">
              {!!sayfaVeri?.gizlilik && <UyeAyar veri={sayfaVeri.gizlilik} soruldu={soruldu} />}
            </Kap>
            <Kap className="flex-1">
              <Buton loading={kaydediyor} onPress={() => kaydet(setHiddenVisible)}>
                {m.guncelle}
              </Buton>
            </Kap>
          </Kap>
        </AcilirMenuScroll>
      )}
    >
      <AyarSatiri>
        {m.sayfaLabel +
          (okumaSayi === OKUYOR && simdiki.sayfa2 ? `${simdiki.sayfa2} / ` : '') +
          simdiki.sayfa}
      </AyarSatiri>
    </AcilirMenu>
  );
}
