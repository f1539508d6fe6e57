import { siteUrl } from '../../base/config/adresler';

/** The host of the product's web site. */
export const linkHaricVarsayilanHost = siteUrl.replace(/^https?:\/\//, '').replace(/\/.*$/, '');
