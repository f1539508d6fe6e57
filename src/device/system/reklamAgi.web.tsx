/*
 * Imitates the ad network in the preview. Its asynchronous calls pass through cevapla, which
 * records them and, with `down`, makes them fail; banners report back after a delay. The consent
 * choice lives in tercih until the page reloads: the form writes it, and the consent status and
 * the preferences read it.
 */
import { useEffect, useEffectEvent } from 'react';
import { Text, View, type ViewStyle } from 'react-native';
import { kaydet } from './kayit.web';
import { type ReklamAgi, type ReklamBanneriProps, reklamOlculeri } from './reklamAgiTuru';

/** `?ads=failed,consent` in the address: no ad loads, a consent form is due; `down`: nothing answers. */
const ayarlar = new Set((new URLSearchParams(window.location.search).get('ads') ?? '').split(','));
/**
 * Milliseconds until a banner reports or a native ad arrives.
 */
const YUKLENME = 400;

const kutu: ViewStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '#7aa6c2',
};
const yazi = { fontSize: 12, color: '#fff' };
const tercih: { kisisel?: boolean } = {};

const yerelReklam = { baslik: 'Kitap kokusu seven kupalar', birak: () => {} };

async function cevapla<T>(islem: string, deger: T, ...degerler: unknown[]): Promise<T> {
  kaydet('reklamAgi', islem, ...degerler);
  if (ayarlar.has('down')) throw new Error('The ad network does not answer');
  return deger;
}

function Banner({ birim, boyut, kisiselOlmasin, onYuklendi, onYuklenemedi }: ReklamBanneriProps) {
  // Sees the newest callbacks without being a dependency of the effect, so a parent that passes
  // new functions on each render doesn't restart the timer.
  const bitti = useEffectEvent(() => {
    if (ayarlar.has('failed') || ayarlar.has('down')) onYuklenemedi();
    else onYuklendi();
  });
  // A new unit, size or consent value is recorded as a new request and restarts the wait; the
  // cleanup cancels the report still pending.
  useEffect(() => {
    kaydet('reklamAgi', 'banner', birim, boyut, kisiselOlmasin);
    const zamanlayici = setTimeout(() => bitti(), YUKLENME);
    return () => clearTimeout(zamanlayici);
  }, [birim, boyut, kisiselOlmasin]);
  const { width, height } = reklamOlculeri[boyut];
  return (
    <View style={[kutu, { width, height }]}>
      <Text
        style={yazi}
      >{`${width} × ${height}${kisiselOlmasin ? ' · non-personalised' : ''}`}</Text>
    </View>
  );
}

/** Plays an ad network: coloured boxes of the right sizes. */
export const reklamAgi: ReklamAgi = {
  varMi: true,
  testBanneri: 'test-banner',
  testYerelReklami: 'test-native',
  baslat: () => cevapla('baslat', true),
  // With `consent` the status is REQUIRED until the form is answered. Either answer makes it
  // OBTAINED, because a refusal stores false, not undefined.
  rizayiGuncelle: () =>
    cevapla('rizayiGuncelle', {
      formVarMi: true,
      durum: ayarlar.has('consent') && tercih.kisisel === undefined ? 'REQUIRED' : 'OBTAINED',
    }),
  rizaFormunuGoster: async () => {
    // With `down` this throws, so no dialog opens and the stored choice stays.
    await cevapla('rizaFormunuGoster', true);
    tercih.kisisel = window.confirm('Consent form of the ad network: may ads be personalised?');
  },
  rizaTercihleri: () => cevapla('rizaTercihleri', tercih),
  yerelReklamCek: async (birim) => {
    // `down` fails here at once, `failed` only after the 400 milliseconds of waiting.
    const reklam = await cevapla('yerelReklamCek', yerelReklam, birim);
    await new Promise((tamam) => setTimeout(tamam, YUKLENME));
    if (ayarlar.has('failed')) throw new Error('No ad');
    return reklam;
  },
  Banner,
  YerelKap: ({ children }) => <View>{children}</View>,
  YerelParca: ({ children }) => <View>{children}</View>,
  YerelMedya: () => <View style={[kutu, { height: 120 }]} />,
};
