/*
 * Picks the addresses once, when the module loads, by the kind of build. In beta builds the
 * visitor and analytics addresses are the beta service too.
 */
import { ayarlar } from './ayarlar';
import { derlemeBilgileri } from './derlemeBilgileri';

const { beta } = derlemeBilgileri;

export const apiBetaUrl = ayarlar.apiBetaUrl;
export const apiUrl = beta ? apiBetaUrl : ayarlar.apiUrl;
/** For visitors: the service may answer from its cache there. */
export const apiUrlZiyaretciWithCache = beta ? apiBetaUrl : ayarlar.apiZiyaretciUrl;
export const analizDomain = beta ? apiBetaUrl : ayarlar.analizUrl;
/**
 * The socket has a beta address of its own.
 */
export const soketUrl = beta ? ayarlar.soketBetaUrl : ayarlar.soketUrl;
export const resimUrl = ayarlar.resimUrl;
export const siteUrl = ayarlar.siteUrl;
export const devBuild = false;
