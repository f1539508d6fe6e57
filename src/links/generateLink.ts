/*
 * Turns a request to open a page into a press handler and carries it out. The press looks up the
 * route, works out the target screen and its address, and compares them with the screen in focus.
 * From that it chooses between new params for the open page, a replace, a push or a change of
 * inner tab. A record handed over with the link is cached before the move, and modals are closed
 * first unless the target is one itself.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { siteUrl } from '../base/config/adresler';
import { derlemeBilgileri } from '../base/config/derlemeBilgileri';
import { logSsr } from '../base/log/logSsr';
import { tarayici } from '../device/sharing/tarayici';
import { setRouterDebug } from '../state/genelSlice';
import type { LinkNesnesi, LinkSecenekleri, RouterCacheDegeri } from './LinkNesnesi';
import {
  ekranIcTabi,
  ekranParamlariniAyarla,
  ekranYolu,
  icTabaGec,
  modalAc,
  modallariKapatipGec,
  odakEkraniBul,
  sekmedeAc,
  sekmedeIcTabAc,
} from './page/kokNavigasyon';
import { mevcutSayfayiYaz } from './page/mevcutSayfayiYaz';
import { nativeAltTabFocusedTab } from './page/nativeAltTabFocusedTab';
import { sayfaBox } from './page/sayfaBox';
import { birKezliksiz } from './routes/birKezliksiz';
import { convertRouterSayfa } from './routes/convertRouterSayfa';
import { getHref } from './routes/getHref';
import type { SayfaAdi } from './routes/nativeRouterList';
import { rotaBul } from './routes/rotaBul';
import { routerCacheKeyConvert } from './routes/routerCacheKeyConvert';
import type { YolParams } from './routes/YolParams';

export type LinkIstegi = {
  sayfa: SayfaAdi;
  params?: YolParams | null;
  /** Merges params into the screen that built the link. */
  native: { setParams: (params: YolParams) => void };
  options?: LinkSecenekleri;
  cacheValue?: RouterCacheDegeri | null;
  /**
   * Stores the handed-over record under the key of the target's address.
   */
  cacheKaydet: (anahtar: string, deger: unknown) => void;
  dispatch: Dispatch;
};

const log = logSsr('🔗🔗generateLin2k', true);
/**
 * Only beta builds gather the record of each press.
 */
const DEBUG_LISTESI_ACIK = derlemeBilgileri.beta;

/** The one road behind every press that opens a page. Every decision is taken at the press. */
export function generateLink(istek: LinkIstegi): LinkNesnesi {
  const { sayfa, params, options } = istek;
  return {
    // The address is worked out when the link is built only if the options ask for it; otherwise
    // the result has no href at all.
    onPress: () => linkiAc(istek),
    ...(options?.nativeForceGenerateHref && { href: getHref(sayfa, params).href }),
  };
}

