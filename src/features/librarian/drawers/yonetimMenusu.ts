/*
 * Describes the menu object that `DrawerYonetim` loads and the props that pass it to the smaller
 * menus.
 */
import type { Sayi } from '../../../records/degerler';

/** What an administrator may open, and what waits there. */
export type YonetimMenusu = {
  /**
   * The rights are `unknown` because the menus test only whether they are truthy. An absent right
   * hides its entries.
   */
  yetkiDev?: unknown;
  yetkiSikayet?: unknown;
  yetkiOkurSikayetleriCozumleme?: unknown;
  yetkiReklamYonetimi?: unknown;
  yetkiBaslikYonetimi?: unknown;
  yetkiVideoYonetimi?: unknown;
  yetkiKciBasvurulari?: unknown;
  okunmamisGeriBildirimler?: Sayi;
  isaretliGeriBildirimler?: Sayi;
  /**
   * Null and absent are treated alike by `MenuSikayetler`, which falls back to an empty object.
   */
  sikayetler?: {
    bekleyenSikayet?: Sayi;
    bekleyenSikayetIsaretli?: Sayi;
    bekleyenItiraz?: Sayi;
    bekleyenSikayetAcil?: Sayi;
  } | null;
  acilOkurSikayetleri?: Sayi;
  bekleyenReklamOdemeleri?: Sayi;
  bekleyenReklamOdemeFaturalar?: Sayi;
  bekleyenReklamGonderieri?: Sayi;
  bekleyenReklamButonlar?: Sayi;
  bekleyenReklamlar?: Sayi;
  bekleyenBasliklar?: Sayi;
  bekleyenVideolar?: Sayi;
  bekleyenHikayeler?: Sayi;
  bekleyenKutuphaneciBavurulari?: Sayi;
  bekleyenKutuphaneciBavurulariAcil?: Sayi;
  bekleyenEtkilesimler?: Sayi;
  onerilerListesi?: string[] | null;
  /**
   * Its first name also decides whether `MenuVeritabanlari` shows.
   */
  performansListesi?: string[] | null;
  sayiListesi?: string[] | null;
};

/**
 * `menu` is required here, as the drawer renders its parts only once loading has ended.
 */
export type YonetimMenuProps = {
  menu: YonetimMenusu;
  closeDrawer: () => void;
  mini?: boolean;
};
