import { onlineManager } from '@tanstack/react-query';
import { io, type Socket } from 'socket.io-client';
import { soketUrl } from '../../../base/config/adresler';
import { consoleLog } from '../../../base/log/consoleLog';
import { appStateBox } from '../../../state/appStateBox';
import { sessionManager } from '../../../state/sessionManager';

const DENEME_SAYISI = 5;
const DENEME_ARASI = 3000;
/** Between two rounds of tries: phones don't tell when the network is back. */
const DINLENME = 15_000;

let istemci: { soket: Socket; token: string; uyeId: string } | undefined;

export const getSocket = () => istemci?.soket;

export function soketiBirak() {
  istemci?.soket.disconnect();
  istemci = undefined;
}

/** The one connection of the signed-in member. Another sign-in gets another one. */
export function initSocket(uyeId: string | number | undefined): Socket | undefined {
  const token = sessionManager.getOturumKodu();
  if (!token || !uyeId) {
    consoleLog('Socket için oturum bilgileri eksik');
    return undefined;
  }
  const uye = String(uyeId);
  if (istemci?.token === token && istemci.uyeId === uye) {
    // It may rest after its last try; while it still tries, this does nothing.
    if (!istemci.soket.connected) istemci.soket.connect();
    return istemci.soket;
  }
  soketiBirak();
  const soket = io(soketUrl, {
    auth: { token, uyeId },
    transports: ['websocket', 'polling'],
    reconnectionAttempts: DENEME_SAYISI,
    reconnectionDelay: DENEME_ARASI,
    reconnectionDelayMax: DENEME_ARASI,
    randomizationFactor: 0,
  });
  const sonraUyandir = () => void setTimeout(() => uyandir(appStateBox.get()), DINLENME);
  soket.io.on('reconnect_failed', sonraUyandir);
  // What the service itself has ended or refused, as while it is restarted, nothing else tries again.
  const bittiyse = () => soket.active || sonraUyandir();
  soket.on('disconnect', bittiyse).on('connect_error', bittiyse);
  istemci = { soket, token, uyeId: uye };
  return soket;
}

const uyandir = (varMi: boolean) => {
  if (varMi && istemci && !istemci.soket.connected) istemci.soket.connect();
};

/** Connects again when the reader is back, or the network. */
export function soketiUyanikTut() {
  // One function for all who call this would be gone with the first of them.
  const uyan = (varMi: boolean) => uyandir(varMi);
  const birak = [appStateBox.subscribe(uyan), onlineManager.subscribe(uyan)];
  return () => {
    for (const islem of birak) islem();
  };
}
