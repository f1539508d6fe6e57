import { useUyeSec } from '../../state/useUyeBilgileri';

/** "bekle" until the service has said who is signed in: a premium member is not even asked for consent. */
export const useReklamUyesi = () =>
  useUyeSec(({ uye, ziyaretciMi, isLoading }) => {
    if (uye.premium) return 'reklamsiz';
    if (ziyaretciMi || uye.id) return 'reklamli';
    return isLoading ? 'bekle' : 'reklamsiz';
  });
