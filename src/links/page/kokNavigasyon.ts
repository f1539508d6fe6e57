import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  type Route,
  StackActions,
  TabActions,
} from '@react-navigation/native';
import type { AltTabAdi } from '../../base/nativeAltTablar';
import { objectEsitMi } from '../../base/objectEsitMi';
import { temizleNativeAltTabPrefix } from '../../base/temizleNativeAltTabPrefix';
import { convertRouterSayfa } from '../routes/convertRouterSayfa';
import type { YolParams } from '../routes/YolParams';
import { ilkTabParami } from './icTab';

export const kokNavigasyonRef = createNavigationContainerRef<ParamListBase>();

type Durum = NavigationState | PartialState<NavigationState>;
type Rota = Route<string> & { state?: Durum };

export type OdakEkran = {
  /** The screen's route in its stack; top tabs inside it don't count. */
  rota: Rota;
  yiginKey: string | undefined;
  modalMi: boolean;
};

const odak = (durum: Durum | undefined): Rota | undefined =>
  durum?.routes[durum.index ?? durum.routes.length - 1] as Rota | undefined;

const kokDurum = () => (kokNavigasyonRef.isReady() ? kokNavigasyonRef.getRootState() : undefined);

/** The screen that the reader sees, whichever view asks. */
export function odakEkraniBul(): OdakEkran | undefined {
  const kok = kokDurum();
  const ust = odak(kok);
  if (!kok || !ust) return undefined;
  if (kok.index > 0) return { rota: ust, yiginKey: kok.key, modalMi: true };
  return sekmeEkraniBul();
}

/** The page of the open tab, also while modals lie over it. */
export function sekmeEkraniBul(): OdakEkran | undefined {
  const yigin = odak((kokDurum()?.routes[0] as Rota | undefined)?.state)?.state;
  const rota = odak(yigin);
  return rota && { rota, yiginKey: yigin?.key, modalMi: false };
}

export const ekranSayfasi = (rota: { name: string }) => temizleNativeAltTabPrefix(rota.name);

export const ekranYolu = (rota: Route<string>) =>
  convertRouterSayfa(ekranSayfasi(rota), rota.params as YolParams | undefined).href;

/** The name of the top tab that a screen shows, where it has some. */
export const ekranIcTabi = (rota: Rota) => odak(rota.state)?.name;

/** Unsets what a route has beyond `params`. What begins with "_" belongs to the navigators, as does "modal". */
const yalnizBunlar = (rota: Rota | undefined, params?: YolParams): YolParams => ({
  ...Object.fromEntries(
    Object.keys(rota?.params ?? {})
      .filter((ad) => !ad.startsWith('_') && ad !== 'modal')
      .map((ad) => [ad, undefined]),
  ),
  ...params,
});

/** Changes what a screen shows: its top tab in front, where it has some. `tamMi`: fields not named are unset. */
export function ekranParamlariniAyarla(
  { rota: ekran, yiginKey }: OdakEkran,
  params: YolParams,
  tamMi = false,
) {
  const icRota = odak(ekran.state);
  const rota = icRota ?? ekran;
  kokNavigasyonRef.dispatch({
    ...CommonActions.setParams(tamMi ? yalnizBunlar(rota, params) : params),
    source: rota.key,
    target: icRota ? ekran.state?.key : yiginKey,
  });
}

export function icTabaGec(ekran: OdakEkran, tab: string, params?: YolParams, tamMi = false) {
  const icDurum = ekran.rota.state;
  if (icDurum?.key) {
    const rota = icDurum.routes.find(({ name }) => name === tab) as Rota | undefined;
    // "kaydedilenler/[bolum]" names no tab of its host.
    if (!rota) return;
    const yeni = tamMi ? yalnizBunlar(rota, params) : params;
    kokNavigasyonRef.dispatch({ ...TabActions.jumpTo(tab, yeni), target: icDurum.key });
  } else {
    ekranParamlariniAyarla(ekran, { ...params, [ilkTabParami]: tab }, tamMi);
  }
}

/** Forms that stay when a reply closes the screens above them: they may be half filled. */
const kalanFormlar = new Set(['KitapEkle', 'YazarEkle']);

function yiginiBul(durum: Durum | undefined, rotaKey: string): Durum | undefined {
  if (!durum || durum.routes.some(({ key }) => key === rotaKey)) return durum;
  for (const { state } of durum.routes as Rota[]) {
    const yigin = state && yiginiBul(state, rotaKey);
    if (yigin) return yigin;
  }
  return undefined;
}

const ayniFormMu = (a: Rota, b: Rota) =>
  kalanFormlar.has(ekranSayfasi(a)) && a.name === b.name && objectEsitMi(a.params, b.params);

/** Closes a screen, wherever it lies, and up to `sayi - 1` of those under it. */
export function ekraniKapat(rotaKey: string | undefined, sayi = 1) {
  const yigin = rotaKey ? yiginiBul(kokDurum(), rotaKey) : undefined;
  const hepsi = (yigin?.routes ?? []) as Rota[];
  const kapanan = hepsi.find(({ key }) => key === rotaKey);
  if (!yigin?.key || !kapanan || kapanan === hepsi[0] || sayi < 1) return;
  // What a form has added is not to be added again in one that was opened before it.
  const rotalar = hepsi.filter((rota) => rota === kapanan || !ayniFormMu(rota, kapanan));
  if (rotalar.length < hepsi.length) {
    const kalan = { ...yigin, routes: rotalar, index: rotalar.length - 1 } as NavigationState;
    kokNavigasyonRef.dispatch({ ...CommonActions.reset(kalan), target: yigin.key });
  }
  const sira = rotalar.indexOf(kapanan);
  const alttakiler = rotalar.slice(1, sira).reverse();
  const formSirasi = alttakiler.findIndex((rota) => kalanFormlar.has(ekranSayfasi(rota)));
  const enCok = 1 + (formSirasi < 0 ? alttakiler.length : formSirasi);
  kokNavigasyonRef.dispatch({
    ...StackActions.pop(Math.min(sayi, enCok)),
    source: rotaKey,
    target: yigin.key,
  });
}

