import type { KayitOku } from '../../api/kayitOkuyucu';
import type { ApiCevabi } from '../../records/ApiCevabi';
import type { IkonTuru } from '../icon/ikonProps';

type Cevap = ApiCevabi & Record<string, unknown>;
export type ApiButonTarafi = {
  baslik: string;
  Ikon?: IkonTuru;
  /** Said after a press on this side has succeeded. */
  onPressMesaj?: string;
  /** Asked before a press on this side is carried out. */
  onPressOnayYazisi?: string;
};

/** A switch between two states that the service holds. */
export type ApiButonConfig = {
  /** The path that flips the state; empty: the switch can't be used. */
  url: string;
  ekApiProps?: Record<string, unknown>;
  isActive?: unknown;
  /** When `isActive` was asked for, if it is kept while the button comes and goes. */
  soruldu?: number;
  disabled?: boolean;
  normalProps: ApiButonTarafi;
  activeProps: ApiButonTarafi;
  onButonChanged?: (yeniIsActive: boolean) => void;
  onApiBasarili?: (sonuc: { sonuclar: Cevap; yeniIsActive: boolean }) => void;
  /** Nobody has answered: the record is to be read again. */
  onCevapsiz?: (kayitOku: KayitOku) => unknown;
  /** The side that a reply tells of, when it does: the service may have held the other one than was shown. */
  cevaptakiTaraf?: (sonuclar: Cevap) => boolean | undefined;
};
