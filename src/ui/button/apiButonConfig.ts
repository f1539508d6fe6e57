import type { ApiCevabi } from '../../records/ApiCevabi';
import type { IkonTuru } from '../icon/ikonProps';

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
  disabled?: boolean;
  normalProps: ApiButonTarafi;
  activeProps: ApiButonTarafi;
  onButonChanged?: (yeniIsActive: boolean) => void;
  onApiBasarili?: (sonuc: {
    sonuclar: ApiCevabi & Record<string, unknown>;
    yeniIsActive: boolean;
  }) => void;
};