type Adim = () => void;
let kapaninca: Adim | undefined;

/** Closes what `kapat` closes, then goes on. A screen that asks first takes the rest with it. */
function kapatipGec(kapat: Adim, gecis: Adim) {
  kapaninca = gecis;
  kapat();
  const sorulduMu = !kapaninca;
  kapaninca = undefined;
  if (!sorulduMu && !modalAcikMi()) gecis();
}

const modalAcikMi = () => (kokDurum()?.index ?? 0) > 0;

/** Closes the modals over one that has a question to show before `action` may close it. */
export function ustundekileriKapat(rotaKey: string | undefined, action: NavigationAction) {
  const kok = kokDurum();
  const sira = kok?.routes.findIndex(({ key }) => key === rotaKey) ?? -1;
  const ustundekiler = sira < 0 ? 0 : (kok?.routes.length ?? 0) - 1 - sira;
  if (ustundekiler > 0) {
    // The action knows which of them have asked already.
    const kapat = { ...action, ...StackActions.pop(ustundekiler), target: kok?.key };
    kokNavigasyonRef.dispatch({ ...kapat, source: undefined });
  }
}

/** For a screen that asks before it closes, while it is being closed: the step to take if it may. */
export function kapanmayiDevral(kapat: Adim): Adim {
  const gecis = kapaninca;
  kapaninca = undefined;
  return gecis ? () => kapatipGec(kapat, gecis) : kapat;
}

export function modallariKapatipGec(gecis: Adim) {
  if (!modalAcikMi()) return gecis();
  const kapat = () =>
    kokNavigasyonRef.dispatch({ ...StackActions.popToTop(), target: kokDurum()?.key });
  kapatipGec(kapat, gecis);
}

export type SekmeIslemi = 'push' | 'replace' | 'navigate';

function sekmeDurumlari(sekme: AltTabAdi) {
  const sekmeler = kokDurum()?.routes[0]?.state as Durum | undefined;
  const sekmeRota = sekmeler?.routes.find(({ name }) => name === sekme) as Rota | undefined;
  const acikMi = odak(sekmeler)?.name === sekme;
  return { sekmeler, yigin: sekmeRota?.state, acikMi };
}

/** Opens a screen in a tab's stack, also in a tab that was never shown. Open modals close first. */
export function sekmedeAc(
  sekme: AltTabAdi,
  ekran: string,
  params?: YolParams,
  islem: SekmeIslemi = 'push',
) {
  modallariKapatipGec(() => {
    const { sekmeler, yigin, acikMi } = sekmeDurumlari(sekme);
    if (!yigin?.key) {
      const ic = { screen: ekran, params, initial: false };
      kokNavigasyonRef.dispatch({
        ...CommonActions.navigate(sekme, ic),
        target: sekmeler?.key,
      });
      return;
    }
    if (!acikMi) {
      kokNavigasyonRef.dispatch({ ...CommonActions.navigate(sekme), target: sekmeler?.key });
    }
    const action =
      islem === 'replace'
        ? { ...StackActions.replace(ekran, params), source: odak(yigin)?.key }
        : islem === 'navigate'
          ? CommonActions.navigate(ekran, params, { pop: true })
          : StackActions.push(ekran, params);
    kokNavigasyonRef.dispatch({ ...action, target: yigin.key });
  });
}

/** Shows a top tab of a page: in the copy of that very page in the stack, else in a new one. */
export function sekmedeIcTabAc(
  sekme: AltTabAdi,
  sayfa: string,
  yol: string,
  tab: string,
  params?: YolParams,
  tamMi = false,
) {
  modallariKapatipGec(() => {
    const { sekmeler, yigin, acikMi } = sekmeDurumlari(sekme);
    const rotalar = (yigin?.routes ?? []) as Rota[];
    const sira = rotalar.findLastIndex(
      (rota) => ekranSayfasi(rota) === sayfa && ekranYolu(rota) === yol,
    );
    const rota = rotalar[sira];
    if (!rota || !yigin?.key) {
      sekmedeAc(sekme, sekme + sayfa, { ...params, [ilkTabParami]: tab });
      return;
    }
    if (!acikMi) {
      kokNavigasyonRef.dispatch({ ...CommonActions.navigate(sekme), target: sekmeler?.key });
    }
    const ustundekiler = rotalar.length - 1 - sira;
    if (ustundekiler > 0) {
      kokNavigasyonRef.dispatch({ ...StackActions.pop(ustundekiler), target: yigin.key });
    }
    icTabaGec({ rota, yiginKey: yigin.key, modalMi: false }, tab, params, tamMi);
  });
}

/** Opens a modal above what is there. */
export function modalAc(ekran: string, params?: YolParams, islem: SekmeIslemi = 'push') {
  const kok = kokDurum();
  if (!kok) return;
  // Only a modal can give its place to another: below the modals lies the whole app.
  const action =
    islem === 'replace' && kok.index > 0
      ? { ...StackActions.replace(ekran, params), source: odak(kok)?.key }
      : islem === 'navigate'
        ? CommonActions.navigate(ekran, params, { pop: true })
        : StackActions.push(ekran, params);
  kokNavigasyonRef.dispatch({ ...action, target: kok.key });
}
