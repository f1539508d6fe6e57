import { Component, type ReactNode } from 'react';
import { TurboModuleRegistry } from 'react-native';
// The package's many files run when one of these names is first used: with the first ad, not with the app.
import {
  AdsConsent,
  AdsConsentPurposes,
  BannerAd,
  MobileAds,
  NativeAd,
  NativeAdView,
  NativeAsset,
  NativeAssetType,
  NativeMediaView,
  TestIds,
} from 'react-native-google-mobile-ads';
import type { ReklamAgi, YerelReklam } from './reklamAgiTuru';

const asillar = new WeakMap<YerelReklam, NativeAd>();

/** Leads the network to the very text or picture: see docs/workarounds.md. */
class Parca extends Component<{ children: ReactNode }> {
  render() {
    return this.props.children;
  }
}

/** The one door to the ad network. */
export const reklamAgi: ReklamAgi = {
  // An app installed before it carried the network may run newer code.
  get varMi() {
    return !!TurboModuleRegistry.get('RNGoogleMobileAdsModule');
  },
  get testBanneri() {
    return TestIds.BANNER;
  },
  get testYerelReklami() {
    return TestIds.NATIVE;
  },
  baslat: async () => MobileAds().initialize(),
  rizayiGuncelle: async () => {
    const { isConsentFormAvailable, status } = await AdsConsent.requestInfoUpdate();
    return { formVarMi: isConsentFormAvailable, durum: status };
  },
  rizaFormunuGoster: async () => AdsConsent.showForm(),
  rizaTercihleri: async () => {
    // A digit for each purpose; nothing where the law asks for no consent.
    const izinler: string | null = await AdsConsent.getPurposeConsents();
    const izin = izinler?.[AdsConsentPurposes.SELECT_PERSONALISED_ADS - 1];
    return { kisisel: izin ? izin === '1' : undefined };
  },
  yerelReklamCek: async (birim) => {
    const asil = await NativeAd.createForAdRequest(birim);
    const reklam = {
      baslik: asil.headline,
      ikon: asil.icon?.url,
      birak: () => asil.destroy(),
    };
    asillar.set(reklam, asil);
    return reklam;
  },
  Banner: ({ birim, boyut, kisiselOlmasin, onYuklendi, onYuklenemedi }) => (
    <BannerAd
      unitId={birim}
      size={boyut}
      requestOptions={{ requestNonPersonalizedAdsOnly: kisiselOlmasin }}
      onAdLoaded={onYuklendi}
      onAdFailedToLoad={onYuklenemedi}
    />
  ),
  YerelKap: ({ reklam, children }) => {
    const asil = asillar.get(reklam);
    return asil ? <NativeAdView nativeAd={asil}>{children}</NativeAdView> : null;
  },
  YerelParca: ({ turu, children }) => (
    <NativeAsset assetType={NativeAssetType[turu]}>
      <Parca>{children}</Parca>
    </NativeAsset>
  ),
  YerelMedya: () => <NativeMediaView resizeMode="contain" style={{ height: 120 }} />,
};
