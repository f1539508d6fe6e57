import type { Nesne } from './Motor';

const KULLANILMAYANLAR = `AppOpen IconAd Interstitial PictureInPicture Pool Rewarded RewardedInterstitial
  SwipeableInterstitialAd`;
const sessiz = () => {};

/** The ad network: it has to ask this reader for consent, who wants no personalised ads. */
export function reklamAgi(cagri: (ad: string, ...girdiler: unknown[]) => void) {
  let status = 'REQUIRED';
  const riza = async () => ({ status, isConsentFormAvailable: true });
  const moduller: Record<string, Nesne> = {
    RNAppModule: {
      addListener: sessiz,
      removeListeners: sessiz,
      eventsNotifyReady: sessiz,
      eventsAddListener: sessiz,
    },
    RNGoogleMobileAdsModule: {
      initialize: async () => {
        cagri('ads');
        return [];
      },
    },
    RNGoogleMobileAdsConsentModule: {
      requestInfoUpdate: riza,
      showForm: () => {
        cagri('adConsent');
        status = 'OBTAINED';
        return riza();
      },
      // A digit for each purpose. The fourth: ads that are chosen by what is known of the reader.
      getPurposeConsents: async () => (status === 'OBTAINED' ? '1110001111' : ''),
    },
    RNGoogleMobileAdsNativeModule: {
      load: async (birim: string) => {
        cagri('nativeAd', birim);
        return {
          responseId: '1',
          headline: 'Kitap kokusu seven kupalar',
          icon: { url: 'https://example.com/ikon.png', scale: 1 },
          mediaContent: { aspectRatio: 1.9, hasVideoContent: false, duration: 0 },
        };
      },
      destroy: (id: string) => cagri('nativeAdGone', id),
      onAdEvent: () => ({ remove: sessiz }),
    },
  };
  // The package asks for all of its modules at once.
  for (const ad of KULLANILMAYANLAR.split(/\s+/)) moduller[`RNGoogleMobileAds${ad}Module`] = {};
  return moduller;
}