function linkiAc({ sayfa, params, native, options = {}, cacheValue, ...istek }: LinkIstegi) {
  const hedef = rotaBul(sayfa);
  // Runs before any check, so it also fires for a link without a page and for one that leaves the
  // app.
  options.onPressEk?.();
  // A link of the service may lack its page.
  if (!sayfa) return;
  if (!hedef) {
    // Only the web site serves this page.
    tarayici.uygulamadaAc(`${siteUrl}/${getHref(sayfa, params).href}`);
    return;
  }

  // A redirect stands for its target and an inner tab for the page that holds it; other routes
  // stand for themselves.
  const sayfaAnahtari =
    (hedef.turu === 'yonlendir' && hedef.sayfa) ||
    (hedef.turu === 'liste-tab' && hedef.ustSayfa) ||
    sayfa;
  const yol = convertRouterSayfa(sayfaAnahtari, params).href;
  const sekme = options.nativeForceAltTab ?? nativeAltTabFocusedTab();
  // Each bottom tab has its own copy of a screen, named by the tab and the page together. Modals
  // lie outside the tabs and keep the bare page name.
  const ekran = hedef.turu === 'modal' ? sayfaAnahtari : sekme + sayfaAnahtari;
  const odak = odakEkraniBul();
  // Name and address must both agree: the same screen showing another book is another page and
  // gets pushed.
  const ayniSayfaMi = !!odak && odak.rota.name === ekran && ekranYolu(odak.rota) === yol;
  const deformeler: string[] = [];

  let isReplace = !!options.forceReplace;
  if (!isReplace && hedef.replaceOnSameRoute && ayniSayfaMi) {
    isReplace = true;
    deformeler.push('isReplace true yapıldı');
  }
  // The list page is open, but on an inner tab other than its first. A screen that reports no tab
  // counts as being on the first.
  const digerIcTabMi =
    ayniSayfaMi &&
    hedef.turu === 'liste-tab-ana' &&
    (ekranIcTabi(odak.rota) ?? hedef.initialTabKey) !== hedef.initialTabKey;
  let isSetParams = !!options.nativeIsSetParams;
  // Pressing a link to the page already shown updates it instead of stacking a copy, unless a
  // replace, a forced push or a change of inner tab is due.
  if (
    !isSetParams &&
    !isReplace &&
    !options.nativeForcePush &&
    hedef.turu !== 'liste-tab' &&
    !digerIcTabMi &&
    ayniSayfaMi
  ) {
    isSetParams = true;
    deformeler.push('isSetParams true yapıldı');
  }

  if (cacheValue) {
    // An open page has read its record already.
    const deger = isSetParams ? birKezliksiz(cacheValue) : cacheValue;
    // Must come before the move, so that the opening screen finds the record.
    istek.cacheKaydet(routerCacheKeyConvert(yol), deger);
    if (options.debug) log('cache kaydedildi', yol, cacheValue);
  }

  // Read before the move, and used only in the debug record.
  const getSayfaFromBox = sayfaBox.get();
  let yapilanIslem: '' | 'setParams' | 'navigate' | 'replace' | 'push' = '';
  if (isSetParams) {
    // A redirect without params has nothing to merge, so it changes just the noted page.
    if (hedef.turu !== 'yonlendir' || Object.keys(params ?? {}).length) {
      yapilanIslem = 'setParams';
      // On request the params go to the screen that built the link, which is also the choice when
      // no screen is in focus; otherwise they go to the focused one.
      if (options.nativeIsSetParams || !odak) native.setParams(params ?? {});
      else ekranParamlariniAyarla(odak, params ?? {}, options.paramlarTam);
    }
    if (hedef.turu === 'yonlendir') {
      // Notes the page that was asked for, not the redirect's target.
      mevcutSayfayiYaz(sayfa, convertRouterSayfa(sayfa, params).href);
    }
  } else {
    const secenekliParams = params ?? undefined;
    const islem = isReplace ? 'replace' : 'push';
    let ac: () => void;
    if (hedef.turu === 'modal') {
      yapilanIslem = islem;
      ac = () => modalAc(ekran, secenekliParams, islem);
    } else if (hedef.turu === 'liste-tab') {
      yapilanIslem = 'navigate';
      const tab = hedef.tabKey ?? '';
      // Inner tabs are navigated to, so a requested replace has no effect here or in the next
      // branch.
      ac = () =>
        sekmedeIcTabAc(sekme, sayfaAnahtari, yol, tab, secenekliParams, options.paramlarTam);
    } else if (digerIcTabMi) {
      yapilanIslem = 'navigate';
      ac = () => icTabaGec(odak, hedef.initialTabKey ?? '', secenekliParams, options.paramlarTam);
    } else {
      if (odak?.modalMi) deformeler.push('mevcut modal kapatıldı');
      yapilanIslem = islem;
      ac = () => sekmedeAc(sekme, ekran, secenekliParams, islem);
    }
    // Bundled so that closing the modals can hold back both steps together.
    const gec = () => {
      mevcutSayfayiYaz(sayfaAnahtari, yol);
      ac();
    };
    // A modal with unsaved changes may stay: then its page is still the current one.
    if (hedef.turu === 'modal') gec();
    else modallariKapatipGec(gec);
  }

  // Below this line there is only debugging; the page has been handled.
  if (!DEBUG_LISTESI_ACIK) return;
  const kayit = {
    yapilanIslem,
    sayfa: sayfaAnahtari,
    sayfaConverted: yol,
    sayfaOrj: sayfa,
    params,
    options,
    cacheValue,
    isSetParams,
    isReplace,
    getSayfaFromBox,
    mevcutRouterItem: rotaBul(getSayfaFromBox),
    hedefRouterItem: hedef,
    mecutSayfaConverted: odak && ekranYolu(odak.rota),
    deformeler,
  };
  istek.dispatch(setRouterDebug(kayit));
  if (options.debug) log('tıklandı', kayit);
}
