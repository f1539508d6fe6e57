import { durumParcasi } from '../durumParcasi';
import { uyeSecimleri } from '../uyeSecimleri';

type Ayarlar = {
  /** Who may comment: "2" to "5". */
  yorumAyari?: string;
  isKonuyaOzgu?: number;
  isArsiv?: number;
  /** The marks of administrators. */
  problem?: number;
  suphe?: number;
};

const ayarlar = durumParcasi(() => new Map<number, Ayarlar>());

/** What an author or an administrator has set for a post. */
export const gonderiAyarlari = (id: number): Ayarlar => ayarlar().get(id) ?? {};
export const gonderiAyarla = (id: number, yeni: Ayarlar) =>
  ayarlar().set(id, { ...gonderiAyarlari(id), ...yeni });

export const bildirimAlanlar = uyeSecimleri([1]);
export const sabitlenenler = uyeSecimleri<number>();
export const akistaGizlenenler = uyeSecimleri<number>();
