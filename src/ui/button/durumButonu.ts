import { useDeepMemo } from '../../base/useDeepMemo';
import type { IkonTuru } from '../icon/ikonProps';

export type DurumButonTarafi = {
  baslik?: string;
  ikon?: unknown;
  IkonR?: IkonTuru;
  ikonFontSize?: number;
  ikonTop?: number;
  /** Said after a press on this side has succeeded: it describes the other. */
  onPressMesaj?: string;
  /** Asked before a press on this side is carried out. */
  onPressOnayYazisi?: string;
};

export type DurumButonu = {
  /** Inactive. */
  bir?: DurumButonTarafi;
  /** Active: liked, in the library, notifications on. */
  iki?: DurumButonTarafi;
  /** The path that flips the state on the service. */
  url?: string;
  durum?: string | number;
  ekParams?: Record<string, unknown>;
};

export const durumToButonProps = ({
  baslik,
  ikon,
  IkonR,
  onPressMesaj,
  onPressOnayYazisi,
  ikonFontSize,
  ikonTop,
}: DurumButonTarafi): DurumButonTarafi => ({
  baslik,
  ikon,
  IkonR,
  onPressMesaj,
  onPressOnayYazisi,
  ...(ikonFontSize !== undefined && { ikonFontSize }),
  ...(ikonTop !== undefined && { ikonTop }),
});

const durumYazisi = (durum: string | number | boolean | undefined) =>
  typeof durum === 'boolean' ? (durum ? '2' : '1') : durum;

export function useDurumToButon({
  bir,
  iki,
  url,
  durum,
  ekParams,
}: Omit<DurumButonu, 'durum'> & { durum?: string | number | boolean }): DurumButonu {
  return useDeepMemo(
    () => ({ bir, iki, url, durum: durumYazisi(durum), ekParams }),
    [bir, iki, url, durum, ekParams],
  );
}
