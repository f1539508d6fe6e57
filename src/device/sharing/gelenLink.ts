/*
 * Feeds the address that opened the app and later url events into one box, which listeners drain.
 */
import { Linking } from 'react-native';
import { type GelenLink, gelenLinkKutusu } from './gelenLinkTuru';

const { geldi, dinle } = gelenLinkKutusu();
Linking.getInitialURL().then(
  (adres) => adres && geldi(adres),
  () => {},
);
Linking.addEventListener('url', ({ url }) => geldi(url));

export const gelenLink: GelenLink = { dinle };
