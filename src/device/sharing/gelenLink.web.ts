/*
 * Feeds the box from three places: the preview device's link function, the link parameter at load,
 * and messages from the parent window.
 */
import { onizlemeCihazi } from '../system/kayit.web';
import { type GelenLink, gelenLinkKutusu } from './gelenLinkTuru';

const { geldi, dinle } = gelenLinkKutusu();
onizlemeCihazi.link = geldi;
const ilkAdres = new URLSearchParams(window.location.search).get('link');
if (ilkAdres) geldi(ilkAdres);
window.addEventListener('message', ({ source, data }) => {
  if (source === window.parent && typeof data?.link === 'string') geldi(data.link);
});

export const gelenLink: GelenLink = { dinle };
